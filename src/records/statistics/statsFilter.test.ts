/*
 * Pins down the edges of the statistics filters: where periods begin and end, which invoices count
 * and which kind of damage a job belongs to. Each table row is a case of its own, mostly one
 * filter that differs from the one that lets everything pass.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord, JobPayload } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import { isWithinRange, resolveDateRange } from './dateRange'
import {
  filterEstimatesForStats,
  filterInvoicesForStats,
  getEstimateDamageType,
  type StatsFilter,
} from './statsFilter'

const ALL: StatsFilter = { dateRange: 'all', currency: 'all', region: 'all', damageType: 'all' }

const invoice = (fields: Partial<InvoiceRecord>): InvoiceRecord => ({
  id: 'r',
  invoiceNumber: 'RE-1',
  currency: 'CHF',
  ...fields,
})

// The clock stands on a leap day. Twelve months before 29 February 2024 there is no such day, so
// the date rolls over to 1 March 2023. The rolling periods keep the time of day, while the year
// begins at midnight.
test.each([
  ['last12m', new Date(2023, 2, 1, 14, 30)],
  ['last30d', new Date(2024, 0, 30, 14, 30)],
  ['ytd', new Date(2024, 0, 1)],
] as const)('%s begins at its day and ends with today', (dateRange, from) => {
  const range = resolveDateRange({ dateRange }, new Date(2024, 1, 29, 14, 30))
  expect(range).toEqual({ from, to: new Date(2024, 1, 29, 23, 59, 59, 999) })
})

test('the last day of a custom period counts to its end, and an empty day leaves that side open', () => {
  const period = { dateRange: 'custom', customFrom: '', customTo: '2026-03-14' } as const
  const { from, to } = resolveDateRange(period)
  expect(isWithinRange(new Date(2026, 2, 14, 23, 59), from, to)).toBe(true)
  expect(isWithinRange(new Date(2026, 2, 15), from, to)).toBe(false)
  expect(isWithinRange(null, null, null)).toBe(false)
})

// Without a date an invoice passes only where no period is set, and without a region it counts as
// Swiss. The row with today's date uses the real clock, as the filter does. In the last row the
// currency is missing and follows from the German region.
test.each<[StatsFilter, Partial<InvoiceRecord>, boolean]>([
  [ALL, {}, true],
  [{ ...ALL, dateRange: 'ytd' }, {}, false],
  [{ ...ALL, dateRange: 'ytd' }, { createdAt: new Date().toISOString() }, true],
  [ALL, { invoiceNumber: '' }, false],
  [ALL, { invoiceStatus: 'Storniert' }, false],
  [ALL, { invoiceType: 'credit_note' }, true],
  [{ ...ALL, region: 'CH' }, {}, true],
  [{ ...ALL, region: 'DE' }, {}, false],
  [{ ...ALL, currency: 'EUR' }, { currency: undefined, region: 'DE' }, true],
])('filter %j takes invoice %j: %s', (filter, fields, isTaken) => {
  expect(filterInvoicesForStats([invoice(fields)], filter)).toHaveLength(isTaken ? 1 : 0)
})

// The pricing profile wins over the profile id, and a parking job over any tariff. Unknown and
// missing tariffs fall to hail.
test.each<[JobPayload, string]>([
  [{ pricingProfile: 'bvat_2025', profileId: 'vffs-2025' }, 'bvat'],
  [{ profileId: 'austrian_2025' }, 'austrian'],
  [{ jobType: 'PARKSCHADEN', profileId: 'bvat_2025' }, 'park'],
  [{ profileId: 'zurich-2024' }, 'hagel'],
  [{}, 'hagel'],
])('a job with %j counts as %s', (estimatePayload, damageType) => {
  const job: EstimateRecord = { id: 'j', estimatePayload }
  expect(getEstimateDamageType(job)).toBe(damageType)
  // Each job must pass exactly one of the four filters, so that no job is counted twice or lost.
  const others = (['park', 'bvat', 'austrian', 'hagel'] as const).filter(
    (type) => filterEstimatesForStats([job], { ...ALL, damageType: type }).length > 0,
  )
  expect(others).toEqual([damageType])
})
