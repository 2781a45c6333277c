/*
 * Puts several invoices of one customer into a single mail. Each is first saved and brought up to
 * date, then all are read again, sorted by number and checked for a common recipient. From there
 * on the first invoice stands for all of them: it supplies the customer and, with the first job,
 * the addresses. The mail has one reminder for all its invoices, which goes into the texts, the
 * attachments and the record of what was sent.
 */
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { saveEntriesOfInvoices } from '../../jobs/saveEntriesOf'
import { REMINDERS } from '../../records/invoices/dunningLevels'
import { compareInvoiceNumbers } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { findRecipientsFault } from '../jobMails/bulkMailFault'
import { confirmManyDocuments } from '../jobMails/confirmManyDocuments'
import { offerStored } from '../jobMails/offerStored'
import type { MailedDocuments } from '../mailedDocuments'
import { encloseReports } from '../principalMails/encloseReports'
import { proposeMail } from '../proposeMail'
import { bringUpToDate } from './emailInvoicePDF'
import { findReminder } from './findReminder'
import { attachInvoice, offerReports, readBilledJobs } from './invoiceAttachments'
import { findInvoiceRecipients, resolveInvoiceCustomer } from './invoiceRecipients'
import { writeInvoicesMail, writeLetters } from './writeInvoiceMail'

/** The mildest of theirs, where all of them are overdue. */
async function findCommonReminder(invoices: readonly InvoiceRecord[]) {
  const reminders = await Promise.all(invoices.map(findReminder))
  // REMINDERS runs from mild to strict, so the first match is the mildest: of '2. Mahnung' and
  // 'Zahlungserinnerung' it finds the latter.
  const mildest = REMINDERS.find((reminder) => reminders.includes(reminder))
  // A single invoice without a reminder, such as one that is paid, turns the whole mail into a
  // plain one.
  return reminders.includes(undefined) ? undefined : mildest
}

/** Proposes one mail with several invoices of a customer. */
export async function emailInvoices(ids: readonly string[]) {
  if (!(await saveEntriesOfInvoices(...ids))) return
  for (const id of ids) await bringUpToDate(id)
  // Read after the updates, which may have changed status or insurer. Ids that are not stored drop
  // out below.
  const stored = await Promise.all(ids.map((id) => estimateRepo.getInvoice(id)))
  const invoices = stored
    .filter((invoice) => invoice !== undefined)
    .toSorted((a, b) => compareInvoiceNumbers(a.invoiceNumber, b.invoiceNumber))
  // Checked before the user is asked anything, and thrown so that the caller can show the reason.
  const fault = findRecipientsFault(invoices.map(resolveInvoiceCustomer), currentTexts())
  if (fault) throw new Error(fault)
  const [first] = invoices
  if (!first || !(await confirmManyDocuments(invoices.length))) return

  const reminder = await findCommonReminder(invoices)
  const files = []
  for (const { id } of invoices) {
    const page = await loadInvoicePage(id)
    // One page that cannot be loaded stops the whole mail, rather than leaving out an invoice that
    // the text names.
    if (!page) return
    files.push(attachInvoice(page, reminder))
  }
  const customer = resolveInvoiceCustomer(first)
  const bills = await Promise.all(
    invoices.map(async (invoice) => ({ invoice, jobs: await readBilledJobs(invoice) })),
  )
  const reports = await encloseReports(bills)
  if (!reports) return
  const jobs = bills.flatMap((bill) => bill.jobs)
  const documents: MailedDocuments = {
    kind: 'invoices',
    reminder,
    ids: invoices.map(({ id }) => id),
    enclosedReports: reports.enclosedReports,
  }
  const offer = await offerStored(jobs, documents)
  await proposeMail({
    ...(await findInvoiceRecipients(first, jobs[0], customer)),
    ...writeInvoicesMail(invoices, customer, reminder),
    letters: await writeLetters(reminder, (one) => writeInvoicesMail(invoices, customer, one)),
    warning: offer.warning,
    attachments: [
      ...files,
      ...reports.files,
      ...offerReports(jobs, customer.cust),
      ...offer.attachments,
    ],
    documents,
  })
}
