import { hasDiscount } from '../../data/jobs/jobDiscount'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import type { MailedDocuments } from '../mailedDocuments'
import { proposeMail } from '../proposeMail'
import { attachReport } from './attachReport'
import { findJobRecipients, resolveJobCustomer } from './jobRecipients'
import { offerPhotos } from './offerPhotos'
import { offerReport } from './offerReport'
import { offerStored } from './offerStored'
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
  // The insurer's report knows nothing of the discount, so there may be another one for the customer.
  const otherReports = hasDiscount(job) ? [offerReport(job, customer.cust, !withDiscount)] : []
  // A copy is for somebody who has had the rest.
  const others = asCopy ? [] : [...otherReports, ...offerPhotos(page)]
  const documents: MailedDocuments = { kind: 'jobs', ids: [id], isCopy: asCopy }
  const offer = await offerStored([job], documents)
  await proposeMail({
    ...recipients,
    ...texts,
    warning: offer.warning,
    subject: asCopy ? `${t.kopieEmailSubjectPrefix} ${subject}` : subject,
    attachments: [
      attachReport(page, { withDiscount, isCopy: asCopy }),
      ...others,
      ...offer.attachments,
    ],
    ...(asCopy && { badge: t.pdfKopieWatermark }),
    documents,
  })
}
