import { emailKindLabels, resolveRecipientEmails } from '../../data/contacts/emailRecipients'
import { hasDiscount } from '../../data/jobs/jobDiscount'
import { isReceiptCancelled } from '../../data/receipts/receiptFacts'
import type { ReceiptRecord } from '../../data/records/receipt'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { type DocumentPage, makePdf } from '../../documents/makePdf'
import { loadReceiptPage } from '../../documents/receipt/receiptPdf'
import { resolveJobCustomer } from '../jobMails/jobRecipients'
import { offerReport } from '../jobMails/offerReport'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'
import { proposeMail } from '../proposeMail'
import { readReceipt } from '../readReceipt'
import { writeReceiptMail } from './writeReceiptMail'

/** Proposes the mail with a receipt. */
export async function emailReceipt(id: string) {
  const receipt = await readReceipt(id)
  const page = await loadPage(receipt)
  // It may never have come from the device on which it was paid.
  const job = await estimateRepo.get(receipt.rapportId ?? '')
  const customer = resolveJobCustomer(job ?? { id })
  const labels = emailKindLabels(currentTexts())
  const recipients = resolveRecipientEmails({ resolved: customer, labels, prefer: 'billing' })
  await proposeMail({
    to: recipients.toPrimary,
    availableEmails: recipients.availableEmails,
    ...writeReceiptMail(receipt, job, customer),
    attachments: [
      attachReceipt(receipt, page),
      ...(job ? [offerReport(job, customer.cust, hasDiscount(job))] : []),
    ],
    documents: { kind: 'receipts', ids: [id] },
  })
}

/** One that was cancelled may be looked at, but nobody gets it any more. */
async function loadPage(receipt: ReceiptRecord) {
  if (isReceiptCancelled(receipt)) throw new Error(currentTexts().quittungStorniert)
  return loadReceiptPage(receipt)
}

function attachReceipt({ id, receiptNumber }: ReceiptRecord, page: DocumentPage): MailAttachment {
  const label = `${currentTexts().quittung} ${receiptNumber}`
  return {
    id: `receipt_${id}`,
    filename: page.filename,
    getFile: printNewest(page, {
      reload: async () => loadPage(await readReceipt(id)),
      print: (newest) => makePdf(newest),
    }),
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: id,
    isTicked: true,
    isLocked: true,
  }
}
