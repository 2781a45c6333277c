/*
 * Pins down the amount owed to a subcontractor, case by case: rate, percentage, flat sum and
 * missing terms. Around that it checks the rounding by currency, the order in which net figures
 * are preferred and the fallback to an agreed amount.
 */
import { expect, test } from 'vitest'
import type { PaymentModel, SubCalcInput } from '../types/paymentModel'
import {
  calculateSubAmount,
  percentageBaseAmount,
  resolveFrozenSubAmount,
  roundMoney,
} from './subAmount'

const byRate: PaymentModel = { type: 'aw_rate', awRate: 95 }
const byPercent: PaymentModel = { type: 'percentage', percentage: 80 }
/**
 * 120 and 20 are 140 units, at ten per hour 14 hours, and at 95 that makes 1330.
 */
const work = { totalAW: 120, demontageAW: 20 }

// Rounding comes once, at the end: 20.02 + 0.01 = 20.03 becomes 20.05, while rounding each part
// first would give 20.00. Where everything is left out, the discount of 50 % halves all deductions
// but the nebenkostenNet, which isn't flagged as discounted: 1000 - 100 - 50 - 50 - 50 = 750, and
// 80 % of it is 600.
test.each<[string, PaymentModel | undefined, SubCalcInput, number, number | undefined]>([
  ['work at a rate', byRate, work, 1330, 140],
  ['hours', byRate, { totalAW: 3, awPerHour: 1 }, 285, 3],
  [
    'more preparation than work',
    { ...byRate, subGetsVorbereitung: false },
    { ...work, preparationAW: 200, consumables: 30, surchargesTotal: 12 },
    42,
    0,
  ],
  [
    'half the consumables',
    { ...byRate, consumablesSharePct: 50 },
    { consumables: 40.04, surchargesTotal: 0.01 },
    20.05,
    0,
  ],
  [
    'no consumables',
    { ...byRate, subGetsConsumables: false },
    { ...work, consumables: 40 },
    1330,
    140,
  ],
  [
    'a percentage without the parts',
    byPercent,
    { subtotalAfterDiscountRounded: 1000, teileNet: 200, customerDiscountPercent: 10 },
    640,
    800,
  ],
  [
    'a percentage without discounted parts',
    byPercent,
    { netAfterDiscount: 1000, teileNet: 200, teileDiscounted: true, customerDiscountPercent: 10 },
    656,
    820,
  ],
  [
    'parts beyond the whole job',
    byPercent,
    { netAfterDiscount: 100, teileNet: 200, fremdleistungenNet: -50 },
    0,
    0,
  ],
  [
    'all that can be left out',
    { ...byPercent, subGetsConsumables: false, subGetsVorbereitung: false },
    {
      netAfterDiscount: 1000,
      nebenkostenNet: 100,
      demontagePauschalNet: 100,
      consumablesNet: 100,
      preparationCost: 100,
      customerDiscountPercent: 50,
    },
    600,
    750,
  ],
  ['a flat amount', { type: 'fixed', fixedAmount: 101.03 }, work, 101.05, 0],
  ['terms without figures', { type: 'aw_rate' }, work, 0, 140],
  ['no terms', undefined, work, 0, 0],
])('%s', (_name, model, input, amount, baseValue) => {
  expect(calculateSubAmount(model, input, 'CHF')).toMatchObject({ amount, baseValue })
  // This origin comes before any terms, so every case above must then give 0.
  const context = { subOriginKind: 'sub_originated' }
  expect(calculateSubAmount(model, input, 'CHF', context)).toEqual({
    amount: 0,
    baseValue: 0,
    baseLabel: 'sub_originated_has_no_sub_assignment',
  })
})

// Francs go to the nearest 0.05, euros to the cent.
test.each([
  [12.346, 12.35, 12.35],
  [12.324, 12.3, 12.32],
  [101.02, 101, 101.02],
])('%s is %s in francs and %s in euros', (amount, francs, euros) => {
  expect([roundMoney(amount, 'CHF'), roundMoney(amount, 'EUR')]).toEqual([francs, euros])
})

// The rounded subtotal comes first, then the net after discount, then the total less its discount:
// 200 less 10 % is 180. A subtotal of 0 counts as absent, and a negative total gives 0.
test('the net is taken from the surest figure', () => {
  const input = { totalNet: 200, bvatDiscountPercent: 10 }
  expect(percentageBaseAmount(input)).toBe(180)
  expect(percentageBaseAmount({ ...input, netAfterDiscount: 170 })).toBe(170)
  expect(percentageBaseAmount({ ...input, subtotalAfterDiscountRounded: 0 })).toBe(180)
  expect(percentageBaseAmount({ totalNet: -5 })).toBe(0)
})

// An agreed amount steps in only when the computed one isn't positive, and frozen tells that it
// did.
test('the agreed amount counts where the figures give none', () => {
  expect(resolveFrozenSubAmount(0, { agreedAmount: 450 })).toEqual({ amount: 450, frozen: true })
  expect(resolveFrozenSubAmount(300, { agreedAmount: 450 })).toEqual({ amount: 300, frozen: false })
  expect(resolveFrozenSubAmount(-1, {})).toEqual({ amount: 0, frozen: false })
})
