import { expect, test } from 'vitest'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import { insurerViewAmount } from './insurerViewAmount'

const job = (estimatePayload: JobPayload): EstimateRecord => ({
  id: 'a',
  region: 'CH',
  totalCHF: 900,
  estimatePayload: { mwstRateUsed: 8.1, ...estimatePayload },
})

test.each([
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
  expect(insurerViewAmount(estimate, { region: 'CH' })).toBe(amount)
})
