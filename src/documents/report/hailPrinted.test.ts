/*
 * Checks with random hail jobs that a printed report adds up and still shows the total from when
 * the job was priced. Each job is priced under one set of settings, gets its rates pinned and is
 * then described under other settings, so a rate read from the live settings would change the
 * gross. checkSums goes down the totals as a reader would and compares each sum with the lines
 * above it.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import type { JobPayload } from '../../data/records/estimate'
import type { AppSettings } from '../../data/records/settings'
import { HAIL_PANELS } from '../../engine/hail/hailPanels'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import type { PauschalMode } from '../../engine/types'
import { computeJobTotals } from '../../jobs/computeJobTotals'
import { getRatesToPin } from '../../jobs/saving/pinRates'
import { de } from '../../locales/de'
import { describeJob } from './describeJob'
import type { JobReportModel, ReportCell } from './jobReportModel'
import { getReportContext } from './reportContext'

const texts = { ...de, locale: 'de' } as const
const count = fc.integer({ min: 0, max: 40 })
/**
 * Drawn in whole cents, so prices run from 0 to 900 with two decimals at most.
 */
const price = fc.integer({ min: 0, max: 90_000 }).map((cents) => cents / 100)
const rate = fc.constantFrom(87.5, 145, 150, 162.35)

/**
 * Ids may repeat within a job, and the optional fields are null in some of the draws.
 */
const panel = fc.record({
  id: fc.constantFrom(...HAIL_PANELS.map(({ id }) => id)),
  dentSizes: fc.record({ small: count, medium: count, large: count }),
  aluminium: fc.boolean(),
  glueTech: fc.boolean(),
  vordrucken: fc.boolean(),
  neuTeil: fc.boolean(),
  manualAW: fc.option(price),
  manualPrice: fc.option(price),
  manualHours: fc.option(price),
  demontageAW: fc.constantFrom(0, 2.5, 4),
})
/**
 * The fixed fields are spread last and win over the drawn ones, as the pricing mode of the
 * Australian jobs does.
 */
const hail = (profileId: string, fixed: JobPayload = {}) =>
  fc
    .record<JobPayload>({
      profileId: fc.constant(profileId),
      jobType: fc.constant('HAGEL'),
      calcRuleVersion: fc.constantFrom(1, 4, 6),
      panels: fc.array(panel),
      hourlyRateUsed: rate,
      demontageRateUsed: fc.option(rate),
      discountUsed: fc.constantFrom(0, 7.5, 10),
      mwstRateUsed: fc.constantFrom(8.1, 19, 20),
      demontageItems: fc.array(
        fc.record({ label: fc.constant('Himmel'), aw: count, amount: price }),
      ),
      fremdleistungen: fc.array(fc.record({ label: fc.constant('Lack'), price })),
      fremdleistungenRabattApplies: fc.boolean(),
      nebenkosten: fc.array(fc.record({ label: fc.constant('Fahrt'), price })),
      triageTierPrice: price,
      flatPrice: price,
      flatHours: price,
      flatUnit: fc.constantFrom('HOURS', 'PRICE'),
      hailRnRItems: fc.array(fc.record({ label: fc.constant('x'), hours: price, amount: price })),
    })
    .map((job) => ({ ...job, ...fixed }))
/**
 * One number serves as work units and as amount; the mode decides which of the two counts.
 */
const flat = (profileId: string, pauschalMode: PauschalMode) =>
  fc
    .tuple(hail(profileId), price)
    .map(([job, amount]) => ({ ...job, pauschalMode, pauschalAW: amount, pauschalCHF: amount }))

const readAmount = (cell: ReportCell | undefined) =>
  typeof cell === 'object' && cell !== null && 'amount' in cell ? cell.amount : 0

/**
 * Gives back how far the labour line is from the sum of the rows. Where the rows themselves tell
 * the labour, the running sum starts with them, otherwise at 0.
 */
function checkSums({ rows, totals }: JobReportModel, isToldByRows: boolean) {
  // The amount stands in the last cell of a row. A new part has words there and counts as 0.
  const told = round2(sum(rows.map((cells) => readAmount(cells.at(-1)))))
  let running = isToldByRows ? told : 0
  for (const row of totals) {
    if (!('amount' in row)) continue
    // A sum is compared but not added, so the lines after it go on from the same running figure.
    if (row.tone === 'subtotal' || row.tone === 'grand') expect(row.amount).toBeCloseTo(running, 5)
    else running += row.amount
  }
  // A report without a labour line has nothing to compare and returns 0.
  const labour = totals.find(({ label }) => label === de.t.ausbeulenArbeit)
  return labour && 'amount' in labour ? labour.amount - told : 0
}

/**
 * Name, region, slack and jobs. The small slack covers floating point alone. Austrian rows are
 * rounded one by one while the labour is what remains of the total, so they may differ by a cent
 * for a flat line and by up to eleven for a list of panels.
 */
const JOBS: [string, string, number, fc.Arbitrary<JobPayload>][] = [
  ['vffs', 'CH', 0.0001, hail('vffs-2025')],
  ['vffs DE', 'DE', 0.0001, hail('vffs-2025')],
  ['zurich', 'CH', 0.0001, hail('zurich-2024')],
  ['austrian', 'AT', 0.11, hail('austrian_2025')],
  ['flat vffs AW', 'CH', 0.0001, flat('vffs-2025', 'AW')],
  ['flat CHF', 'CH', 0.0001, flat('pauschal', 'CHF')],
  ['flat AW DE', 'DE', 0.0001, flat('pauschal', 'AW')],
  ['flat austrian AW', 'AT', 0.011, flat('austrian_2025', 'AW')],
  ['flat austrian CHF', 'AT', 0.011, flat('austrian_2025', 'CHF')],
  ...['TRIAGE', 'FLAT', 'MANUAL_PRICE', 'MANUAL_HOURS'].map(
    (hailPricingMode): [string, string, number, fc.Arbitrary<JobPayload>] => [
      hailPricingMode,
      'AU',
      0.0001,
      hail('vffs-2025', { hailPricingMode }),
    ],
  ),
]

test.each(JOBS)(
  '%s: what is printed adds up and is what was stored',
  (_name, region, slack, jobs) => {
    const settings: AppSettings = { region, hourlyRate: 145, vatRate: 8.1 }
    // Labour rate, VAT rate and divider all differ from those the job was priced with.
    const changed: AppSettings = { region, hourlyRate: 99, vatRate: 7.7, defaultDivider: 12 }
    fc.assert(
      fc.property(jobs, (entries) => {
        const terms = { customer: undefined, rateCustomer: undefined, storedCustomer: undefined }
        const context = { ...terms, unlistedCustomer: undefined, texts: de.t, isStored: false }
        const pricing = { ...context, settings, ownSettings: settings }
        const priceJob = (payload: JobPayload) => computeJobTotals(payload, pricing)
        const stored = priceJob(entries)
        // The rates to pin are read from the priced job, so pricing has to come first. From here
        // on the payload carries its own rates.
        const estimatePayload = { ...entries, ...getRatesToPin(entries, stored, pricing) }
        // What a report without the discount has to show: the same pinned job priced with a
        // discount of 0.
        const whole = priceJob({ ...estimatePayload, discountUsed: 0 })
        for (const withDiscount of [true, false]) {
          const input = { ...terms, settings: changed, ownSettings: changed, texts, withDiscount }
          const model = describeJob(
            getReportContext({ id: 'job', region, estimatePayload }, input, {}),
          )
          // Australian reports have no labour line, so their rows open the sum.
          const missing = checkSums(model, region === 'AU')
          expect(Math.abs(missing)).toBeLessThanOrEqual(slack)
          // The gross has to be the last line of the totals.
          const gross = model.totals.at(-1)
          expect(gross).toMatchObject({ amount: withDiscount ? stored.total : whole.total })
        }
      }),
    )
  },
)
