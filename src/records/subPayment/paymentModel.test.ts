/*
 * Covers the choice, the defaults and the building of payment terms, together with the parking
 * figures and the currency of a report. The models and the form at the top are shared; each form
 * case changes a copy.
 */
import { expect, test } from 'vitest'
import type { PaymentModel } from '../types/paymentModel'
import { getSubJobCurrency, sumParkDamageAw, sumParkSurcharges } from './parkingFigures'
import {
  buildAssignmentPaymentModel,
  isPaymentModelComplete,
  normalizePaymentModel,
  type PaymentTermsForm,
  pickPaymentModel,
  resolveStandingPaymentModel,
} from './paymentModel'

/**
 * It carries a percentage although it pays by rate, so that the fallback to a percentage can be
 * seen to keep the 70.
 */
const main: PaymentModel = { type: 'aw_rate', awRate: 95, percentage: 70 }
const park: PaymentModel = { type: 'fixed', fixedAmount: 0 }

// The job type inside the payload wins over the outer one. Without parking terms the main ones
// apply, also to parking damage.
test('parking damage has terms of its own where there are any', () => {
  const parkJob = { jobType: 'HAGEL', estimatePayload: { jobType: 'PARKSCHADEN' } }
  expect(pickPaymentModel(parkJob, main, park)).toBe(park)
  expect(pickPaymentModel({ jobType: 'PARKSCHADEN' }, main, park)).toBe(park)
  expect(pickPaymentModel(parkJob, main, undefined)).toBe(main)
  expect(pickPaymentModel({}, main, park)).toBe(main)
})

// Standing terms fall back to 100 percent, the parking form to 90. A rate turns into a percentage
// there, as that form knows no rate.
test('terms that nobody set', () => {
  expect(resolveStandingPaymentModel(null, undefined)).toMatchObject({ percentage: 100 })
  const base = { type: 'percentage', percentageBase: 'net_after_discount' }
  expect(normalizePaymentModel()).toEqual({ ...base, percentage: 90 })
  expect(normalizePaymentModel(main)).toEqual({ ...base, percentage: 70 })
  // A flat sum of 0 is incomplete. A percentage must lie above 0 and reach at most 100, so 0.5
  // passes here although it is below SUB_PERCENT_MIN.
  expect(isPaymentModelComplete(park)).toBe(false)
  expect(isPaymentModelComplete({ type: 'percentage', percentage: 0.5 })).toBe(true)
  expect(isPaymentModelComplete({ type: 'percentage', percentage: 100.5 })).toBe(false)
})

const form: PaymentTermsForm = {
  awRate: 95,
  percentage: 80,
  percentageBase: 'net_after_discount',
  fixedAmount: 300,
  subGetsConsumables: true,
  subGetsVorbereitung: false,
}
const flags = { currency: 'CHF', subGetsConsumables: true, subGetsVorbereitung: false }

// A consumables share survives only under a rate and only if the subcontractor gets consumables at
// all. 100 is dropped as a full share, and -3 is raised to 0.
test.each<[PaymentTermsForm, PaymentModel]>([
  [{ paymentType: 'fixed' }, { type: 'fixed', fixedAmount: 300, currency: 'CHF' }],
  [
    { paymentType: 'percentage', consumablesSharePct: 50 },
    { type: 'percentage', percentage: 80, percentageBase: 'net_after_discount', ...flags },
  ],
  [
    { paymentType: 'aw_rate', consumablesSharePct: 100 },
    { type: 'aw_rate', awRate: 95, ...flags },
  ],
  [
    { paymentType: 'aw_rate', consumablesSharePct: -3 },
    { type: 'aw_rate', awRate: 95, consumablesSharePct: 0, ...flags },
  ],
  [
    { paymentType: 'aw_rate', consumablesSharePct: 50, subGetsConsumables: false },
    { type: 'aw_rate', awRate: 95, ...flags, subGetsConsumables: false },
  ],
])('a form with %j keeps only what its kind of terms needs', (change, model) => {
  expect(buildAssignmentPaymentModel({ ...form, ...change }, 'CHF')).toEqual(model)
})

// 50 and 20 make 70, and the entry without a price adds nothing. In SMART mode the material is
// left out, so 50 remain.
test('parking figures leave out what the pricing mode bills itself', () => {
  const parkSurcharges = [{ type: 'Anfahrt', priceCHF: 50 }, { type: 'Material', priceCHF: 20 }, {}]
  expect(sumParkSurcharges({ parkSurcharges })).toBe(70)
  expect(sumParkSurcharges({ parkSurcharges, parkPricingMode: 'SMART' })).toBe(50)
  expect(sumParkDamageAw({ parkDamageItems: [{ awValue: 5 }, { awValue: -2 }, {}] })).toBe(5)
  expect(sumParkDamageAw(null)).toBe(0)
})

// Agreed terms beat the region: EUR stays although the region is CH. Without terms the region
// decides.
test('the currency of a report is that of its terms', () => {
  const originatedBySub = { assignmentTerms: { currency: 'EUR' } }
  expect(getSubJobCurrency({ id: 'job', originatedBySub }, 'CH')).toBe('EUR')
  expect(getSubJobCurrency({ id: 'job' }, 'AU')).toBe('AUD')
  expect(getSubJobCurrency(null)).toBe('CHF')
})
