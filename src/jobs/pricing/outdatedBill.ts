import { numberOrZero } from '../../engine/values'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { computeBilledAmount } from './agreedShare'
import type { SubPricing } from './subAmountOfJob'

/** What the bill asks for a report that was changed after it, and what that gives by now. Nothing where both agree. */
export function findOutdatedAmount(
  job: EstimateRecord,
  { lines = [] }: InvoiceRecord,
  pricing: SubPricing,
) {
  const line = job.changedAfterInvoice && lines.find(({ jobId }) => jobId === job.id)
  if (!line) return undefined
  const billed = numberOrZero(line.amount)
  const { amount } = computeBilledAmount(job, pricing)
  return billed === amount ? undefined : { billed, amount }
}
