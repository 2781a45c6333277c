import { currentTexts } from '../../data/state/currentTexts'
import { isReportOpen } from '../../data/subWork/subJobs'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

const markEnclosed = (id: string, mail: DeliveredMail, viaBatchInvoiceId: string | undefined) =>
  changeStoredJob(id, {
    right: 'always',
    change: (job) =>
      isReportOpen(job)
        ? {
            ...job,
            completionReportSentAt: mail.sentAt,
            completionReportSentTo: mail.to.trim(),
            completionSentFinal: true,
          }
        : job,
    event(before) {
      if (!isReportOpen(before)) return undefined
      const auftraggeber = before.subJobOrigin?.senderCompany ?? ''
      return {
        eventCategory: 'lifecycle',
        eventName: 'document.completion_sent',
        severity: 'info',
        summary: `${currentTexts().auditDeviationSent} ${auftraggeber}`,
        metadata: { auftraggeber, viaBatchInvoiceId },
      }
    },
  })

/** Notes that principals have the reports that went along with a bill. */
export const recordEnclosedReports = (
  jobIds: readonly string[],
  mail: DeliveredMail,
  invoiceId: string | undefined,
) => recordEach(jobIds, (id) => markEnclosed(id, mail, invoiceId))
