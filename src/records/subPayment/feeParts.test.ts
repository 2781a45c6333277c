/*
 * Compares the written sums for each type of terms with the German texts in francs.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { PaymentModel, SubCalcInput } from '../types/paymentModel'
import { listFeeParts } from './feeParts'

/**
 * Formatted text may hold no-break spaces; they become plain ones, so that the expected strings
 * can be typed normally.
 */
const partsOf = (model: PaymentModel, input: SubCalcInput) =>
  listFeeParts(model, input, de.t, 'CHF').map((part) => part.replace(/\u00a0/g, ' '))

// 80 % of 2918.40 is 2334.72, which francs round to 2334.70. 95 units at the default ten per hour
// are 9.5 hours.
test.each<[PaymentModel, SubCalcInput, string[]]>([
  [
    { type: 'percentage', percentage: 80 },
    { subtotalAfterDiscountRounded: 2918.4 },
    ["80% von CHF 2'918.40 = CHF 2'334.70"],
  ],
  [{ type: 'aw_rate', awRate: 100 }, { totalAW: 95 }, ['9.50 Std × CHF 100.00 = CHF 950.00']],
  [
    { type: 'aw_rate', awRate: 100, consumablesSharePct: 50 },
    { totalAW: 9.5, awPerHour: 1, consumables: 40, surchargesTotal: 15 },
    [
      '9.50 Std × CHF 100.00 = CHF 950.00',
      'Verbrauchsmaterial (50%) = CHF 20.00',
      'Zuschläge = CHF 15.00',
    ],
  ],
  [{ type: 'fixed', fixedAmount: 425 }, { totalAW: 95 }, []],
])('the sums behind %o', (model, input, parts) => {
  expect(partsOf(model, input)).toEqual(parts)
})
