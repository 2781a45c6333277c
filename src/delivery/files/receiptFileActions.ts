import { Download, Eye, Printer } from 'lucide-react'
import type { ReceiptAction } from '../../jobs/jobActions'

/** The page is loaded with the first one. */
const loadFiles = () => import('./receiptFiles')

export const previewReceipt: ReceiptAction = {
  describe: (_, t) => ({ icon: Eye, label: t.invoiceAnsehen }),
  run: async (id) => (await import('../preview/previewReceipt')).previewReceiptPDF(id),
}

export const printReceipt: ReceiptAction = {
  describe: (_, t) => ({ icon: Printer, label: t.drucken }),
  run: async (id) => (await loadFiles()).printReceiptPDF(id),
}

export const downloadReceipt: ReceiptAction = {
  describe: (_, t) => ({ icon: Download, label: t.download }),
  run: async (id) => (await loadFiles()).downloadReceiptPDF(id),
}
