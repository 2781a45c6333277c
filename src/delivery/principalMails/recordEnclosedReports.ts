import { currentTexts } from '../../data/state/currentTexts'
import { isReportOpen } from '../../data/subWork/subJobs'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { patchFields } from '../../utils/patchFields'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import { asReported } from './asReported'
import { keepChangeNote } from './changeNoteQuestion'

export type EnclosedReport = { jobId: string; changeNote: string }

const markEnclosed = (mail: DeliveredMail, { jobId, changeNote }: EnclosedReport) =>
  changeStoredJob(jobId, {
    right: 'always',
    change: (job) =>
      isReportOpen(job)
        ? patchFields(job, {
            completionReportSentAt: mail.sentAt,
            completionReportSentTo: mail.to.trim(),
            completionSentFinal: true,
            completionChangeNote: changeNote || undefined,
            ...asReported(job),
          })
        : job,
    event(before) {
      if (!isReportOpen(before)) return undefined
      const auftraggeber = before.subJobOrigin?.senderCompany ?? ''
      return {
        eventCategory: 'lifecycle',
        eventName: 'document.completion_sent',
        severity: 'info',
        summary: `${currentTexts().auditDeviationSent} ${auftraggeber}`,
        metadata: { auftraggeber, viaBatchInvoiceId: before.invoiceId },
      }
    },
  })

/** Notes that principals have the reports that went along with a bill. */
export const recordEnclosedReports = (reports: readonly EnclosedReport[], mail: DeliveredMail) =>
  recordEach(reports, async (report) => {
    await markEnclosed(mail, report)
    keepChangeNote(report.jobId, undefined)
  })
