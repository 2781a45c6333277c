import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { getMainVariant } from '../jobVariant'
import type { MailedDocuments } from '../mailedDocuments'
import { tellOfWork } from '../principalMails/tellOfWork'
import { proposeMail } from '../proposeMail'
import { attachReport } from './attachReport'
import { askForCustomer, findJobRecipients, resolveJobCustomer } from './jobRecipients'
import { offerPhotos } from './offerPhotos'
import { offerReport } from './offerReport'
import { offerStored } from './offerStored'
import { warnOfIssuer } from './warnOfIssuer'
import { writeJobMail } from './writeJobMail'

type Options = {
  asCopy?: boolean
  /** The customer's report or the insurer's; else the one that stands for the job. */
  withDiscount?: boolean | undefined
  /** What the mail is sent for, among the papers that it offers. */
  ticked?: string
}

/** Proposes the mail with the report of a job. Throws what to tell the user where there is none. */
export async function emailJobPDF(id: string, { asCopy = false, ...options }: Options = {}) {
  if (!(await saveEntriesOf(id))) return
  const job = await estimateRepo.get(id)
  if (!job) return
  if (job.subJobOrigin && isAuftraggeberBilledJob(job) && !asCopy) {
    await tellOfWork(id)
    return
  }
  const { withDiscount = getMainVariant(job) === 'mit' } = options
  const t = currentTexts()
  const customer = resolveJobCustomer(job)
  const recipients = findJobRecipients(job, customer)
  if (!recipients) return askForCustomer(job)
  const page = await loadJobPage(id, withDiscount, { isCopy: asCopy })
  if (!page) return
  const { subject, ...texts } = writeJobMail(job, customer)
  // With a discount, customer and insurer have a report each.
  const otherReports = hasDiscount(job) ? [offerReport(job, customer.cust, !withDiscount)] : []
  // A copy is for somebody who has had the rest.
  const others = asCopy ? [] : [...otherReports, ...offerPhotos(page)]
  const documents: MailedDocuments = { kind: 'jobs', ids: [id], isCopy: asCopy }
  const offer = await offerStored([job], documents)
  await proposeMail({
    ...recipients,
    ...texts,
    warning: warnOfIssuer(offer.warning),
    subject: asCopy ? `${t.kopieEmailSubjectPrefix} ${subject}` : subject,
    attachments: [
      attachReport(page, { withDiscount, isCopy: asCopy }),
      ...others,
      ...offer.attachments.map((paper) =>
        paper.id === options.ticked ? { ...paper, isTicked: true } : paper,
      ),
    ],
    ...(asCopy && { badge: t.pdfKopieWatermark }),
    documents,
  })
}
