import { isEuCountry, normalizeCountry } from '../../engine/regions/countries'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { getJobCurrencyOverride } from '../jobs/jobCurrency'
import type { CustomerRecord } from '../records/customer'
import type { EstimateRecord } from '../records/estimate'

type Customer = Pick<CustomerRecord, 'country' | 'billingAddress'> | null | undefined

/** Customers in the EU pay in euros, wherever the workshop is. */
export function resolveInvoiceCurrency(
  customer: Customer,
  region: string | undefined,
  explicitCode?: string,
): string {
  if (explicitCode) return explicitCode
  const country = normalizeCountry(customer?.country || customer?.billingAddress?.country)
  return isEuCountry(country) ? 'EUR' : getDefaultCurrencyCode(region)
}

export type JobsCurrency =
  { mixed: false; currency: string } | { mixed: true; currencies: string[] }

/** One invoice can't bill jobs of several currencies. A job keeps its own after the business has moved. */
export function resolveCurrencyForJobs(
  jobs: readonly EstimateRecord[],
  customer: Customer,
  region: string | undefined,
): JobsCurrency {
  const currencyOf = (job: EstimateRecord) =>
    getJobCurrencyOverride(job) ?? resolveInvoiceCurrency(customer, job.region || region)
  const currencies = [...new Set(jobs.map(currencyOf))]
  return currencies.length > 1
    ? { mixed: true, currencies }
    : { mixed: false, currency: currencies[0] ?? resolveInvoiceCurrency(customer, region) }
}
