import { Download, Mail, Printer } from 'lucide-react'
import { previewTarget } from '../../app/state/previewTarget'
import { isReceiptCancelled } from '../../data/receipts/receiptFacts'
import { currentTexts } from '../../data/state/currentTexts'
import { readReceipt } from '../readReceipt'

/** A stored receipt. Who has just paid gets it printed, so that is the next step. */
export async function previewReceiptPDF(id: string) {
  const t = currentTexts()
  const receipt = await readReceipt(id)
  const mail = {
    icon: Mail,
    label: t.emailSenden,
    run: async () => (await import('../receiptMails/emailReceipt')).emailReceipt(id),
    closesPreview: true,
  }
  previewTarget.open({
    title: `${t.quittung} ${receipt.receiptNumber}`,
    variants: [
      {
        label: t.quittung,
        async load() {
          const { loadReceiptPage } = await import('../../documents/receipt/receiptPdf')
          return (await loadReceiptPage(receipt)).html
        },
        actions: [
          {
            icon: Download,
            label: t.download,
            run: async () => (await import('../files/receiptFiles')).downloadReceiptPDF(id),
          },
          ...(isReceiptCancelled(receipt) ? [] : [mail]),
          {
            icon: Printer,
            label: t.drucken,
            run: async () => (await import('../files/receiptFiles')).printReceiptPDF(id),
            isPrint: true,
          },
        ],
      },
    ],
  })
}
