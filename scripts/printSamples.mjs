// Prints all sample documents or the named ones: node scripts/printSamples.mjs FOLDER [LANGUAGE [NAME…]]
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { createServer } from 'vite'

const [folder, locale = 'de', ...names] = process.argv.slice(2)
if (!folder) {
  console.error('Name the folder for the PDFs')
  process.exit(2)
}
mkdirSync(folder, { recursive: true })

const vite = await createServer({ server: { middlewareMode: true, ws: false }, appType: 'custom' })
const load = (path) => vite.ssrLoadModule(path)
const { DOCUMENT_SAMPLES } = await load('/src/documents/samples/documentSamples.ts')
const { loadLanguage } = await load('/src/locales/loadLanguage.ts')
const { closePdfBrowser, renderPdf } = await load('/server/pdf/renderPdf.ts')

const texts = { ...(await loadLanguage(locale)), locale }
for (const name of names.length > 0 ? names : Object.keys(DOCUMENT_SAMPLES)) {
  const { render } = DOCUMENT_SAMPLES[name]
  const started = performance.now()
  const html = render(texts)
  const rendered = performance.now()
  const pdf = await renderPdf(html)
  writeFileSync(join(folder, `${name}.pdf`), pdf)
  const times = [rendered - started, performance.now() - rendered].map(Math.round)
  console.log(`${name}: page ${times[0]} ms, PDF ${times[1]} ms, ${pdf.length >> 10} kB`)
}
await closePdfBrowser()
await vite.close()
