import { getRateCustomer } from '../../engine/rates'
import type { TextTable } from '../../locales/types'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { computeJobTotals } from '../computeJobTotals'
import { getStoredTerms } from '../jobCustomer'
import { keepTermsOfJob } from '../jobSettings'
import type { PricingContext } from './pricingContext'
import { keepBilledTaxes } from './vat'

export type BillingContext = {
  customers: readonly CustomerRecord[]
  userSettings: AppSettings
  t: TextTable
}

/** On what the price of a job depends that the business bills itself. */
export function getStoredPricing(
  job: EstimateRecord,
  payload: JobPayload,
  { customers, userSettings, t }: BillingContext,
): PricingContext {
  const settings = keepTermsOfJob(userSettings, job)
  const unlisted = getStoredTerms(job, settings.region)
  const rateCustomer = getRateCustomer(job, payload, customers, unlisted)
  const context: PricingContext = {
    settings,
    ownSettings: settings,
    texts: t,
    customer: rateCustomer ?? job.customerSnapshot ?? undefined,
    rateCustomer,
    unlistedCustomer: undefined,
    isStored: true,
  }
  return keepBilledTaxes(context, job)
}

/** A job as the business bills it itself, whether it is open in the editor or not. */
export const priceStoredJob = (job: EstimateRecord, payload: JobPayload, context: BillingContext) =>
  computeJobTotals(payload, getStoredPricing(job, payload, context))
