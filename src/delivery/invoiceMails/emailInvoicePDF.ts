import { hasDiscount } from '../../data/jobs/jobDiscount'
import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import {
  generateInvoicePdfFile,
  type InvoicePdfFile,
} from '../../documents/invoicePdf/generateInvoicePdfFile'
import { offerDocuments } from '../jobMails/offeredAttachments'
import { offerReport } from '../jobMails/offerReport'
import type { MailAttachment } from '../mailAttachment'
import { proposeMail } from '../proposeMail'
import { findInvoiceRecipients, resolveInvoiceCustomer } from './invoiceRecipients'
import { nameSentInvoice } from './nameSentInvoice'
import { recordSentInvoice } from './recordSentInvoice'
import { writeInvoiceMail } from './writeInvoiceMail'

/** Proposes the mail with an invoice, a reminder of it or a credit note. */
export async function emailInvoicePDF(id: string, { asCopy = false } = {}) {
  const pdf = await generateInvoicePdfFile(id, { isCopy: asCopy })
  if (!pdf) return
  const { invoice } = pdf
  const t = currentTexts()
  const jobs = await readJobs(invoice)
  const customer = resolveInvoiceCustomer(invoice)
  const recipients = findInvoiceRecipients(invoice, jobs[0], customer)
  const { subject, ...texts } = await writeInvoiceMail(invoice, customer)
  const offered = await Promise.all(jobs.map((job) => offerOfJob(job, customer.cust)))
  await proposeMail({
    ...recipients,
    ...texts,
    subject: asCopy ? `${t.kopieEmailSubjectPrefix} ${subject}` : subject,
    attachments: [attachInvoice(pdf), ...offered.flat()],
    ...(asCopy && { badge: t.pdfKopieWatermark }),
    onAfterSent: (mail) => recordSentInvoice(id, mail, { isCopy: asCopy }),
  })
}

async function readJobs({ jobIds = [] }: InvoiceRecord) {
  const jobs = await Promise.all(jobIds.map((jobId) => estimateRepo.get(jobId)))
  return jobs.filter((job) => job !== undefined)
}

function attachInvoice({
  invoice,
  file,
  filename,
  qrSlipAppended,
}: InvoicePdfFile): MailAttachment {
  const name = `${nameSentInvoice(invoice)} ${invoice.invoiceNumber}`
  return {
    id: `invoice_${invoice.id}`,
    filename,
    getFile: async () => file,
    sizeBytes: file.size,
    label: qrSlipAppended ? `${name} · ${currentTexts().qrAttachedToPdf}` : name,
    historyLabel: name,
    ownerId: invoice.id,
    isTicked: true,
    // Without it, an invoice that nobody has got would count as delivered.
    isLocked: true,
  }
}

const offerOfJob = async (job: EstimateRecord, customer: CustomerSnapshot | null) => [
  offerReport(job, customer, false),
  ...(hasDiscount(job) ? [offerReport(job, customer, true)] : []),
  ...(await offerDocuments({ job })),
]
