import { Download, Mail, Printer } from 'lucide-react'
import { nameInvoiceKind } from '../../documents/invoicePdf/invoiceFileName'
import { describePaper } from '../../records/invoices/describePaper'
import type { InvoiceRecord } from '../../records/types/invoice'
import { type DocumentPreview, previewTarget } from '../../state/previewTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** What was entered into its jobs may have gone along: then the page beside the paper is renewed. */
async function showNewest(shown: InvoiceRecord, preview: DocumentPreview) {
  const invoice = await estimateRepo.getInvoice(shown.id)
  const isOutdated = invoice && describePaper(invoice) !== describePaper(shown)
  // Whoever looks at another paper by now goes on with that.
  if (isOutdated && previewTarget.get() === preview) await previewInvoicePDF(shown.id)
}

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
      async run() {
        await (await import('../files/downloadInvoicePDF')).downloadInvoicePDF(id)
        await showNewest(invoice, preview)
      },
    },
    {
      icon: Printer,
      label: t.drucken,
      async run() {
        await (await import('../files/printInvoicePDF')).printInvoicePDF(id)
        await showNewest(invoice, preview)
      },
      isPrint: true,
    },
    {
      icon: Mail,
      label: t.emailSenden,
      run: async () => (await import('../invoiceMails/emailInvoicePDF')).emailInvoicePDF(id),
      closesPreview: true,
    },
  ]
  const preview: DocumentPreview = {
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
  }
  previewTarget.open(preview)
}
