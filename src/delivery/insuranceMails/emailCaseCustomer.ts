/*
 * Proposes a mail to the customer of an insurance case. If his own bill is ticked and exists,
 * emailInvoicePDF takes over and the copies go along beside that bill. Otherwise the mail is put
 * together here from the copies, the photos and the stored papers. The copies carry case stamps
 * that name the date to fill once they are delivered.
 */
import { getInvoicePdfName } from '../../documents/invoicePdf/invoiceFileName'
import { getJobPdfName } from '../../documents/jobPdf/jobFileNames'
import { splitPhotosForEmbed } from '../../engine/photoBudget'
import { readCaseBilling } from '../../jobs/insurance/readCaseBilling'
import type { CaseBilling } from '../../records/insurance/caseBilling'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { emailInvoicePDF } from '../invoiceMails/emailInvoicePDF'
import { printInvoice } from '../invoiceMails/invoiceAttachments'
import { printReport } from '../jobMails/attachReport'
import { findJobRecipients, resolveJobCustomer } from '../jobMails/jobRecipients'
import { offerPhotos } from '../jobMails/offerPhotos'
import { offerStored } from '../jobMails/offerStored'
import type { MailAttachment } from '../mailAttachment'
import type { MailedDocuments } from '../mailedDocuments'
import { proposeMail } from '../proposeMail'
import { writeCopiesMail } from './writeClaimMail'

/** What goes to the customer, as it was ticked. The rest can be added to the mail. */
export type CustomerPapers = { report: boolean; insurerInvoice: boolean; ownInvoice: boolean }

/**
 * The job owns the copy unless emailCaseCustomer puts it beside the bill and overwrites the owner.
 * The stamp is kept in both cases, so the case can still note the date.
 */
const copyReport = (job: EstimateRecord, isTicked: boolean): MailAttachment => {
  const { insuranceKundeKopieRapport: label } = currentTexts()
  // Without a report number the trim leaves just the label in the history, with no blank after it.
  return {
    ...{ id: `copy_${job.id}`, label, isTicked },
    filename: getJobPdfName(job, true, true),
    getFile: printReport(job.id, { withDiscount: true, isCopy: true }),
    sizeBytes: 0,
    historyLabel: `${label} ${job.reportNumber ?? ''}`.trim(),
    ownerId: job.id,
    caseStamp: { jobId: job.id, field: 'kopieRapportSentAt' },
  }
}

/**
 * The owner is the job although the paper is an invoice: a copy for the customer must not pass for
 * delivery of the insurer's bill.
 */
const copyInvoice = (
  job: EstimateRecord,
  invoice: InvoiceRecord,
  isTicked: boolean,
): MailAttachment => {
  const { insuranceKundeKopieRechnung: label } = currentTexts()
  return {
    ...{ id: `copy_${invoice.id}`, label, isTicked },
    filename: getInvoicePdfName(invoice, true),
    getFile: printInvoice(invoice.id, true),
    sizeBytes: 0,
    historyLabel: `${label} ${invoice.invoiceNumber}`,
    ownerId: job.id,
    caseStamp: { jobId: job.id, field: 'kopieRechnungSentAt' },
  }
}

function listCopies(
  job: EstimateRecord,
  { insuranceInvoice }: CaseBilling,
  ticked: CustomerPapers,
): MailAttachment[] {
  // An invoice without a number does not count as billed, so no copy of it is offered. The copy of
  // the report is listed in any case.
  const isBilled = insuranceInvoice?.invoiceNumber
  return [
    copyReport(job, ticked.report),
    ...(isBilled ? [copyInvoice(job, insuranceInvoice, ticked.insurerInvoice)] : []),
  ]
}

async function offerAllPhotos(job: EstimateRecord) {
  const allPhotos = await estimateRepo.getPhotosForEstimate(job.id)
  const { overflow: overflowPhotos } = splitPhotosForEmbed(allPhotos)
  const offers = offerPhotos({ job, overflowPhotos, allPhotos })
  // Takes away whatever tick an offer came with, so that photos go to the customer only if the
  // user adds them.
  return offers.map((photos) => ({ ...photos, isTicked: false }))
}

/** Proposes the mail with his bill, with copies of what the insurer gets, or with both. */
export async function emailCaseCustomer(jobId: string, ticked: CustomerPapers) {
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  const { billing } = await readCaseBilling(jobId)
  const copies = listCopies(job, billing, ticked)
  const { customerInvoice } = billing
  // If the bill is ticked but the case has none, the mail with copies alone is proposed instead.
  if (ticked.ownInvoice && customerInvoice) {
    // They are no documents of his bill: nothing else counts as delivered with it.
    const beside = copies.map((copy) => ({
      ...copy,
      ownerId: customerInvoice.id,
      isRecorded: false,
    }))
    return emailInvoicePDF(customerInvoice.id, { beside })
  }
  // Looked up before the photos and stored papers are read, so a customer without an address ends
  // the call early.
  const recipients = findJobRecipients(job, resolveJobCustomer(job))
  if (!recipients) throw new Error(currentTexts().emailNoCustomer)
  const documents: MailedDocuments = { kind: 'jobs', ids: [jobId], isCopy: true }
  // Neither depends on the other, so they run together; if one fails, no mail is proposed.
  const [photos, stored] = await Promise.all([offerAllPhotos(job), offerStored([job], documents)])
  await proposeMail({
    ...recipients,
    ...writeCopiesMail(job),
    warning: stored.warning,
    attachments: [...copies, ...photos, ...stored.attachments],
    documents,
  })
}
