import {
  acceptsAgreedPercent,
  computeBilledAmount,
  withAgreedPercentage,
} from '../../jobs/pricing/agreedShare'
import { getSubPricing, type SubPricing } from '../../jobs/pricing/subAmountOfJob'
import type { TextTable } from '../../locales/types'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { readJobs } from '../fromJobs/billedJobs'
import { missingShareQuestion } from '../questions'
import { storeAgreedShare } from './storeAgreedTerms'

const nameJob = ({ reportNumber, estimatePayload }: EstimateRecord) =>
  (reportNumber || estimatePayload?.reportNumber || '').trim() || '—'

const findUnpaid = (jobs: readonly EstimateRecord[], context: SubPricing) =>
  jobs.filter((job) => computeBilledAmount(job, context).amount <= 0)

const subInvoiceZeroLineMessage = (t: TextTable, jobs: readonly EstimateRecord[]) =>
  fillPlaceholders(t.subInvoiceZeroLineBlocked, {
    list: jobs.map(nameJob).join(', '),
    awRateLabel: t.subPayModelAwRate,
  })

/** A bill with a line of nothing is no bill. */
export function refuseUnpaid(jobs: readonly EstimateRecord[], context: SubPricing) {
  const unpaid = findUnpaid(jobs, context)
  if (unpaid.length > 0) throw new Error(subInvoiceZeroLineMessage(currentTexts(), unpaid))
}

/**
 * Where the terms of a principal give nothing for a job, asks for the share that was agreed with him and
 * stores it. False when the user gave up. Throws where only the principal can mend his terms.
 */
export async function ensureSubLinesBillable(jobIds: readonly string[]): Promise<boolean> {
  const context = getSubPricing()
  const unpaid = findUnpaid(await readJobs(jobIds), context)
  const [first] = unpaid
  if (!first) return true
  if (!unpaid.every(acceptsAgreedPercent)) refuseUnpaid(unpaid, context)

  const percentage = await missingShareQuestion.ask({
    numbers: unpaid.map(nameJob),
    currency: getTermsCurrency(first.subJobOrigin),
    principal: first.subJobOrigin?.senderCompany ?? '',
    preview: (share) =>
      unpaid.map((job) => computeBilledAmount(withAgreedPercentage(job, share), context).amount),
  })
  if (percentage === undefined) return false
  for (const { id } of unpaid) await storeAgreedShare(id, percentage)
  return true
}
