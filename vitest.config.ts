import { defineConfig } from 'vitest/config'

/** A busy machine takes long; what hangs still ends. */
const testTimeout = 30_000

/** A real fault fails twice. */
const retry = 1

export default defineConfig({
  test: {
    // Database tests need Node's own structured clone and blobs; only component tests get a page.
    projects: [
      {
        test: {
          name: 'node',
          testTimeout,
          retry,
          environment: 'node',
          include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'scripts/**/*.test.ts'],
        },
      },
      {
        test: {
          name: 'page',
          testTimeout,
          retry,
          environment: 'happy-dom',
          include: ['src/**/*.test.tsx'],
        },
      },
    ],
  },
})
