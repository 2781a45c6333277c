/*
 * Builds the mail for one invoice and hands it to proposeMail; nothing is sent here. Entries are
 * saved and the invoice is brought up to date first, because page, recipients, reminder and texts
 * are all derived from what is stored by then. The steps in between may end the run without a
 * mail. A copy skips the updating, the reports that are enclosed and the reminder, so that asking
 * for one does not move the invoice on.
 */
import { showAlert } from '../../dialogs/notice'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { updateInsurerBill } from '../../jobs/insurance/billedInsurer'
import { saveEntriesOfInvoices } from '../../jobs/saveEntriesOf'
import { sweepStoredInvoice } from '../../jobs/sweepStoredInvoice'
import { isInsuranceHalfInvoice } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { offerStored } from '../jobMails/offerStored'
import type { MailAttachment } from '../mailAttachment'
import type { MailedDocuments } from '../mailedDocuments'
import { encloseReports } from '../principalMails/encloseReports'
import { proposeMail } from '../proposeMail'
import { findReminder } from './findReminder'
import { attachInvoice, offerReports, readBilledJobs } from './invoiceAttachments'
import { findInvoiceRecipients, resolveInvoiceCustomer } from './invoiceRecipients'
import { writeInvoiceMail, writeLetters } from './writeInvoiceMail'

/** Other programs may have stored that the customer of an insured repair gets nothing. */
async function isUnwanted({ invoiceSubType, jobIds = [] }: InvoiceRecord) {
  // The policy concerns the customer's share of an insured repair; other invoices are never held
  // back by it.
  if (invoiceSubType !== 'customer_deductible') return false
  const insuranceCase = await estimateRepo.getInsuranceWorkflowForEstimate(jobIds[0] ?? '')
  return insuranceCase?.customerDocumentPolicy === 'no_documents'
}

/**
 * The program may have stood open since before its due day: whoever is reminded gets a reminder. And
 * another device may have corrected the insurer.
 */
export async function bringUpToDate(id: string) {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) return
  await sweepStoredInvoice(invoice, await estimateRepo.listCreditNotesFor(id))
  const [jobId] = invoice.jobIds ?? []
  if (jobId && isInsuranceHalfInvoice(invoice)) await updateInsurerBill(jobId)
}

type Options = {
  asCopy?: boolean
  /** Sent along, though the invoice has nothing to do with them. */
  beside?: readonly MailAttachment[]
}

/** Proposes the mail with an invoice, a reminder of it or a credit note. */
export async function emailInvoicePDF(id: string, { asCopy = false, beside = [] }: Options = {}) {
  // Has to come before the page is loaded, or the PDF would lack what was just typed. If saving
  // does not succeed, no mail is proposed.
  if (!asCopy && !(await saveEntriesOfInvoices(id))) return
  if (!asCopy) await bringUpToDate(id)
  const page = await loadInvoicePage(id, { isCopy: asCopy })
  if (!page) return
  // Taken from the page, so that the mail speaks of the same record that is printed.
  const { invoice } = page.assembled.input
  const t = currentTexts()
  if (await isUnwanted(invoice)) return showAlert(t.keineDokumente)
  const jobs = await readBilledJobs(invoice)
  const reports = await encloseReports(asCopy ? [] : [{ invoice, jobs }])
  if (!reports) return
  const customer = resolveInvoiceCustomer(invoice)
  const recipients = await findInvoiceRecipients(invoice, jobs[0], customer)
  // Looks at the status, which bringUpToDate may just have raised.
  const reminder = asCopy ? undefined : await findReminder(invoice)
  const { subject, ...texts } = await writeInvoiceMail(invoice, customer, reminder)
  // The same mail is written for other reminders as well, so that the user can change the letter.
  const letters = await writeLetters(reminder, (one) => writeInvoiceMail(invoice, customer, one))
  // Is kept with the draft and read by recordSentDocuments once the mail is out; the reminder in
  // it tells which level was sent.
  const documents: MailedDocuments = {
    ...{ kind: 'invoices', ids: [id], isCopy: asCopy, reminder },
    enclosedReports: reports.enclosedReports,
  }
  const offer = await offerStored(jobs, documents)
  await proposeMail({
    ...recipients,
    ...texts,
    letters,
    warning: offer.warning,
    subject: asCopy ? `${t.kopieEmailSubjectPrefix} ${subject}` : subject,
    attachments: [
      attachInvoice(page, reminder),
      ...reports.files,
      ...beside,
      ...offerReports(jobs, customer.cust),
      ...offer.attachments,
    ],
    ...(asCopy && { badge: t.pdfKopieWatermark }),
    documents,
  })
}
