// Prints the damage of a sample job as other programs do, to try the import: node scripts/printEstimates.mjs FOLDER
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { createServer } from 'vite'

const [folder] = process.argv.slice(2)
if (!folder) {
  console.error('Name the folder for the PDFs')
  process.exit(2)
}
mkdirSync(folder, { recursive: true })

const vite = await createServer({ server: { middlewareMode: true, ws: false }, appType: 'custom' })
const load = (name) => vite.ssrLoadModule(`/src/capture/docImport/testing/${name}.ts`)
const { damagedCar, dentedCar } = await load('hailJob')
const { printDentProtocol } = await load('printDentProtocol')
const { printSilverdat } = await load('printSilverdat')
const { closePdfBrowser, renderPdf } = await vite.ssrLoadModule('/server/pdf/renderPdf.ts')

const documents = {
  protocol: printDentProtocol(dentedCar()),
  calculation: printSilverdat(damagedCar()),
  'calculation-zurich': printSilverdat(damagedCar({ profileId: 'zurich-2024' })),
}
for (const [name, html] of Object.entries(documents))
  writeFileSync(join(folder, `${name}.pdf`), await renderPdf(html))
await closePdfBrowser()
await vite.close()
