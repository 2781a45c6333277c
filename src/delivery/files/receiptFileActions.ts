/*
 * Builds the preview, print and download actions of a receipt, and imports the code behind them
 * only when one is run.
 */
import { offerPaper } from './offerPaper'

/** The page is loaded with the first one. */
const loadFiles = () => import('./receiptFiles')

export const {
  preview: previewReceipt,
  print: printReceipt,
  download: downloadReceipt,
} = offerPaper({
  preview: async (id) => (await import('../preview/previewReceipt')).previewReceiptPDF(id),
  print: async (id) => (await loadFiles()).printReceiptPDF(id),
  download: async (id) => (await loadFiles()).downloadReceiptPDF(id),
})
