/*
 * Pins the German wording of payment terms and the figures on an invoice line. The same models and
 * the same job run through the exclusion suffix, the one-line terms, the line-by-line explanation
 * and the invoice figures, so a change in the shared arithmetic shows up in several tests at once.
 */
import { expect, test } from 'vitest'
import { germanTexts } from '../../locales/de'
import type { PaymentModel, SubCalcInput } from '../types/paymentModel'
import { buildBillingCalcDetail } from './billingCalcDetail'
import { getExclusionSuffix } from './exclusions'
import { buildSubInvoiceLineFigures } from './subInvoiceLineFigures'
import {
  buildBillingVehicleLabel,
  describeSubDelegationTerms,
  describeSubPaymentModelShort,
  lookupIn,
} from './termsTexts'

/**
 * Swaps no-break spaces for ordinary ones so that the expected strings can be typed normally. An
 * undefined text stays undefined, which the check of an empty model relies on.
 */
const plain = (text: string | undefined) => text?.replaceAll('\u00a0', ' ')

const byRate: PaymentModel = { type: 'aw_rate', awRate: 95 }
const byPercent: PaymentModel = { type: 'percentage', percentage: 80 }
const excluding = { subGetsConsumables: false, subGetsVorbereitung: false }

// Without job figures the suffix names whatever the terms leave out. With them, only what the job
// really has is named: at a percentage, consumablesNet of 5 keeps the consumables but drops the
// preparation. An empty input therefore silences even the 40% share.
test.each<[PaymentModel, SubCalcInput | undefined, string]>([
  [{ ...byPercent, ...excluding }, undefined, ' (exkl. Verbrauchsmaterial, exkl. Vorbereitung)'],
  [{ ...byPercent, ...excluding }, { consumablesNet: 5 }, ' (exkl. Verbrauchsmaterial)'],
  [{ ...byRate, ...excluding }, { consumablesNet: 5, preparationAW: 2 }, ' (exkl. Vorbereitung)'],
  [{ ...byRate, consumablesSharePct: 0 }, undefined, ' (exkl. Verbrauchsmaterial)'],
  [{ ...byRate, consumablesSharePct: 40 }, undefined, ' (Verbrauchsmaterial 40%)'],
  [{ ...byRate, consumablesSharePct: 40 }, {}, ''],
  [{ type: 'fixed', ...excluding }, undefined, ''],
])('%j with %j leaves out%s', (model, input, suffix) => {
  expect(getExclusionSuffix(model, lookupIn(germanTexts), input)).toBe(suffix)
})

test('the terms in one line', () => {
  const describe = (model: PaymentModel) => plain(describeSubPaymentModelShort(model, {}, 'EUR'))
  expect(describe(byRate)).toBe('Ansatz 95,00 €/Std')
  expect(describe({ type: 'percentage' })).toBe('—% von Netto')
  expect(describe({ type: 'fixed' })).toBe('Pauschale: 0,00 €')
  expect(describe({})).toBeUndefined()
  // No park model is given, so park is undefined, and toEqual treats an undefined property like an
  // absent one.
  expect(describeSubDelegationTerms({ ...byPercent, ...excluding }, null, germanTexts)).toEqual({
    main: '80% von Nettobetrag nach Rabatt (ohne MwSt) (exkl. Verbrauchsmaterial, exkl. Vorbereitung)',
  })
})

/**
 * No awPerHour is set, and the expected results count 10 units per hour. Unpaid preparation leaves
 * 120 + 20 - 10 = 130 units, of which 20 are removal and 110 dent work.
 */
const job = {
  totalAW: 120,
  demontageAW: 20,
  consumables: 40,
  surchargesTotal: 15,
  preparationAW: 10,
}

// Half of the 40 for consumables is 20. Francs are rounded to five centimes, so 300.02 prints as
// 300.00. Unlike the invoice line, this text keeps a dent work line of 0.
test.each<[PaymentModel, SubCalcInput, string]>([
  [
    { ...byRate, consumablesSharePct: 50, subGetsVorbereitung: false },
    job,
    `PDR: 95.00/Std · 110.00 AW (CHF 1'045.00)
Kleinmaterial (50%): CHF 20.00
De-/Montage Arbeit: 20.00 AW (CHF 190.00)
Zuschläge: CHF 15.00 (exkl. Vorbereitung)`,
  ],
  [byRate, { awPerHour: 1 }, 'PDR: 95.00/Std · 0.00 Std (CHF 0.00)'],
  [byPercent, job, '80% von Nettobetrag nach Rabatt (ohne MwSt)'],
  [{ type: 'fixed', fixedAmount: 300.02 }, job, 'Pauschale: CHF 300.00'],
  [{}, job, 'Pauschale'],
])('%j is explained line by line', (model, input, text) => {
  expect(plain(buildBillingCalcDetail(model, input, germanTexts, 'CHF'))).toBe(text)
})

test('an invoice line carries the figures that are not 0', () => {
  const model: PaymentModel = { ...byRate, consumablesSharePct: 50, subGetsVorbereitung: false }
  expect(buildSubInvoiceLineFigures(model, { ...job, teileNet: 5 }, 'CHF')).toEqual({
    ausbeulAW: 110,
    demontageAW: 20,
    subAusbeulAmount: 1045,
    subDemontageAmount: 190,
    hourlyRate: 95,
    awUnit: 'AW',
    awPerHour: 10,
    consumables: 20,
    subConsumablesSharePct: 50,
    surcharges: 15,
    subExclusionKeys: ['subExclVorbereitungShort', 'subExclTeileNote'],
    subModelType: 'aw_rate',
  })
  expect(buildSubInvoiceLineFigures(byRate, { totalAW: 3, awPerHour: 1 }, 'EUR')).toEqual({
    ausbeulAW: 3,
    subAusbeulAmount: 285,
    hourlyRate: 95,
    awUnit: 'Std',
    subModelType: 'aw_rate',
  })
  // The base is rounded in francs from 99.98 to 100 before it is printed; the percentage itself is
  // not applied here.
  expect(buildSubInvoiceLineFigures(byPercent, { netAfterDiscount: 99.98 }, 'CHF')).toEqual({
    subBase: 100,
    subPercentage: 80,
    subModelType: 'percentage',
  })
  expect(buildSubInvoiceLineFigures({ type: 'fixed' }, job, 'CHF')).toEqual({})
})

test('a vehicle by name and plate, else by its chassis number', () => {
  expect(buildBillingVehicleLabel({ make: 'VW', licensePlate: 'ZH 1' })).toBe('VW · ZH 1')
  expect(buildBillingVehicleLabel({ make: 'VW', model: 'Polo', chassisNr: 'W1' })).toBe(
    'VW Polo · W1',
  )
  expect(buildBillingVehicleLabel(null)).toBe('')
})
