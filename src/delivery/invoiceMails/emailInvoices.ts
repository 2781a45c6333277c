import { compareInvoiceNumbers } from '../../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { findRecipientsFault } from '../jobMails/bulkMailFault'
import { confirmManyDocuments } from '../jobMails/confirmManyDocuments'
import type { DeliveredMail } from '../mailDraft'
import { proposeMail } from '../proposeMail'
import { recordEach } from '../recordEach'
import { attachInvoice, offerOfJob, readBilledJobs } from './invoiceAttachments'
import { findInvoiceRecipients, resolveInvoiceCustomer } from './invoiceRecipients'
import { recordSentInvoice } from './recordSentInvoice'
import { writeInvoicesMail } from './writeInvoiceMail'

/** Proposes one mail with several invoices of a customer. */
export async function emailInvoices(ids: readonly string[]) {
  const stored = await Promise.all(ids.map((id) => estimateRepo.getInvoice(id)))
  const invoices = stored
    .filter((invoice) => invoice !== undefined)
    .toSorted((a, b) => compareInvoiceNumbers(a.invoiceNumber, b.invoiceNumber))
  const fault = findRecipientsFault(invoices.map(resolveInvoiceCustomer), currentTexts())
  if (fault) throw new Error(fault)
  const [first] = invoices
  if (!first || !(await confirmManyDocuments(invoices.length))) return

  const files = []
  for (const { id } of invoices) {
    const page = await loadInvoicePage(id)
    if (!page) return
    files.push(attachInvoice(page))
  }
  const customer = resolveInvoiceCustomer(first)
  const jobs = (await Promise.all(invoices.map(readBilledJobs))).flat()
  const offered = await Promise.all(jobs.map((job) => offerOfJob(job, customer.cust)))
  await proposeMail({
    ...findInvoiceRecipients(first, jobs[0], customer),
    ...writeInvoicesMail(invoices, customer),
    attachments: [...files, ...offered.flat()],
    onAfterSent: (mail) => recordSentInvoices(invoices, mail),
  })
}

/** Each invoice tells of itself and of its jobs. */
const recordSentInvoices = (invoices: readonly InvoiceRecord[], mail: DeliveredMail) =>
  recordEach(invoices, async ({ id, jobIds = [] }) => {
    const own = [id, ...jobIds]
    const attachments = mail.attachments.filter(({ ownerId = '' }) => own.includes(ownerId))
    await recordSentInvoice(id, { ...mail, attachments })
  })
