/*
 * Times the import of documents twice and holds both against limits. In Node, a long generated
 * estimate is read and planned by the importer, beside pdf.js merely extracting the text of the
 * same bytes. Then a built page in Chromium reads and analyzes PDFs made to be slow, and its
 * longest standstill is set against the fastest time of the bare reader. The comparison therefore
 * has to run first: its return value is the yardstick for the pauses.
 */
import 'pdfjs-dist/legacy/build/pdf.worker.mjs'
import { getDocument, VerbosityLevel } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { chromium } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import { closePdfBrowser, renderPdf } from '../server/pdf/renderPdf'
import { readPdfBytes } from '../src/capture/docImport/reading/readPdfBytes'
import { damagedCar } from '../src/capture/docImport/testing/hailJob'
import { importDocument } from '../src/capture/docImport/testing/importDocument'
import { printSilverdat } from '../src/capture/docImport/testing/printSilverdat'
import { drawTexts, rawPdf } from '../src/capture/docImport/testing/rawPdf'
import type { Works } from './browser/docImport'
import { median } from './shared/median'
import { report } from './shared/report'
import { watchTasks } from './shared/watchTasks'

// How much longer than the reader alone it takes until an estimate can be looked through, and how
// long a file that was made for it can hold up the window.

const ALLOWED = 1.5
/** Times as long as the reader alone takes for ten pages. */
const ALLOWED_PAUSE = 2.3
/**
 * The medians of these runs are compared with each other, while the fastest run of the reader
 * alone is handed on.
 */
const RUNS = 15

async function timed(work: () => Promise<unknown>) {
  const start = performance.now()
  await work()
  return performance.now() - start
}

/**
 * Goes through the pages one after another, from 1 as pdf.js counts them, and drops their text.
 * Destroying the task releases the document, so that runs do not pile up in memory.
 */
async function readAlone(data: Uint8Array) {
  const task = getDocument({ data, verbosity: VerbosityLevel.ERRORS })
  const pdf = await task.promise
  for (let number = 1; number <= pdf.numPages; number++)
    await (await pdf.getPage(number)).getTextContent()
  await task.destroy()
  return pdf.numPages
}

/**
 * Throws when the file is refused, because a quick refusal would otherwise pass for a fast import.
 */
async function readAndPlan(data: Uint8Array) {
  const result = await readPdfBytes('estimate.pdf', data)
  if (!result.ok) throw new Error(result.reason)
  importDocument(result.doc)
}

/** Parts enough for ten pages. */
async function printLongEstimate() {
  // 490 parts and 90 costs make 580 items. The names that are joined into the text are also the
  // keys of the prices, so every part has its 12.5.
  const parts = Array.from({ length: 490 }, (_part, index) => `Zierleiste ${index + 1}`)
  const costs = Array.from({ length: 90 }, (_cost, index) => ({
    label: `Kosten ${index}`,
    price: 5,
  }))
  const job = damagedCar({
    nebenkosten: costs,
    beschaedigteTeile: parts.join('\n'),
    beschaedigteTeilePreise: Object.fromEntries(parts.map((part) => [part, 12.5])),
  })
  return new Uint8Array(await renderPdf(printSilverdat(job)))
}

async function compareWithReader() {
  const pdf = await printLongEstimate()
  // This pass gives the number of pages for the report and warms the reader up before the clock
  // counts. Each reading gets its own copy, because pdf.js may take over the buffer it is handed
  // and leave it empty for the next one.
  const pages = await readAlone(pdf.slice())
  const times = { alone: [] as number[], whole: [] as number[] }
  for (let run = 0; run < RUNS; run++) {
    // Both are timed in the same round, so that a slow spell of the machine meets both.
    times.alone.push(await timed(() => readAlone(pdf.slice())))
    times.whole.push(await timed(() => readAndPlan(pdf.slice())))
  }
  const [alone, whole] = [median(times.alone), median(times.whole)]
  report(`an estimate of ${pages} pages, beside the reader alone`, whole / alone, {
    unit: '×',
    atMost: ALLOWED,
  })
  // The fastest run is the one least disturbed by other work, which makes it a steady yardstick.
  return Math.min(...times.alone)
}

type Texts = Parameters<typeof drawTexts>[0]

/**
 * Distance from the left for each place in a line: the third text of a line stands at 120.
 */
const COLUMNS = [40, 80, 120, 200, 260, 300, 340, 400]

/** Lines that go on as long as there is room for texts. */
const drawPage = (lines: readonly (readonly string[])[], count: number) =>
  drawTexts(
    Array.from({ length: count }, (_line, index): Texts => {
      const texts = lines[index % lines.length] ?? []
      const y = 800 - ((index * 5) % 780)
      // An empty text is left out but keeps its column, so the text after two empty ones still
      // stands at 120.
      return texts.flatMap((text, column) => (text ? [[COLUMNS[column] ?? 0, y, text]] : []))
    }).flat(),
  )

/**
 * Three lines with 6, 1 and 3 texts. On a page of 148 lines they come 50, 49 and 49 times, which
 * makes 496 texts.
 */
const CALCULATION = [
  ['0110', '10', 'DACH', '', '12', '', '100', '145.00'],
  ['', '', '12 DELLEN GROESSE <= 25 MM'],
  ['', '', '25 % LEICHTMETALL', '', '', '', '25', '36.25'],
]

/**
 * The first file repeats two texts 500,000 times, and their moves cancel out, so all lie on two
 * spots. The protocol has 40 pages of 148 lines with 6 texts, 35,520 in all. The calculation
 * begins with a page of 8 lines, the three headings and five codes, each drawn once, before its 39
 * full pages.
 */
const HOSTILE_FILES = {
  'a million texts on a page': [
    `BT /F 1 Tf ${'9 700 Td(a)Tj -9 -700 Td(b)Tj '.repeat(500_000)} ET`,
  ],
  'a protocol of as many texts as are read': Array.from({ length: 40 }, () =>
    drawPage([['Dach', '1', '2', '3', '', '110', '', '12.50']], 148),
  ),
  'a calculation of as many texts as are read': [
    drawPage(
      [
        ['SilverDAT calculatePro'],
        ['Lackschadenfreie Reparatur:'],
        ['DVN', 'RC', 'Benennung', '', 'Dellen', '', 'ZE', 'Gesamtpr.'],
        ...['110', '130', '140', '44210', '43711'].map((code) => [code, '', 'DACH']),
      ],
      8,
    ),
    ...Array.from({ length: 39 }, () => drawPage(CALCULATION, 148)),
  ],
}

/**
 * The output folder is relative to the root, two levels up. As it lies outside of that root, Vite
 * empties it only when told to.
 */
const config = {
  configFile: 'vite.config.ts',
  root: 'bench/browser',
  logLevel: 'error',
  build: {
    outDir: '../../dist/bench/docImport',
    emptyOutDir: true,
    rolldownOptions: { input: 'bench/browser/docImport.html' },
  },
  preview: { host: '127.0.0.1', port: 4724 },
} as const

async function measurePauses(executablePath: string, plain: number) {
  await build(config)
  const server = await preview(config)
  const browser = await chromium.launch({ executablePath })
  try {
    const page = await browser.newPage()
    await page.goto(`${server.resolvedUrls?.local[0]}docImport.html`)
    for (const [name, pages] of Object.entries(HOSTILE_FILES)) {
      const base64 = Buffer.from(rawPdf(pages)).toString('base64')
      let outcome = ''
      const { longest } = await watchTasks(page, async () => {
        // The outcome goes into the line of the report, so that the time can be read together with
        // what became of the file.
        outcome = await page.evaluate(
          (file) => (globalThis as unknown as { works: Works }).works.readAndAnalyze(file),
          base64,
        )
      })
      report(`${name} (${outcome}), standstill at once`, longest, { plain, atMost: ALLOWED_PAUSE })
    }
  } finally {
    // Both are closed after a failure too, else they would keep the process and the port.
    await browser.close()
    await server.close()
  }
}

/**
 * Asked for first, so that a missing Chromium ends the run before minutes of measuring.
 */
const executablePath = ensureChromium()
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const reader = await compareWithReader()
// The browser that printed the estimate is done here and should not compete with the one that is
// measured.
await closePdfBrowser()
await measurePauses(executablePath, reader)
