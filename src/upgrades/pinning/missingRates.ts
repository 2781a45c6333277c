import { computeJobTotals } from '../../jobs/computeJobTotals'
import {
  getPricedPayload,
  getPricingOfJob,
  type SubPricing,
} from '../../jobs/pricing/subAmountOfJob'
import { getRatesToPin, listPinnedRates } from '../../jobs/saving/pinRates'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'

export type MissingRates = {
  /** By which the job is priced now; its next save would write them into it. */
  rates: JobPayload
  total: number
  /** Otherwise it was saved by other rates, which nobody knows any more. */
  keepsTotal: boolean
}

const isSameTotal = (stored: number | undefined, total: number) =>
  stored === undefined || Math.abs(stored - total) < 0.005

/** What a stored job costs by the rates of today, as far as it has none of its own. */
export function priceJob(job: EstimateRecord, context: SubPricing) {
  const payload = getPricedPayload(job)
  return computeJobTotals(payload, getPricingOfJob(job, payload, context)).total
}

/** Nothing for a job that keeps its price by itself, or that nobody can price. */
export function findMissingRates(
  job: EstimateRecord,
  context: SubPricing,
): MissingRates | undefined {
  if (!job.estimatePayload) return undefined
  const payload = getPricedPayload(job)
  const pricing = getPricingOfJob(job, payload, context)
  const totals = computeJobTotals(payload, pricing)
  if (totals.total === undefined) return undefined
  const pinned = patchFields(payload, getRatesToPin(payload, totals, pricing))
  const missing = listPinnedRates(pinned, [payload])
  if (missing.length === 0) return undefined
  const rates = pickFields(pinned, missing)
  // By the rates themselves: what the job costs from now on.
  const { total = totals.total } = computeJobTotals({ ...payload, ...rates }, pricing)
  return { rates, total, keepsTotal: isSameTotal(job.totalCHF, total) }
}
