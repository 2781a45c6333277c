/*
 * Checks with random jobs that a printed report adds up and agrees with the total computed when
 * the job was saved. Generators build hail and parking payloads, and JOBS holds one generator for
 * each tariff or pricing mode. The first test prices a job under one set of settings, pins its
 * rates, then describes the report under changed settings and compares the two. The second test
 * compares the table rows with the labour line of the totals.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { HAIL_PANELS } from '../../engine/hail/hailPanels'
import type { DentPanelRr, DentServiceChoice } from '../../engine/parking/dentTable'
import { PARK_FEATURES, PARK_PANELS, PARK_SIZE_CLASSES } from '../../engine/parking/parkCatalogue'
import { sum } from '../../engine/sum'
import type { PauschalMode } from '../../engine/types'
import { computeJobTotals } from '../../jobs/computeJobTotals'
import { getRatesToPin } from '../../jobs/saving/pinRates'
import { de } from '../../locales/de'
import type { JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { computeInvoiceRowFigures } from '../invoice/rowFigures'
import { describeJob } from './describeJob'
import type { JobReportModel, ReportCell } from './jobReportModel'
import { getReportContext } from './reportContext'

const texts = { ...de, locale: 'de' } as const

const count = fc.integer({ min: 0, max: 40 })
/**
 * Drawn as whole cents, so that no entered price has more than two decimals.
 */
const price = fc.integer({ min: 0, max: 90_000 }).map((cents) => cents / 100)
const rate = fc.constantFrom(87.5, 145, 150, 162.35)

/**
 * Ids are drawn independently, so one job can list the same panel twice. The dent counts of
 * several tariffs are filled in together, and fc.option also yields null, which stands for no
 * entry by hand.
 */
const panel = fc.record({
  id: fc.constantFrom(...HAIL_PANELS.map(({ id }) => id)),
  dentSizes: fc.record({ small: count, medium: count, large: count }),
  bvatDentCounts: fc.record({ s10: count, s30: count, s80: count }),
  upexBands: fc.record({ c10: count, c20: count, c30: count, cOver30: count }),
  upexPtp: fc.constantFrom('none', 'ptp', 'voilage'),
  aluminium: fc.boolean(),
  glueTech: fc.boolean(),
  vordrucken: fc.boolean(),
  neuTeil: fc.boolean(),
  manualAW: fc.option(price),
  manualPrice: fc.option(price),
  manualHours: fc.option(price),
  demontageAW: fc.constantFrom(0, 2.5, 4),
})

const extras = fc.record({
  calcRuleVersion: fc.constantFrom(4, 6),
  hourlyRateUsed: rate,
  demontageRateUsed: fc.option(rate),
  discountUsed: fc.constantFrom(0, 7.5, 10),
  mwstRateUsed: fc.constantFrom(8.1, 19, 21),
  demontageItems: fc.array(fc.record({ label: fc.constant('Himmel'), aw: count, amount: price })),
  fremdleistungen: fc.array(fc.record({ label: fc.constant('Lack'), price })),
  fremdleistungenRabattApplies: fc.boolean(),
  nebenkosten: fc.array(fc.record({ label: fc.constant('Fahrt'), price })),
})

const flat = fc.record({
  pauschalMode: fc.constantFrom<PauschalMode | null>(null, 'AW', 'CHF'),
  pauschalAW: price,
  pauschalCHF: price,
})

const byHand = fc.record({
  triageTierPrice: price,
  flatPrice: price,
  flatHours: price,
  flatUnit: fc.constantFrom('HOURS', 'PRICE'),
  hailRnRItems: fc.array(fc.record({ hours: price, amount: price })),
})

/**
 * Later parts overwrite earlier ones, and the fixed entries come last. That is how pauschalMode:
 * null beats the value drawn by flat.
 */
const hailJob = (entries: JobPayload) =>
  fc
    .tuple(
      fc.record({ panels: fc.array(panel), divider: fc.constantFrom(10, 12) }),
      extras,
      flat,
      byHand,
    )
    .map((parts): JobPayload => Object.assign({ jobType: 'HAGEL' }, ...parts, entries))

const damage = fc.record({
  panelName: fc.constantFrom(...PARK_PANELS.map(({ label }) => label)),
  dentCount: fc.integer({ min: 0, max: 6 }),
  bvatSize: fc.constantFrom(...PARK_SIZE_CLASSES),
  bvatMerkmale: fc.subarray(PARK_FEATURES.map(({ id }) => id)),
  bvatPaintRequired: fc.boolean(),
  priceCHF: price,
  awValue: price.map((value) => value / 20),
})
const dent = fc.record({
  panelName: fc.constantFrom('Tür VL', 'Dach'),
  sizeCm: count,
  depthId: fc.constantFrom('depth-medium', 'depth-deep'),
  surchargeIds: fc.subarray(['other-crease', 'other-buff-polish']),
  manualOverride: fc.option(price),
})

/**
 * Only the mode is fixed. Items, flat price, dents and services are drawn for every mode, so a
 * FLAT job also carries the entries of the others, as a job does after its mode was switched.
 */
const parkingJob = (parkPricingMode: string) =>
  fc.record({
    jobType: fc.constant('PARKSCHADEN'),
    parkPricingMode: fc.constant(parkPricingMode),
    parkCurrencyCode: fc.constantFrom('CHF', 'EUR'),
    parkDamageItems: fc.array(damage),
    parkSurcharges: fc.array(
      fc.record({ type: fc.constantFrom('Anfahrt', 'Material'), priceCHF: price }),
    ),
    parkFlatPriceCHF: price,
    parkDentItems: fc.array(dent),
    parkDentPanelRR: fc.constant<DentPanelRr[]>([
      { panelName: 'Haube', items: [{ itemId: 'x', hours: 0.7 }] },
    ]),
    parkDentServices: fc.constant<DentServiceChoice[]>([
      { serviceId: 'own', enabled: true, customLabel: 'Wäsche', customValue: 12.34 },
    ]),
    parkDiscountPercent: fc.constantFrom(0, 7.5, 10),
    parkAnsatz: rate,
  })

/**
 * Read twice: to build the hail jobs below, and to decide in the first test whether the sum has to
 * start from the rows.
 */
const AUSTRALIAN = ['TRIAGE', 'FLAT', 'MANUAL_PRICE', 'MANUAL_HOURS']

/**
 * Has to be filled while the module loads, because test.each reads its entries at once. A job
 * added after that call would get no test.
 */
const JOBS: { [name: string]: fc.Arbitrary<JobPayload> } = {}
for (const profileId of [
  'vffs-2025',
  'zurich-2024',
  'pauschal',
  'austrian_2025',
  'bvat_2025',
  'upex_2026',
]) {
  JOBS[profileId] = hailJob({ profileId })
}
for (const hailPricingMode of AUSTRALIAN) {
  JOBS[`hail ${hailPricingMode}`] = hailJob({
    profileId: 'vffs-2025',
    hailPricingMode,
    pauschalMode: null,
  })
}
for (const mode of ['ITEMIZED', 'FLAT', 'AW_BASED', 'BVAT', 'SMART', 'DENT_TABLE']) {
  JOBS[`parking ${mode}`] = parkingJob(mode)
}

/**
 * Cells of plain text, empty cells and the missing last cell of an empty row count as 0.
 */
const readAmount = (cell: ReportCell | undefined) =>
  typeof cell === 'object' && cell !== null && 'amount' in cell ? cell.amount : 0

/**
 * Only the last cell of a row is read, so an amount in an earlier column does not enter the sum.
 */
const sumRows = ({ rows }: JobReportModel) => sum(rows.map((cells) => readAmount(cells.at(-1))))

/**
 * Discount lines carry negative amounts. The sign is turned so that the result can be compared
 * with the positive discountAmount of the invoice.
 */
const readDiscount = ({ totals }: JobReportModel) =>
  -sum(totals.map((row) => (row.tone === 'discount' && 'amount' in row ? row.amount : 0)))

/** Adds up the bill as its reader does: what no line of the totals tells stands in the rows. */
function checkSums(model: JobReportModel, isToldByRows: boolean) {
  // With labour of 200 in the totals the sum starts at 0 and the labour line brings it to 200.
  // Where the totals have no such line, the same 200 must come from the rows, and starting at 0
  // would make the first subtotal fail.
  let running = isToldByRows ? sumRows(model) : 0
  for (const row of model.totals) {
    if (!('amount' in row)) continue
    // Subtotals and the grand total are compared but not added, or they would count twice. After
    // labour 200 and discount -20 the grand total has to be 180.
    if (row.tone === 'subtotal' || row.tone === 'grand') expect(row.amount).toBeCloseTo(running, 5)
    else running += row.amount
  }
}

test.each(Object.entries(JOBS))(
  '%s: what is printed adds up and is what was stored',
  (_name, jobs) => {
    const settings: AppSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1 }
    // Rate, VAT and divider all differ from the settings used for saving. A figure that is read
    // from the current settings instead of the pinned ones therefore shows up as a difference.
    const changed: AppSettings = { region: 'CH', hourlyRate: 99, vatRate: 7.7, defaultDivider: 12 }
    fc.assert(
      fc.property(jobs, (entries) => {
        const terms = { customer: undefined, rateCustomer: undefined }
        const context = { ...terms, unlistedCustomer: undefined, texts: de.t, isStored: false }
        const pricing = { ...context, settings, ownSettings: settings }
        const price = (payload: JobPayload) => computeJobTotals(payload, pricing)
        const stored = price(entries)
        // The pinned rates are laid over the entries, as in a saved job. Without them the report
        // would be priced with the changed settings.
        const estimatePayload = { ...entries, ...getRatesToPin(entries, stored, pricing) }
        // The expected figures of the variant without discount. Both discount fields are cleared,
        // since hail and parking jobs each have their own.
        const whole = price({ ...estimatePayload, discountUsed: 0, parkDiscountPercent: 0 })
        const isToldByRows =
          entries.parkPricingMode === 'ITEMIZED' ||
          AUSTRALIAN.includes(entries.hailPricingMode ?? '') ||
          (entries.profileId === 'upex_2026' && !!entries.pauschalMode)
        const job = { id: 'job', estimatePayload }
        const billed = { customers: [], userSettings: changed, t: de.t }
        // The invoice is computed from the same saved job and the changed settings, so report and
        // invoice must arrive at the same discount.
        const { discountAmount = 0 } = computeInvoiceRowFigures(job, billed)
        for (const withDiscount of [true, false]) {
          const input = { ...terms, settings: changed, ownSettings: changed, texts, withDiscount }
          const model = describeJob(getReportContext(job, input, {}))
          checkSums(model, isToldByRows)
          expect(readDiscount(model)).toBeCloseTo(withDiscount ? discountAmount : 0, 5)
          const gross = model.totals.at(-1)
          // The gross amount must be the last line of the totals and is compared exactly, while
          // the sums above may differ beyond the fifth decimal.
          expect(gross).toMatchObject({ amount: withDiscount ? stored.total : whole.total })
        }
      }),
    )
  },
)

// Pairs each tariff with the text key of its labour line. The upex_2026 job is kept off its flat
// mode, in which the first test takes the amount from the rows instead.
test.each<[string, keyof typeof de.t, JobPayload]>([
  ['vffs-2025', 'ausbeulenArbeit', {}],
  ['zurich-2024', 'ausbeulenArbeit', {}],
  ['pauschal', 'ausbeulenArbeit', {}],
  ['bvat_2025', 'laborCost', {}],
  ['upex_2026', 'upexPdrArbeitLabel', { pauschalMode: null }],
])('%s: the rows add up to the labour', (profileId, label, entries) => {
  const settings: AppSettings = { region: 'DE', hourlyRate: 145 }
  const terms = { customer: undefined, rateCustomer: undefined, settings, ownSettings: settings }
  fc.assert(
    fc.property(hailJob({ profileId, ...entries }), (estimatePayload) => {
      const job = { id: 'job', region: 'DE', estimatePayload }
      const model = describeJob(getReportContext(job, { ...terms, texts, withDiscount: true }, {}))
      // closeTo stands in for the amount inside the expected line, so label and amount must match
      // in one and the same line, with room for rounding of floats.
      const labour = { label: de.t[label], amount: expect.closeTo(sumRows(model), 5) }
      expect(model.totals).toContainEqual(labour)
    }),
  )
})
