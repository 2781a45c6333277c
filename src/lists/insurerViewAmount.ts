import { getDefaultVatRate } from '../engine/regions/regions'
import { getEstimateGrossWithoutDiscount } from '../engine/storedTotals'
import { getJobDiscount } from '../records/jobs/jobDiscount'
import type { EstimateRecord } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'

/** What the job costs before the customer's own discount, of which his insurer knows nothing. */
export function insurerViewAmount(job: EstimateRecord, settings: AppSettings): number {
  const { totalCHF: total = 0 } = job
  const discount = getJobDiscount(job)
  if (!total || discount <= 0 || discount >= 100) return total
  const amount = priceWithoutDiscount(job, settings)
  return Number.isFinite(amount) && amount > 0 ? amount : total
}

function priceWithoutDiscount(job: EstimateRecord, settings: AppSettings) {
  const vatRate = settings.vatRate ?? getDefaultVatRate(settings.region)
  // Work for a principal is billed under his taxes.
  const seller = job.subJobOrigin?.senderTax ?? settings
  const context = {
    sellerRegion: seller.region || settings.region,
    sellerIsMwstPflichtig: seller.mwstPflichtig !== false,
  }
  try {
    return getEstimateGrossWithoutDiscount(job, vatRate, undefined, context)
  } catch {
    // One broken job must not take the list with it.
    return Number.NaN
  }
}
