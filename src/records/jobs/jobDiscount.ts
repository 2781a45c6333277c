import { readNumber } from '../../engine/values'
import type { EstimateRecord } from '../types/estimate'
import { isParkingJob } from './jobKind'

/** In percent. The customer has it alone: his insurer knows nothing of it. */
export function getJobDiscount(job: EstimateRecord) {
  const { parkDiscountPercent, discountUsed } = job.estimatePayload ?? {}
  return readNumber(isParkingJob(job) ? parkDiscountPercent : discountUsed) ?? 0
}

/** Then its report has two variants. */
export const hasDiscount = (job: EstimateRecord) => getJobDiscount(job) > 0
