/*
 * Opens the preview of a receipt through `previewPaper`. The number and whether it can be mailed
 * are settled by the first reading; a receipt cancelled by then gets no mail action.
 */
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
import { readReceipt } from '../readReceipt'
import { previewPaper } from './previewPaper'

export async function previewReceiptPDF(id: string) {
  const receipt = await readReceipt(id)
  previewPaper({
    label: currentTexts().quittung,
    number: receipt.receiptNumber,
    // Called for the preview and again for each download or print, so each works from the receipt
    // as stored at that moment.
    async loadPage() {
      const { loadReceiptPage } = await import('../../documents/receipt/receiptPdf')
      return loadReceiptPage(await readReceipt(id))
    },
    mail: isReceiptCancelled(receipt)
      ? undefined
      : async () => (await import('../receiptMails/emailReceipt')).emailReceipt(id),
  })
}
