/*
 * Offers a receipt in a job's menu, and loads the code that issues it only when the entry is run.
 */
import { Banknote } from 'lucide-react'
import { isOwnWorkReport } from '../engine/documentTypes'
import type { JobAction } from '../jobs/jobActions'
import { isReceipted } from '../lists/receiptList'
import { isAuftraggeberBilledJob } from '../records/subWork/subJobs'

/** The customer pays when he collects his car. */
export const createReceipt: JobAction = {
  describe(job, t) {
    const isFinished =
      job.status === 'Erledigt' && isOwnWorkReport(job.estimatePayload?.documentType)
    // One of these marks is enough: a job with an invoice, a receipt or a bill to the principal
    // gets no second paper.
    const isBilled = job.invoiceId || isReceipted(job) || isAuftraggeberBilledJob(job)
    if (!isFinished || isBilled || job.isArchived) return undefined
    return { icon: Banknote, label: t.quittungSubmenuLabel }
  },
  run: async (id) => (await import('./issueReceipt')).openReceipt(id),
}
