/*
 * Checks how VAT rate, net and currency follow from what a job stores. Two readings of the rate
 * are set against each other: getJobNet goes through resolveJobVatRate, which gives 0 for an
 * exempt customer, while splitJobGross keeps the stored rate.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../types/estimate'
import { getJobCurrency, getJobCurrencyFormat } from './jobCurrency'
import { getJobNet, positiveOr, resolveJobVatRate, splitJobGross } from './jobMoney'

/**
 * The VAT id matters here: the table's last customer has a German country but no id, and keeps the
 * 20 percent.
 */
const germanBusinessCustomer = { country: 'Deutschland', kundeUstIdNr: 'DE123' }

// An empty text is no pinned rate and yields to 7.7, but a pinned 0 is one and stays. A negative
// rate is refused, and a fallback of NaN ends as 0.
test.each<[unknown, number | undefined, Partial<EstimateRecord>, number]>([
  ['8.1', undefined, {}, 8.1],
  ['', 7.7, {}, 7.7],
  [0, 7.7, {}, 0],
  [-1, Number.NaN, {}, 0],
  [20, 20, { region: 'AT', customerSnapshot: germanBusinessCustomer }, 0],
  [20, 20, { region: 'AT', customerSnapshot: { country: 'DE' } }, 20],
])('a pinned VAT rate of %j with the fallback %s and %j is %s', (pinned, fallback, job, rate) => {
  const payload = { mwstRateUsed: pinned } as EstimateRecord['estimatePayload']
  expect(resolveJobVatRate({ id: 'job', estimatePayload: payload, ...job }, fallback)).toBe(rate)
})

test('the net knows exempt customers, the split goes by the stored rate', () => {
  const job: EstimateRecord = {
    id: 'job',
    region: 'AT',
    totalCHF: 120,
    estimatePayload: { mwstRateUsed: 20 },
  }
  expect(getJobNet(job)).toBeCloseTo(100, 10)
  const exempt = { ...job, customerSnapshot: germanBusinessCustomer }
  // At rate 0 the gross is handed back without division or rounding.
  expect(getJobNet(exempt)).toBe(120)
  // Of 3'017.65 francs, the VAT is rounded to five centimes.
  const swiss = { id: 'job', totalCHF: 3262.1, estimatePayload: { mwstRateUsed: 8.1 } }
  // 3262.10 / 1.081 is about 3017.669, which the rounding takes to 3017.65.
  expect(getJobNet(swiss)).toBe(3017.65)
  expect(splitJobGross(exempt)).toEqual({ gross: 120, rate: 20, net: 100 })
  const withoutVat = { ...job, estimatePayload: { mwstRateUsed: 20, mwstPflichtig: false } }
  expect(splitJobGross(withoutVat)).toEqual({ gross: 120, rate: 0, net: 120 })
  // vatRate is read because mwstRateUsed is missing; otherwise the latter wins.
  expect(splitJobGross({ id: 'job', estimatePayload: { vatRate: 7.7 } }).rate).toBe(7.7)
})

// The profile forces EUR in the first row. On the two parking jobs a like profile forces nothing,
// so the region decides, with CHF where none is stored.
test.each<[EstimateRecord['estimatePayload'], Partial<EstimateRecord>, string]>([
  [{ profileId: 'bvat_2025' }, {}, 'EUR'],
  [{ profileId: 'bvat-2025', jobType: 'PARKSCHADEN' }, {}, 'CHF'],
  [{ profileId: 'bvat_2025', documentType: 'parkschadenrapport' }, { region: 'AU' }, 'AUD'],
  [{ profileId: 'vffs-2025' }, { region: 'DE' }, 'EUR'],
])('a job with %j and %j is in %s', (estimatePayload, fields, currency) => {
  const job = { id: 'job', estimatePayload, ...fields }
  expect(getJobCurrency(job)).toBe(currency)
  expect(getJobCurrencyFormat(job).code).toBe(currency)
})

test('the currency of the job itself comes first', () => {
  const currencyOverride = { ...getJobCurrencyFormat({ id: 'x' }), code: 'SEK' }
  const job = { id: 'job', currencyOverride, estimatePayload: { profileId: 'bvat_2025' } }
  expect(getJobCurrency(job)).toBe('SEK')
  // Compares identity: the override object itself is returned, not a copy.
  expect(getJobCurrencyFormat(job)).toBe(currencyOverride)
})

test('the first number that can be used', () => {
  // The text '5' is not converted, and with NaN as the fallback the result is 0.
  expect([positiveOr(5, 1), positiveOr(0, 1), positiveOr('5', Number.NaN)]).toEqual([5, 1, 0])
})
