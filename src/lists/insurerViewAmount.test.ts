/*
 * Runs insurerViewAmount over a table of jobs and compares with toBe, so that a single cent of
 * difference fails. The rows reach its different ends: a price computed anew, a total divided by
 * what the discount left, and the stored total handed back as it is.
 */
import { expect, test } from 'vitest'
import { de } from '../locales/de'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import { insurerViewAmount } from './insurerViewAmount'

const job = (estimatePayload: JobPayload): EstimateRecord => ({
  id: 'a',
  region: 'CH',
  totalCHF: 900,
  estimatePayload: { mwstRateUsed: 8.1, ...estimatePayload },
})

/**
 * Priced with this work, a stored 325.85 after 10 % must give 362.10. Divided by 0.9 it is 362.06,
 * which rounds to 362.05 in steps of five centimes.
 */
const work = { hourlyRateUsed: 145, panels: [{ id: 'roof', dentSizes: { small: 16 } }] }

test.each([
  // Grossed up, it would be five centimes less than his report says.
  [
    'what his report says',
    { ...job({ ...work, profileId: 'vffs-2025', discountUsed: 10 }), totalCHF: 325.85 },
    362.1,
  ],
  ['before a discount of 10 %', job({ discountUsed: 10 }), 1000],
  ['as the customer does without a discount', job({ discountUsed: 0 }), 900],
  [
    'his total where the job cannot be priced',
    job({
      jobType: 'PARKSCHADEN',
      parkDiscountPercent: 10,
      parkDamageItems: [null as never],
    }),
    900,
  ],
])('the insurer sees %s', (_, estimate, amount) => {
  const context = { t: de.t, userSettings: { region: 'CH' }, customers: [], principals: [] }
  expect(insurerViewAmount(estimate, context)).toBe(amount)
})
