/*
 * Prints sample jobs as documents of another program, reads the PDF back through the import and
 * expects the same total. Printing needs a real browser, so the suites are skipped where no
 * Chromium is found. A second kind of test alters one digit at a time with misprint and expects
 * the import plan to change, which listUnseen checks by comparing plans.
 */
import { afterAll, beforeEach, describe, expect, test } from 'vitest'
import { findChromium } from '../../../scripts/chromium.mjs'
import { closePdfBrowser, renderPdf } from '../../../server/pdf/renderPdf'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { useSettings } from '../../storage/stores/settings'
import type { PdfTextDocument } from './documentTypes'
import { isImportPlanBlocked } from './plan/importPlan'
import { readPdfBytes } from './reading/readPdfBytes'
import { damagedCar, dentedCar, SWISS_GARAGE } from './testing/hailJob'
import { importDocument, priceOf } from './testing/importDocument'
import { printDentProtocol } from './testing/printDentProtocol'
import type { PrintedLook } from './testing/printedPage'
import { printSilverdat } from './testing/printSilverdat'

beforeEach(() => useSettings.setState(SWISS_GARAGE, true))
afterAll(closePdfBrowser)

/** What the application makes of a page that was printed. */
async function readPrinted(html: string): Promise<PdfTextDocument> {
  const result = await readPdfBytes('estimate.pdf', new Uint8Array(await renderPdf(html)))
  if (!result.ok) throw new Error(result.detail ?? result.reason)
  return result.doc
}

const withPanels = (job: JobPayload, change: (panel: JobPanel) => JobPanel): JobPayload => ({
  ...job,
  panels: job.panels?.map(change),
})

/** Codes of operations and points of paint material. */
const WITHOUT_MEANING = /^(\d{5}|\d{1,2}|\d\d\.0): \d{4,5} /

/** The document with another digit in one of its cells, for each cell that has one. */
function* misprint(doc: PdfTextDocument) {
  for (const [row, line] of doc.lines.entries()) {
    for (const [column, cell] of line.cells.entries()) {
      // Only the first digit changes, and 9 turns to 0: 38 becomes 48.
      const s = cell.s.replace(/\d/, (digit) => String((Number(digit) + 1) % 10))
      // Without a digit the cell stays equal and gives no misprint.
      if (s === cell.s) continue
      const cells = line.cells.with(column, { ...cell, s })
      // The text of the line is rebuilt with the cell, so that both tell the same.
      const text = cells.map((one) => one.s).join(' ')
      // `cell` serves the list of failures: the new value, then the line it stands in, which is
      // the form that WITHOUT_MEANING matches.
      yield { ...doc, lines: doc.lines.with(row, { ...line, cells, text }), cell: `${s}: ${text}` }
    }
  }
}

/** What goes through without a red check or another word in the review. */
function listUnseen(doc: PdfTextDocument, into: JobPayload) {
  // The plan is compared as text and as a whole, so any altered check, note or value in it counts
  // as seen.
  const seen = JSON.stringify(importDocument(doc, { into }).plan)
  return [...misprint(doc)]
    .filter((changed) => JSON.stringify(importDocument(changed, { into }).plan) === seen)
    .map(({ cell }) => cell)
}

/** A protocol knows dents and markers alone. */
const countedCar = (fields?: JobPayload) =>
  withPanels(dentedCar({ hourlyRateUsed: undefined, ...fields }), ({ manualAW: _aw, ...panel }) =>
    panel.id === 'hood' ? { ...panel, vordrucken: true } : panel,
  )

describe.skipIf(!findChromium())('a dent protocol of an own job costs the same there', () => {
  // Puts the name first, where the title of test.each picks it up.
  const look = (name: string, how: PrintedLook = {}, fields: JobPayload = {}) =>
    [name, countedCar(fields), how] as const

  test.each([
    look('as it is'),
    look('by the tables of Zürich', {}, { profileId: 'zurich-2024' }),
    look('with larger figures', { largerFigures: 1 }),
    look('with much larger figures at the right', { largerFigures: 3, alignFigures: 'right' }),
  ])('%s', async (_name, job, how) => {
    const doc = await readPrinted(printDentProtocol(job, how))
    // The protocol does not name its tariff profile, so the new job gets the same one; otherwise
    // the dents could be priced by other tables.
    const { plan, job: imported } = importDocument(doc, { into: { profileId: job.profileId } })
    // Only failed checks are ruled out here, while the calculation below has to pass every one.
    expect(plan.checks.filter(({ state }) => state === 'fail')).toEqual([])
    expect(isImportPlanBlocked(plan)).toBe(false)
    expect(priceOf(imported)).toBe(priceOf(job))
  })

  test('another figure never goes through unseen', async () => {
    expect(listUnseen(await readPrinted(printDentProtocol(countedCar())), {})).toEqual([])
  })
})

describe.skipIf(!findChromium())('a calculation of an own job costs the same there', () => {
  type Case = [name: string, job: JobPayload, look?: Parameters<typeof printSilverdat>[1]]

  // One line of the letterhead begins with 20112, which is also the code of a door in
  // printSilverdat, and must not be read as that panel. The 330 points above push the content on
  // towards a second page.
  const cases: Case[] = [
    ['as it is', damagedCar()],
    ['by the tables of Zürich', damagedCar({ profileId: 'zurich-2024' })],
    ['in hours', damagedCar(), { countsHours: true }],
    [
      'at another rate and with a discount',
      damagedCar({
        hourlyRateUsed: 152.5,
        discountUsed: 8,
        demontageItems: [{ label: 'Himmel', aw: 25 }],
      }),
    ],
    ['with larger figures at the right', damagedCar(), { largerFigures: 1, alignFigures: 'right' }],
    [
      'over two pages with a letterhead between',
      damagedCar(),
      { spaceAbove: 330, letterhead: ['Carrosserie Muster AG', '20112 Muster', '8000 Zürich'] },
    ],
  ]
  test.each(cases)('%s', async (_name, job, look) => {
    // The print names neither profile nor discount, so both are set in the job that receives the
    // import.
    const { profileId, discountUsed } = job
    const doc = await readPrinted(printSilverdat(job, look))
    const { plan, job: imported } = importDocument(doc, {
      into: { profileId, discountUsed },
      choices: { nebenkostenRabattApplies: false },
    })
    expect(plan.checks.filter(({ state }) => state !== 'pass')).toEqual([])
    expect(plan.notes).toEqual([])
    expect(isImportPlanBlocked(plan)).toBe(false)
    expect(priceOf(imported)).toBe(priceOf(job))
  })

  test('brings dents and the car alone when it is in euros', async () => {
    const doc = await readPrinted(printSilverdat(damagedCar(), { currency: 'EUR' }))
    const { plan, job } = importDocument(doc)
    expect(isImportPlanBlocked(plan)).toBe(false)
    expect(job.panels?.find(({ id }) => id === 'roof')?.dentSizes?.small).toBe(38)
    expect(job.vehicle?.make).toBe('Skoda')
    // The amounts are only listed: 130.35 is 84.25 + 46.10, the 300 ZE come from labour of 362.50
    // and 72.50, and 501.15 is 412.35 + 88.80.
    expect(plan.readOnlyMoney?.map(({ value }) => value)).toEqual([
      '130.35 EUR',
      '35.50 EUR',
      '300 ZE · 435.00 EUR',
      '501.15 EUR',
      '145.00 EUR/Std',
      '3461.15 EUR',
    ])
  })

  test('another figure never goes through unseen', async () => {
    const doc = await readPrinted(printSilverdat(damagedCar()))
    // Let off are altered cells of five digits, of one or two digits, or of a form like 12.0, as
    // long as their line begins with a code.
    expect(listUnseen(doc, {}).filter((line) => !WITHOUT_MEANING.test(line))).toEqual([])
  })
})
