import type { JobPayload } from '../../data/records/estimate'
import { isEurEngineProfile } from '../../engine/regions/regionDefaults'
import { isRecordVatLiable } from '../../engine/taxTreatment'
import type { CustomerInput, Maybe } from '../../engine/types'
import { patchFields } from '../../utils/patchFields'
import type { PricingContext } from './pricingContext'

const isTaxedSale = ({ settings }: PricingContext, customer: Maybe<CustomerInput>) =>
  isRecordVatLiable(null, {
    sellerRegion: settings.region,
    sellerIsMwstPflichtig: settings.mwstPflichtig !== false,
    customer,
  })

export const isVatDue = (context: PricingContext) => isTaxedSale(context, context.customer)

/** Takes back the VAT rate that was pinned for another kind of sale than the job is now. */
export function settleVatRate(job: JobPayload, context: PricingContext): JobPayload {
  const { jobType, profileId, mwstRateUsed } = job
  if (isVatDue(context)) {
    const wasUntaxed = mwstRateUsed === 0 && !isTaxedSale(context, context.storedCustomer)
    return wasUntaxed ? patchFields(job, { mwstRateUsed: undefined }) : job
  }
  // The Swiss engine leaves the VAT out by itself, and finds the rate again when it is due.
  const isPinned = jobType === 'PARKSCHADEN' || isEurEngineProfile(profileId)
  return isPinned && mwstRateUsed ? { ...job, mwstRateUsed: 0 } : job
}
