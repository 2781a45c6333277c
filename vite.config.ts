import tailwindcss from '@tailwindcss/vite'
import react from '@vitejs/plugin-react'
import { defineConfig, type Plugin } from 'vite'

/** Of one PDF. Forty pages with their fonts take a few megabytes. */
const MOST_UNPACKED_BYTES = 128 * 1024 * 1024

/**
 * Where the reader of PDF files takes memory for what it unpacks, and for the tables that name the letters
 * of a font and their widths: a line of such a table can name millions. A font that uses all 65,536 takes a
 * megabyte, and a file may have forty of them.
 */
const UNPACKING: readonly (readonly [place: string, bytes: string])[] = [
  ['    const buffer2 = new Uint8Array(size);\n', 'size - buffer.byteLength'],
  ['        totalLength += chunk.byteLength;\n', 'chunk.byteLength'],
  ['      totalOutput += s.outputUsed;\n', 's.outputUsed'],
  ['    const lastByte = dstLow.length - 1;\n', '16 * Math.max(0, high - low)'],
  ['      this._map[low++] = dstLow++;\n', '16'],
  [
    '            for (let j = start; j <= code; j++) {\n              glyphsWidths[j] = width;\n',
    '16 * Math.max(0, code - start)',
  ],
  [
    '              for (let j = start; j <= code; j++) {\n                glyphsVMetrics[j] = vmetric;\n',
    '16 * Math.max(0, code - start)',
  ],
  // It reads on where such a table is refused, and letters or whole pages would be missing.
  ['      const length = textContent.items.length;\n', '0'],
]

/** It knows no limit of its own: four kilobytes that were packed twice would fill ten gigabytes. */
const limitPdfReader = (): Plugin => ({
  name: 'limit-pdf-reader',
  transform(code, id) {
    if (!id.includes('pdf.worker.mjs')) return undefined
    let limited = code
    for (const [place, bytes] of UNPACKING) {
      if (code.split(place).length !== 2) this.error(`The reader of PDF files has no «${place}»`)
      limited = limited.replace(place, () => `countUnpacked(${bytes});\n${place}`)
    }
    return `let unpacked = 0
function countUnpacked(bytes) {
  unpacked += bytes
  if (unpacked > ${MOST_UNPACKED_BYTES}) throw new Error('The file unpacks to too much')
}
${limited}`
  },
})

/** Names the scripts that a click can need. Demo and help may wait for the net. */
const listScripts = (): Plugin => ({
  name: 'list-scripts',
  generateBundle(_, bundle) {
    const scripts = Object.values(bundle)
      .filter((file) => file.type === 'chunk' && !/data-sets|help/.test(file.facadeModuleId ?? ''))
      .map(({ fileName }) => fileName)
    this.emitFile({ type: 'asset', fileName: 'scripts.json', source: JSON.stringify(scripts) })
  },
})

/** They bring the texts of all languages along, and a group takes whatever its files import. */
const IN_ALL_LANGUAGES = /(getTranslations|partLabels|mailVariables|invoiceIntroText)\.ts$/

const isRule = (file: string) =>
  /src[\\/](engine|records|storage|jobs|host)[\\/]/.test(file) && !IN_ALL_LANGUAGES.test(file)

const roomOf = (file: string) => /src[\\/](\w+)[\\/]/.exec(file)?.[1] ?? null

/** Those of the folder and its backups stay apart: no screen waits for them. */
const IN_SCREENS = new Set(
  'dialogs lists settings invoicing subcontracting editor capture receipts claims support'.split(
    ' ',
  ),
)

export default defineConfig({
  plugins: [react(), tailwindcss(), listScripts()],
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
            // The same for the first click, which any screen can be.
            { name: 'looks', test: /src[\\/](ui|utils)[\\/]|lucide-react/, minShareCount: 2 },
            { name: 'rules', test: isRule, minShareCount: 2 },
            // Hundreds of small files would cost a phone more than what stands in them.
            {
              name: roomOf,
              debugName: 'rooms',
              test: (file) => IN_SCREENS.has(roomOf(file) ?? ''),
              minShareCount: 2,
            },
          ],
        },
        postBanner: ({ name }) => (name === 'dexie' ? '//# allFunctionsCalledOnLoad' : ''),
      },
    },
  },
  // The plugins above never see what a worker is made of.
  worker: { plugins: () => [limitPdfReader()] },
  server: { port: 5173, strictPort: true, host: '127.0.0.1' },
})
