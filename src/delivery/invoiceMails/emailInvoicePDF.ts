import { currentTexts } from '../../data/state/currentTexts'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { proposeMail } from '../proposeMail'
import { attachInvoice, offerOfJob, readBilledJobs } from './invoiceAttachments'
import { findInvoiceRecipients, resolveInvoiceCustomer } from './invoiceRecipients'
import { writeInvoiceMail } from './writeInvoiceMail'

/** Proposes the mail with an invoice, a reminder of it or a credit note. */
export async function emailInvoicePDF(id: string, { asCopy = false } = {}) {
  const page = await loadInvoicePage(id, { isCopy: asCopy })
  if (!page) return
  const { invoice } = page.assembled.input
  const t = currentTexts()
  const jobs = await readBilledJobs(invoice)
  const customer = resolveInvoiceCustomer(invoice)
  const recipients = findInvoiceRecipients(invoice, jobs[0], customer)
  const { subject, ...texts } = await writeInvoiceMail(invoice, customer)
  const offered = await Promise.all(jobs.map((job) => offerOfJob(job, customer.cust)))
  await proposeMail({
    ...recipients,
    ...texts,
    subject: asCopy ? `${t.kopieEmailSubjectPrefix} ${subject}` : subject,
    attachments: [attachInvoice(page), ...offered.flat()],
    ...(asCopy && { badge: t.pdfKopieWatermark }),
    documents: { kind: 'invoices', ids: [id], isCopy: asCopy },
  })
}
