/*
 * Checks that a received job is priced from its own flat figure and taxed at the rate its sender
 * handed along, whatever rate the receiving business has.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import { computeJobFigures } from './receivedJobFigures'

const CONTEXT = {
  customers: [],
  userSettings: { region: 'CH', vatRate: 8.1 },
  principals: [],
  t: de.t,
}

// In the first row 19 % of 123.45 is 23.4555, hence 23.46; the 8.1 of the context would give
// 10.00.
test.each([
  [
    { parkFlatPriceCHF: 123.45 },
    { subtotal: 123.45, discount: 0, net: 123.45, vat: 23.46, gross: 146.91 },
  ],
  [
    { parkFlatPriceCHF: 200, parkDiscountPercent: 10 },
    { subtotal: 200, discount: 20, discountPercent: 10, net: 180, vat: 34.2, gross: 214.2 },
  ],
])('a received job is taxed as its principal does, to the cent: %o', (price, figures) => {
  const job = {
    id: '1',
    subJobOrigin: { senderTax: { region: 'DE', vatRate: 19 } },
    estimatePayload: {
      documentType: 'sub_arbeitsrapport',
      jobType: 'PARKSCHADEN',
      parkPricingMode: 'FLAT',
      parkCurrencyCode: 'EUR',
      ...price,
    },
  } as const
  expect(computeJobFigures(job, CONTEXT)).toMatchObject({ ...figures, vatRate: 19 })
})
