/*
 * Goes through the reports enclosed with a bill and marks each job as told, with its own note.
 */
import { isReportOpen } from '../../records/subWork/subJobs'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import { markPrincipalTold } from './markPrincipalTold'

export type EnclosedReport = { jobId: string; changeNote: string }

/** Notes that principals have the reports that went along with a bill. */
export const recordEnclosedReports = (reports: readonly EnclosedReport[], mail: DeliveredMail) =>
  recordEach(reports, async ({ jobId, changeNote }) => {
    // Read anew, since the job may have changed after the mail was written; one that is no longer
    // open keeps what was noted before.
    const job = await estimateRepo.get(jobId)
    if (!isReportOpen(job)) return
    await markPrincipalTold(jobId, mail, {
      changeNote,
      isModified: changeNote !== '',
      withInvoice: true,
      viaBatchInvoiceId: job?.invoiceId,
    })
  })
