/*
 * Decides which invoices and jobs a statistic counts, by period, currency, region and kind of
 * damage. Both list filters build one period check and then ask the small matchers about each
 * record, where "all" lets everything through. Invoices also need a number and must not be
 * cancelled; the status of a job isn't looked at here, so callers choose that themselves.
 */
import { parseLocalDate } from '../../utils/days'
import { getInvoiceCurrency, isInvoiceCancelled } from '../invoices/invoiceFacts'
import { getJobCurrency } from '../jobs/jobCurrency'
import { isParkingJob } from '../jobs/jobKind'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import { isWithinRange, type Period, resolveDateRange } from './dateRange'

export type StatsDamageType = 'park' | 'bvat' | 'austrian' | 'hagel'

/** Which records the statistics count. */
export type StatsFilter = Period & {
  currency: string
  region: string
  damageType: 'all' | StatsDamageType
}

/**
 * The order decides: parking comes before any tariff, and "bvat" before "austrian". Hail is what
 * remains, also for jobs without a payload.
 */
export function getEstimateDamageType(job: EstimateRecord): StatsDamageType {
  if (isParkingJob(job)) return 'park'
  const { pricingProfile, profile, profileId } = job.estimatePayload ?? {}
  // An empty profile counts as missing, so the next one is asked.
  const tariff = pricingProfile || profile || profileId || ''
  if (tariff.includes('bvat')) return 'bvat'
  return tariff.includes('austrian') ? 'austrian' : 'hagel'
}

export const matchesCurrencyFilter = (currency: string, filter: Pick<StatsFilter, 'currency'>) =>
  filter.currency === 'all' || filter.currency === currency

/**
 * Records without a region count as Swiss, so they pass "CH" but not "DE".
 */
export const matchesRegionFilter = (
  region: string | undefined,
  filter: Pick<StatsFilter, 'region'>,
) => filter.region === 'all' || filter.region === (region || 'CH')

/** Records without a readable date pass only where no period is asked for. */
export function createPeriodCheck(filter: StatsFilter) {
  // Resolved once for each check, so that all records are measured against the same moment, even
  // if the work runs past midnight.
  const { from, to } = resolveDateRange(filter)
  // A custom period with both days left empty is not the same as "all": it has no bounds, but
  // still refuses records without a date.
  return (day: string | Date | undefined) =>
    filter.dateRange === 'all' || isWithinRange(parseLocalDate(day), from, to)
}

/** Whenever it was written, and cancelled or not: money has its own day. */
export const isIssuedFor = (invoice: InvoiceRecord, filter: StatsFilter) =>
  Boolean(invoice.invoiceNumber) &&
  matchesCurrencyFilter(getInvoiceCurrency(invoice), filter) &&
  matchesRegionFilter(invoice.region, filter)

/** Credit notes stay in, drafts don't. */
export function filterInvoicesForStats(invoices: readonly InvoiceRecord[], filter: StatsFilter) {
  const isInPeriod = createPeriodCheck(filter)
  return invoices.filter(
    (invoice) =>
      isIssuedFor(invoice, filter) && !isInvoiceCancelled(invoice) && isInPeriod(invoice.createdAt),
  )
}

/** In the period in which they were entered, unless another day counts. */
export function filterEstimatesForStats(
  jobs: readonly EstimateRecord[],
  filter: StatsFilter,
  getDay: (job: EstimateRecord) => string | Date | undefined = ({ createdAt }) => createdAt,
) {
  const isInPeriod = createPeriodCheck(filter)
  // The damage type is worked out last, and only where the filter asks for one.
  return jobs.filter(
    (job) =>
      isInPeriod(getDay(job)) &&
      matchesCurrencyFilter(getJobCurrency(job), filter) &&
      matchesRegionFilter(job.region, filter) &&
      (filter.damageType === 'all' || filter.damageType === getEstimateDamageType(job)),
  )
}
