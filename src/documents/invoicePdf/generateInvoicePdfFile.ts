import { showAlert } from '../../app/dialogs/notice'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'
import { renderHtmlToPdf } from '../../host/renderHtmlToPdf'
import { showToast } from '../../ui/toasts'
import { explainEinvoiceFailure, makeEinvoicePdf } from './einvoicePdf'
import { loadInvoicePage } from './loadInvoicePage'

export type InvoicePdfFile = {
  invoice: InvoiceRecord
  file: File
  filename: string
  qrSlipAppended: boolean
}

type Options = {
  isCopy?: boolean
  /** To be looked at only, so without its data. */
  isPreview?: boolean
  /** Nobody waits for the document: nothing is told. */
  isSilent?: boolean
}

/**
 * A stored invoice as a file. Gives nothing when the user has been told why; the caller stays silent.
 */
export async function generateInvoicePdfFile(
  invoiceId: string,
  { isCopy, isPreview, isSilent }: Options = {},
): Promise<InvoicePdfFile | null> {
  const page = await loadInvoicePage(invoiceId, { isCopy, isSilent })
  if (!page) return null
  const { invoice, qrBill } = page.assembled.input
  const facts = { invoice, qrSlipAppended: Boolean(qrBill) }
  try {
    const einvoice = isPreview ? undefined : await makeEinvoicePdf(page)
    if (einvoice) return { ...facts, file: einvoice, filename: einvoice.name }
  } catch (failure) {
    const fallback = currentTexts().zugferdValidationFallback
    if (!isSilent) showAlert(`${explainEinvoiceFailure(failure)}\n\n${fallback}`)
  }
  const { html, filename } = page
  try {
    return { ...facts, file: await renderHtmlToPdf(html, filename), filename }
  } catch (failure) {
    console.error('[generateInvoicePdfFile] PDF generation failed:', failure)
    if (!isSilent) showToast({ text: currentTexts().pdfGenerationFailed, tone: 'error' })
    return null
  }
}
