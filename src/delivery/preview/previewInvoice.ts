import { Download, Mail, Printer } from 'lucide-react'
import { nameInvoiceKind } from '../../documents/invoicePdf/invoiceFileName'
import { previewTarget } from '../../state/previewTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** An invoice as it would be printed, drafts too. */
export async function previewInvoicePDF(id: string) {
  const t = currentTexts()
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) return showToast({ text: t.invoiceNotFound, tone: 'error' })
  const kind = nameInvoiceKind(invoice)
  const actions = [
    {
      icon: Download,
      label: t.download,
      run: async () => (await import('../files/downloadInvoicePDF')).downloadInvoicePDF(id),
    },
    {
      icon: Printer,
      label: t.drucken,
      run: async () => (await import('../files/printInvoicePDF')).printInvoicePDF(id),
      isPrint: true,
    },
    {
      icon: Mail,
      label: t.emailSenden,
      run: async () => (await import('../invoiceMails/emailInvoicePDF')).emailInvoicePDF(id),
      closesPreview: true,
    },
  ]
  previewTarget.open({
    title: `${kind} ${invoice.invoiceNumber || t.draftPdfLabel}`,
    variants: [
      {
        label: kind,
        async load() {
          const { renderStoredInvoice } = await import('../../documents/invoicePdf/loadInvoicePage')
          return renderStoredInvoice(invoice)
        },
        // A draft leaves the house in no form.
        actions: invoice.invoiceNumber ? actions : [],
      },
    ],
  })
}
