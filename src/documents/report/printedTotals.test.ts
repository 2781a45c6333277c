import fc from 'fast-check'
import { expect, test } from 'vitest'
import type { JobPayload } from '../../data/records/estimate'
import type { AppSettings } from '../../data/records/settings'
import { HAIL_PANELS } from '../../engine/hail/hailPanels'
import type { DentPanelRr, DentServiceChoice } from '../../engine/parking/dentTable'
import { PARK_FEATURES, PARK_PANELS, PARK_SIZE_CLASSES } from '../../engine/parking/parkCatalogue'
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
const price = fc.integer({ min: 0, max: 90_000 }).map((cents) => cents / 100)
const rate = fc.constantFrom(87.5, 145, 150, 162.35)

const panel = fc.record({
  id: fc.constantFrom(...HAIL_PANELS.map(({ id }) => id)),
  bvatDentCounts: fc.record({ s10: count, s30: count, s80: count }),
  upexBands: fc.record({ c10: count, c20: count, c30: count, cOver30: count }),
  upexPtp: fc.constantFrom('none', 'ptp', 'voilage'),
  aluminium: fc.boolean(),
  glueTech: fc.boolean(),
  vordrucken: fc.boolean(),
  neuTeil: fc.boolean(),
  manualAW: fc.option(price),
  demontageAW: fc.constantFrom(0, 2.5, 4),
})

const extras = fc.record({
  calcRuleVersion: fc.constant(6),
  hourlyRateUsed: rate,
  demontageRateUsed: fc.option(rate),
  discountUsed: fc.constantFrom(0, 7.5, 10),
  mwstRateUsed: fc.constantFrom(8.1, 19, 21),
  demontageItems: fc.array(fc.record({ label: fc.constant('Himmel'), aw: count, amount: price })),
  fremdleistungen: fc.array(fc.record({ label: fc.constant('Lack'), price })),
  fremdleistungenRabattApplies: fc.boolean(),
  nebenkosten: fc.array(fc.record({ label: fc.constant('Fahrt'), price })),
})

const listJob = (profileId: string) =>
  fc.record({
    profile: fc.constant({ profileId, jobType: 'HAGEL' }),
    panels: fc.array(panel),
    extras,
    flat: fc.record({
      pauschalMode: fc.constantFrom<PauschalMode | null>(null, 'AW', 'CHF'),
      pauschalAW: price,
      pauschalCHF: price,
    }),
    divider: fc.constantFrom(10, 12),
  })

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

const JOBS: [string, fc.Arbitrary<JobPayload>][] = [
  ...['bvat_2025', 'upex_2026'].map((profileId): [string, fc.Arbitrary<JobPayload>] => [
    profileId,
    listJob(profileId).map(({ profile, panels, extras: more, flat, divider }) => ({
      ...profile,
      ...more,
      ...flat,
      panels,
      divider,
    })),
  ]),
  ...['ITEMIZED', 'FLAT', 'AW_BASED', 'BVAT', 'SMART', 'DENT_TABLE'].map(
    (mode): [string, fc.Arbitrary<JobPayload>] => [`parking ${mode}`, parkingJob(mode)],
  ),
]

const readAmount = (cell: ReportCell | undefined) =>
  typeof cell === 'object' && cell !== null && 'amount' in cell ? cell.amount : 0

/** Adds up the bill as its reader does: what no line of the totals tells stands in the rows. */
function checkSums({ rows, totals }: JobReportModel, isToldByRows: boolean) {
  let running = isToldByRows ? sum(rows.map((cells) => readAmount(cells.at(-1)))) : 0
  for (const row of totals) {
    if (!('amount' in row)) continue
    if (row.tone === 'subtotal' || row.tone === 'grand') expect(row.amount).toBeCloseTo(running, 5)
    else running += row.amount
  }
}

test.each(JOBS)('%s: what is printed adds up and is what was stored', (_name, jobs) => {
  const settings: AppSettings = { region: 'CH', hourlyRate: 145, vatRate: 8.1 }
  const changed: AppSettings = { region: 'CH', hourlyRate: 99, vatRate: 7.7, defaultDivider: 12 }
  fc.assert(
    fc.property(jobs, (entries) => {
      const terms = { customer: undefined, rateCustomer: undefined, storedCustomer: undefined }
      const context = { ...terms, unlistedCustomer: undefined, texts: de.t, isStored: false }
      const pricing = { ...context, settings, ownSettings: settings }
      const price = (payload: JobPayload) => computeJobTotals(payload, pricing)
      const stored = price(entries)
      const estimatePayload = { ...entries, ...getRatesToPin(entries, stored, pricing) }
      const whole = price({ ...estimatePayload, discountUsed: 0, parkDiscountPercent: 0 })
      const isToldByRows =
        entries.parkPricingMode === 'ITEMIZED' ||
        (entries.profileId === 'upex_2026' && !!entries.pauschalMode)
      for (const withDiscount of [true, false]) {
        const input = { ...terms, settings: changed, ownSettings: changed, texts, withDiscount }
        const model = describeJob(getReportContext({ id: 'job', estimatePayload }, input, {}))
        checkSums(model, isToldByRows)
        const gross = model.totals.at(-1)
        expect(gross).toMatchObject({ amount: withDiscount ? stored.total : whole.total })
      }
    }),
  )
})
