import { estimateRepo } from '../../storage/repository/estimateRepo'
import { recordSentInvoices } from '../invoiceMails/recordSentInvoice'
import { recordSentJobs } from '../jobMails/recordSentJobs'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** What the insurer got, with his bill or without. */
async function recordPapers(jobId: string, mail: DeliveredMail) {
  const owners = mail.attachments.flatMap(({ ownerId }) => ownerId ?? [])
  const invoiceIds = [...new Set(owners)].filter((id) => id !== jobId)
  // Each invoice tells its job of the mail.
  if (invoiceIds.length > 0) await recordSentInvoices(invoiceIds, mail)
  else await recordSentJobs([jobId], mail)
}

async function noteInCase(jobId: string, { attachments, sentAt }: DeliveredMail) {
  await estimateRepo.changeInsuranceCase(jobId, (stored) => ({
    ...stored,
    steps: { ...stored.steps, insuranceCaseConfirmed: true, sentToInsurance: true },
    sentToInsuranceAt: sentAt,
    insuranceSentAttachments: attachments.map(
      ({ historyLabel, file }) => historyLabel ?? file.name,
    ),
  }))
}

/** By the ids of the jobs whose claims went to the insurer. */
export const recordSentClaims = (ids: readonly string[], mail: DeliveredMail) =>
  recordEach([recordPapers, noteInCase], (record) =>
    recordEach(ids, (jobId) => record(jobId, mail)),
  )
