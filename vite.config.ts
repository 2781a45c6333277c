import tailwindcss from '@tailwindcss/vite'
import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'

export default defineConfig({
  plugins: [react(), tailwindcss()],
  build: {
    target: ['chrome111', 'firefox128', 'safari16.4'],
    outDir: 'dist/page',
    emptyOutDir: true,
    // The first screen would carry a list of the files of all others, and those are near.
    modulePreload: {
      resolveDependencies: (_file, files, { hostType }) => (hostType === 'html' ? files : []),
    },
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            // Opening the database runs much of it. Chromium compiles a marked file while it loads,
            // and not function by function while the user waits.
            { name: 'dexie', test: /node_modules[\\/]dexie/, priority: 1 },
            // In place of 160 small files, each of which the first screen would wait for.
            { name: 'first', tags: ['$initial'] },
          ],
        },
        postBanner: ({ name }) => (name === 'dexie' ? '//# allFunctionsCalledOnLoad' : ''),
      },
    },
  },
  server: { port: 5173, strictPort: true, host: '127.0.0.1' },
})
