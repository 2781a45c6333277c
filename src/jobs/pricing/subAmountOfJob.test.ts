/*
 * Checks that a job is worth the same to the workshop that gives it away and to the one that does
 * it. Seeded random jobs are pinned with the principal's rates, then priced once in his context
 * and once, as a received job, in that of the subcontractor. A second run compares the base of a
 * percentage with the net of the report. The remaining cases fix single rules by hand: hours as
 * work units, the fallback to the agreed amount, and Australian jobs priced by the hour.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import { calculateSubAmount, percentageBaseAmount } from '../../records/subPayment/subAmount'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { AppSettings } from '../../records/types/settings'
import { newJob } from '../newJob'
import { materializePricingPins } from '../saving/pinStoredRates'
import { getJobFigures } from './jobFigures'
import {
  computeAssignedAmount,
  computeSubAmountFromTerms,
  computeSubCalcInput,
  computeSubManifestJobExtras,
  priceSubJob,
} from './subAmountOfJob'

/**
 * Customer 'c' brings a discount of 12.5 that createJob refers to by id. The receiving side passes
 * an empty list, as it doesn't have the principal's address book.
 */
const pricingOf = (userSettings: AppSettings, customers = [{ id: 'c', standardrabatt: 12.5 }]) => ({
  customers,
  userSettings,
  t: de.t,
  principals: [],
})

const PRINCIPAL: AppSettings = {
  region: 'CH',
  vatRate: 8.1,
  hourlyRate: 152,
  demontageAnsatz: 131,
  parkschadenAnsatz: 148,
  bvatAwRate: 139,
}
/**
 * Each rate that both businesses name differs, so a received job priced by the receiver's own
 * settings can't pass unnoticed.
 */
const SUBCONTRACTOR: AppSettings = {
  region: 'DE',
  vatRate: 19,
  hourlyRate: 88,
  demontageAnsatz: 70,
  parkschadenAnsatz: 99,
  bvatAwRate: 77,
  kleinmaterialPercent: 9,
  defaultDivider: 12,
}

/** The same jobs in each run. */
function createRandom(seed: number) {
  // The seed must not be 0, or every draw is 0. The product stays below 2 ** 53, so the arithmetic
  // is exact and a failing round can be repeated.
  let state = seed
  return (limit: number) => {
    state = (state * 48271) % 2147483647
    return state % limit
  }
}

const TARIFFS = ['xqb', 'austrian_2025', 'bvat_2025', 'upex_2026', 'parking'] as const

/**
 * The order of the draws is part of the result: one more or one fewer changes this job and each
 * one after it. Panels are drawn for parking too, though only the other tariffs keep them.
 */
function createJob(tariff: (typeof TARIFFS)[number], random: (limit: number) => number) {
  const isParking = tariff === 'parking'
  const start = newJob(isParking ? 'PARKSCHADEN' : 'HAGEL', PRINCIPAL)
  const dents = () => ({ small: random(60), medium: random(20), large: random(5) })
  const panels = ['roof', 'hood', 'doorFL'].map((id) => ({
    id,
    nameKey: id,
    dentSizes: dents(),
    manualAW: random(3) > 0 ? random(40) + 1 : null,
    demontageAW: random(2) * random(12),
  }))
  const estimatePayload: JobPayload = {
    ...start,
    documentType: 'arbeitsrapport',
    customerId: 'c',
    ...(isParking
      ? {
          parkPricingMode: 'AW_BASED',
          parkDamageItems: [{ id: 'd', panelName: 'Dach', awValue: random(50) + 1 }],
          parkDiscountPercent: random(3) * 5,
        }
      : { panels, ...(tariff !== 'xqb' && { profileId: tariff }) }),
  }
  return { id: 'job', region: 'CH', estimatePayload } satisfies EstimateRecord
}

/**
 * Percentages run from 50 to 99.5 in steps of a half. The share of the consumables is left
 * undefined in about half of the models, so both ways of settling them are covered.
 */
const createModel = (random: (limit: number) => number): PaymentModel => ({
  type: (['aw_rate', 'percentage', 'fixed'] as const)[random(3)],
  awRate: 60 + random(80),
  percentage: 50 + random(100) / 2,
  fixedAmount: 100 + random(900),
  subGetsConsumables: random(2) === 0,
  subGetsVorbereitung: random(2) === 0,
  consumablesSharePct: random(2) === 0 ? random(100) : undefined,
})

test('both workshops reach the same amount, whatever rates each of them has', () => {
  const random = createRandom(35)
  const wrong: unknown[] = []
  let paid = 0
  for (let round = 0; round < 600; round++) {
    const tariff = TARIFFS[round % TARIFFS.length] ?? 'xqb'
    // Pinned before the job is handed over, so that the rates travel inside the payload; the
    // receiver has neither these settings nor the customer.
    const job = materializePricingPins(createJob(tariff, random), pricingOf(PRINCIPAL))
    const paymentModel = createModel(random)
    const terms = { paymentModel, currency: 'CHF' }
    const owed = computeAssignedAmount(job, terms, pricingOf(PRINCIPAL))
    const received: EstimateRecord = {
      ...job,
      estimatePayload: { ...job.estimatePayload, documentType: 'sub_arbeitsrapport' },
      subJobOrigin: { assignmentTerms: terms, senderTax: { region: 'CH', vatRate: 8.1 } },
    }
    const billed = computeSubAmountFromTerms(received, pricingOf(SUBCONTRACTOR, [])).subAmount
    // Counts the rounds that pay something, since two amounts of 0 would agree without proving
    // anything. More than 540 of the 600 have to.
    if (owed > 0) paid++
    if (owed !== billed) wrong.push({ tariff, type: paymentModel.type, owed, billed })
  }
  expect(wrong).toEqual([])
  expect(paid).toBeGreaterThan(540)
})

test('a share is taken of the very net that the report prints', () => {
  const random = createRandom(7)
  const wrong: unknown[] = []
  for (let round = 0; round < 2000; round++) {
    const tariff = TARIFFS[round % TARIFFS.length] ?? 'xqb'
    const { totals, input } = priceSubJob(createJob(tariff, random), pricingOf(PRINCIPAL))
    const { net } = getJobFigures(totals).after
    // Compared unrounded, so 1e-6 only absorbs binary residue; the Austrian limit is a cent plus a
    // little for the same reason.
    const base = percentageBaseAmount(input)
    // An Austrian report shifts its net by a cent where that would not add up with the VAT.
    const allowed = tariff === 'austrian_2025' ? 0.011 : 1e-6
    if (Math.abs(base - net) > allowed) wrong.push({ tariff, net, base })
  }
  expect(wrong).toEqual([])
})

test('hours of the Austrian tariff are paid as hours, and travel as tenths of them', () => {
  const job: EstimateRecord = {
    id: 'job',
    region: 'AT',
    estimatePayload: {
      documentType: 'arbeitsrapport',
      profileId: 'austrian_2025',
      panels: [{ id: 'roof', manualAW: 4 }],
      hourlyRateUsed: 100,
    },
  }
  const context = pricingOf({ region: 'AT' })
  const terms = { paymentModel: { type: 'aw_rate', awRate: 95 }, currency: 'EUR' } as const
  // Four hours at 95 are 380; the hourly rate of 100 plays no part. For the other workshop they
  // become 4 * 10 / 1 = 40 units.
  expect(computeSubCalcInput(job, context)).toMatchObject({ totalAW: 4, awPerHour: 1 })
  expect(computeAssignedAmount(job, terms, context)).toBe(380)
  expect(computeSubManifestJobExtras(job, context)).toMatchObject({ totalAW: 40 })
})

test('what was agreed counts where the terms give nothing', () => {
  // Without a model, or with a percentage model that names no percentage, the result is the agreed
  // 250, marked as not recomputed.
  const origin = (paymentModel?: PaymentModel) => ({
    id: 'job',
    subJobOrigin: { assignmentTerms: { agreedAmount: 250, paymentModel } },
  })
  const agreed = { subAmount: 250, subFigures: {}, recomputed: false }
  const context = pricingOf(PRINCIPAL)
  expect(computeSubAmountFromTerms(origin(), context)).toEqual(agreed)
  expect(computeSubAmountFromTerms(origin({ type: 'percentage' }), context)).toEqual(agreed)
})

test.each<[string, JobPayload, number]>([
  [
    'by panel',
    {
      hailPricingMode: 'MANUAL_HOURS',
      panels: [{ id: 'roof', nameKey: 'roof', manualHours: 3.5 }],
      hailRnRItems: [{ label: 'Headliner', hours: 2 }],
    },
    330,
  ],
  ['of the vehicle', { hailPricingMode: 'FLAT', flatUnit: 'HOURS', flatHours: 4 }, 240],
  ['but a price', { hailPricingMode: 'FLAT', flatPrice: 900 }, 0],
])('an Australian subcontractor is paid for the hours of a job: %s', (_, payload, amount) => {
  const settings: AppSettings = { region: 'AU', vatRate: 10, hourlyRate: 120 }
  const estimatePayload = { ...newJob('HAGEL', settings), ...payload }
  // By panel, 3.5 hours of repair and 2 of removal make 5.5, at 60 each 330. A flat price holds no
  // hours, so an hourly model yields 0.
  const input = computeSubCalcInput({ id: 'a', region: 'AU', estimatePayload }, pricingOf(settings))
  const model: PaymentModel = { type: 'aw_rate', awRate: 60 }
  expect(calculateSubAmount(model, input, 'AUD').amount).toBe(amount)
})
