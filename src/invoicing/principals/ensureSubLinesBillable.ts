import type { EstimateRecord } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import { getTermsCurrency } from '../../data/subPayment/termsCurrency'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import {
  acceptsAgreedPercent,
  computeBilledAmount,
  getModelSlot,
  withAgreedPercentage,
} from '../../jobs/pricing/agreedShare'
import { getSubPricing, type SubPricing } from '../../jobs/pricing/subAmountOfJob'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { readJobs } from '../fromJobs/billedJobs'
import { missingShareQuestion } from '../questions'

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

/** The principal learns of the new share with the next report, so that is open again. */
const storeShare = (id: string, percentage: number) =>
  changeStoredJob(id, {
    right: 'always',
    change: (job) => ({
      ...withAgreedPercentage(job, percentage),
      ...(job.completionReportSentAt && job.completionSentFinal && { completionSentFinal: false }),
    }),
    event(before) {
      const { subJobOrigin: origin, reportNumber } = before
      const auftraggeber = origin?.senderCompany ?? ''
      const slot = getModelSlot(before)
      const { auditSubAgreedPercentSet: label } = currentTexts()
      return {
        eventCategory: 'lifecycle',
        eventName: 'sub_job.agreed_percent_set',
        severity: 'audit',
        summary: `${label}: ${percentage} % (${auftraggeber})`,
        metadata: {
          ...{ percentage, slot, auftraggeber, reportNumber },
          previousModel: origin?.assignmentTerms?.[slot] ?? null,
          currency: getTermsCurrency(origin),
        },
      }
    },
  })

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
  for (const { id } of unpaid) await storeShare(id, percentage)
  return true
}
