import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { proposeMail } from '../proposeMail'
import { attachReport } from './attachReport'
import { findJobRecipients, resolveJobCustomer } from './jobRecipients'
import { listOfferedAttachments } from './offeredAttachments'
import { writeJobMail } from './writeJobMail'

type Options = {
  asCopy?: boolean
  /** The customer's report in place of the insurer's. */
  withDiscount?: boolean
}

/** Proposes the mail with the report of a job. Throws what to tell the user where there is none. */
export async function emailJobPDF(
  id: string,
  { asCopy = false, withDiscount = false }: Options = {},
) {
  const job = await estimateRepo.get(id)
  if (!job) return
  const t = currentTexts()
  const customer = resolveJobCustomer(job)
  const recipients = findJobRecipients(job, customer)
  const page = await loadJobPage(id, withDiscount, { isCopy: asCopy })
  if (!page) return
  const { subject, ...texts } = writeJobMail(job, customer)
  const mailed = { job, customer: customer.cust, page, withDiscount, asCopy }
  const offered = await listOfferedAttachments(mailed)
  await proposeMail({
    ...recipients,
    ...texts,
    subject: asCopy ? `${t.kopieEmailSubjectPrefix} ${subject}` : subject,
    attachments: [attachReport(page, { withDiscount, isCopy: asCopy }), ...offered.attachments],
    ...(asCopy && { badge: t.pdfKopieWatermark }),
    ...(!offered.isComplete && { warning: t.mailOffersMissing }),
    documents: { kind: 'jobs', ids: [id], isCopy: asCopy },
  })
}
