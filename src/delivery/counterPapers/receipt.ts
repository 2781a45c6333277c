/*
 * Describes receipts to the code shared by the counter papers: how the record is found, which text
 * keys apply and how its page and mail are made.
 */
import { RECEIPTS_DIR } from '../../host/workFolder/workFolderLayout'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { ReceiptRecord } from '../../records/types/receipt'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { CounterPaper } from './counterPaper'

export const RECEIPT: CounterPaper<ReceiptRecord> = {
  table: 'receipts',
  mailedAs: 'receipts',
  folder: RECEIPTS_DIR,
  label: 'quittung',
  find: estimateRepo.getReceipt,
  missing: 'quittungNichtGefunden',
  isCancelled: isReceiptCancelled,
  cancelled: 'quittungStorniert',
  isCorrectable: false,
  // Imported on demand, so that merely reading this description doesn't load the PDF code.
  loadPage: async (receipt) =>
    (await import('../../documents/receipt/receiptPdf')).loadReceiptPage(receipt),
  draftMail: async (...facts) =>
    (await import('../receiptMails/draftReceiptMail')).draftReceiptMail(...facts),
}
