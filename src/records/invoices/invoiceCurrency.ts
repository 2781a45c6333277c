import { isEuCountry, normalizeCountry } from '../../engine/regions/countries'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { getJobCurrency } from '../jobs/jobCurrency'
import type { CustomerRecord } from '../types/customer'
import type { EstimateRecord } from '../types/estimate'

type Customer = Pick<CustomerRecord, 'country' | 'billingAddress'> | null | undefined

/** What no job is priced for: there customers in the EU pay in euros, wherever the workshop is. */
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

/**
 * A job is billed in the currency that its report names, since nothing converts it: neither for a
 * customer abroad nor after the business has moved. One invoice can't bill jobs of several currencies.
 */
export function resolveCurrencyForJobs(
  jobs: readonly EstimateRecord[],
  customer: Customer,
  region: string | undefined,
): JobsCurrency {
  const currencies = [...new Set(jobs.map(getJobCurrency))]
  return currencies.length > 1
    ? { mixed: true, currencies }
    : { mixed: false, currency: currencies[0] ?? resolveInvoiceCurrency(customer, region) }
}
