/*
 * Reads a receipt, attaches its page, gathers job, rentals and customer, and hands the finished
 * draft to proposeMail. The report and the rentals that are not cancelled come after the receipt
 * as further attachments. A missing or cancelled receipt ends in an error with a text for the
 * user, which the caller has to show.
 */
import { loadReceiptPage } from '../../documents/receipt/receiptPdf'
import { emailKindLabels, resolveRecipientEmails } from '../../records/contacts/emailRecipients'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { attachPaper } from '../attachPaper'
import { resolveJobCustomer } from '../jobMails/jobRecipients'
import { offerReport } from '../jobMails/offerReport'
import { proposeMail } from '../proposeMail'
import { readReceipt } from '../readReceipt'
import { offerRental } from '../rentalMails/offerRental'
import { writeReceiptMail } from './writeReceiptMail'

/** Proposes the mail with a receipt. */
export async function emailReceipt(id: string) {
  const t = currentTexts()
  const receipt = await readReceipt(id)
  const attachment = await attachPaper({
    kind: 'receipt',
    id,
    label: `${t.quittung} ${receipt.receiptNumber}`,
    // Gets the id and not the receipt read above, so each call sees the status stored at that
    // moment.
    loadPage: () => loadPage(id),
  })
  // It may never have come from the device on which it was paid.
  const job = await estimateRepo.get(receipt.rapportId ?? '')
  const rentals = await estimateRepo.listRentalsForRapport(receipt.rapportId ?? '')
  // Without the job only an id is left to resolve a customer from. The mail is still proposed,
  // with no address filled in, and the report is not offered.
  const customer = resolveJobCustomer(job ?? { id })
  const labels = emailKindLabels(t)
  const recipients = resolveRecipientEmails({ resolved: customer, labels, prefer: 'billing' })
  await proposeMail({
    to: recipients.toPrimary,
    availableEmails: recipients.availableEmails,
    ...writeReceiptMail(receipt, job, customer),
    attachments: [
      attachment,
      ...(job ? [offerReport(job, customer.cust, hasDiscount(job))] : []),
      ...rentals.filter(({ status }) => status !== 'cancelled').map(offerRental),
    ],
    documents: { kind: 'receipts', ids: [id] },
  })
}

/** One that was cancelled may be looked at, but nobody gets it any more. */
async function loadPage(id: string) {
  // Reading anew is what lets a cancellation take effect while the mail is on screen. A receipt
  // that is gone throws in readReceipt, before its status is looked at.
  const receipt = await readReceipt(id)
  if (isReceiptCancelled(receipt)) throw new Error(currentTexts().quittungStorniert)
  return loadReceiptPage(receipt)
}
