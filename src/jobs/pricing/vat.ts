import { isEurEngineProfile } from '../../engine/regions/regionDefaults'
import { isRecordVatLiable } from '../../engine/taxTreatment'
import type { Maybe } from '../../engine/types'
import { readNumber } from '../../engine/values'
import { getJobDay } from '../../records/jobs/jobDates'
import { isJobVatExempt } from '../../records/jobs/jobMoney'
import type { CustomerRecord } from '../../records/types/customer'
import type { CustomerSnapshot, EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { patchFields } from '../../utils/patchFields'
import type { PricingContext } from './pricingContext'

export const isVatDue = ({ settings, customer }: PricingContext) =>
  isRecordVatLiable(null, {
    sellerRegion: settings.region,
    sellerIsMwstPflichtig: settings.mwstPflichtig !== false,
    customer,
  })

/**
 * Takes back the VAT rate that was pinned for another kind of sale than the job is now. Only a sale
 * without VAT pins 0, because of its customer or because the business was not liable.
 */
export function settleVatRate(job: JobPayload, context: PricingContext): JobPayload {
  const { jobType, profileId, mwstRateUsed } = job
  if (isVatDue(context)) {
    return mwstRateUsed === 0 ? patchFields(job, { mwstRateUsed: undefined }) : job
  }
  // The Swiss engine leaves the VAT out by itself, and finds the rate again when it is due.
  const isPinned = jobType === 'PARKSCHADEN' || isEurEngineProfile(profileId)
  return isPinned && mwstRateUsed ? { ...job, mwstRateUsed: 0 } : job
}

/** On what VAT depends: who he is for the tax office. */
export const pickTaxFacts = (customer: Maybe<CustomerSnapshot>) => ({
  country: customer?.country,
  kundeUstIdNr: customer?.kundeUstIdNr,
})

type Sale = {
  settings: AppSettings
  customer: Maybe<CustomerSnapshot>
  rateCustomer: Maybe<CustomerRecord>
}

/** Without VAT, a job tells nothing of the business, so the day tells it. */
function wasBusinessLiable(
  job: EstimateRecord,
  { mwstPflichtig, vatLiableSince = '' }: AppSettings,
) {
  // Whoever has given it up had charged it before.
  if (mwstPflichtig === false) return vatLiableSince !== ''
  return (getJobDay(job) ?? '') >= vatLiableSince.slice(0, 10)
}

/**
 * A billed job stays taxed as it was billed: neither a VAT id that the customer gets later nor a new
 * status of the business changes what he was asked for.
 */
export function keepBilledTaxes<Context extends Sale>(
  context: Context,
  job: Maybe<EstimateRecord>,
): Context {
  const rate = readNumber(job?.estimatePayload?.mwstRateUsed)
  const isBilled = job?.invoiceId || job?.quittungId || job?.externBilledAt
  if (!isBilled || rate === undefined) return context
  const facts = pickTaxFacts(job.customerSnapshot)
  const { settings, customer, rateCustomer } = context
  const mwstPflichtig = rate > 0 || (isJobVatExempt(job) && wasBusinessLiable(job, settings))
  return {
    ...context,
    settings: { ...settings, mwstPflichtig },
    customer: customer && patchFields(customer, facts),
    rateCustomer: rateCustomer && patchFields(rateCustomer, facts),
  }
}
