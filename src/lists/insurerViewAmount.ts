import { getDefaultVatRate } from '../engine/regions/regions'
import { getEstimateGrossWithoutDiscount } from '../engine/storedTotals'
import { computeJobTotals } from '../jobs/computeJobTotals'
import { getPricedPayload, getPricingOfJob, type SubPricing } from '../jobs/pricing/subAmountOfJob'
import { getJobDiscount } from '../records/jobs/jobDiscount'
import type { EstimateRecord } from '../records/types/estimate'

/** What the job costs before the customer's own discount, of which his insurer knows nothing. */
export function insurerViewAmount(job: EstimateRecord, context: SubPricing): number {
  const { totalCHF: total = 0 } = job
  const discount = getJobDiscount(job)
  if (!total || discount <= 0 || discount >= 100) return total
  try {
    const amount = priceAsReported(job, context) || grossUp(job, context)
    return Number.isFinite(amount) && amount > 0 ? amount : total
  } catch {
    // One broken job must not take the list with it.
    return total
  }
}

function priceAsReported(job: EstimateRecord, context: SubPricing) {
  const payload = { ...getPricedPayload(job), discountUsed: 0, parkDiscountPercent: 0 }
  return computeJobTotals(payload, getPricingOfJob(job, payload, context)).total
}

/** For tariffs that this release doesn't know: by the stored total, which can be a few cents off. */
function grossUp(job: EstimateRecord, { userSettings: settings }: SubPricing) {
  const vatRate = settings.vatRate ?? getDefaultVatRate(settings.region)
  // Work for a principal is billed under his taxes.
  const seller = job.subJobOrigin?.senderTax ?? settings
  return getEstimateGrossWithoutDiscount(job, vatRate, undefined, {
    sellerRegion: seller.region || settings.region,
    sellerIsMwstPflichtig: seller.mwstPflichtig !== false,
  })
}
