import type { EstimateRecord } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { computeJobTotals } from '../computeJobTotals'
import { type BillingContext, getStoredPricing } from '../pricing/priceStoredJob'
import { getRatesToPin } from './pinRates'

/** The job as its next save would store it: with all rates by which it keeps its price elsewhere. */
export function materializePricingPins(
  job: EstimateRecord,
  context: BillingContext,
): EstimateRecord {
  const { estimatePayload: payload } = job
  if (!payload) return job
  const pricing = getStoredPricing(job, payload, context)
  const rates = getRatesToPin(payload, computeJobTotals(payload, pricing), pricing)
  return { ...job, estimatePayload: patchFields(payload, rates) }
}
