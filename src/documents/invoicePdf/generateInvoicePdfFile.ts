import { showAlert } from '../../dialogs/notice'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { ZugferdValidationError } from '../../records/invoices/zugferd'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { makePdf } from '../makePdf'
import { explainEinvoiceFailure, makeEinvoicePdf } from './einvoicePdf'
import { type InvoicePage, loadInvoicePage } from './loadInvoicePage'

type InvoicePdfFile = {
  invoice: InvoiceRecord
  file: File
  filename: string
  /** What it was printed from. */
  html: string
  qrSlipAppended: boolean
}

type Options = {
  isCopy?: boolean
  /** To be looked at only, so without its data. */
  isPreview?: boolean
  /** Nobody waits for the document: nothing is told. */
  isSilent?: boolean
}

/** With its data, where they are due. Gives nothing when the user has been told why. */
export async function makeInvoicePdf(page: InvoicePage, { isPreview, isSilent }: Options = {}) {
  try {
    const einvoice = isPreview ? undefined : await makeEinvoicePdf(page)
    if (einvoice) return einvoice
  } catch (failure) {
    const reason = explainEinvoiceFailure(failure)
    const isIncomplete = failure instanceof ZugferdValidationError
    const fallback = isIncomplete ? `\n\n${currentTexts().zugferdValidationFallback}` : ''
    // A private customer reads the page alone.
    const isMissed = !isIncomplete || isCompanyCustomer(page.assembled.customer ?? {})
    if (!isSilent && isMissed) showAlert(reason + fallback)
  }
  return makePdf(page, { isSilent })
}

/**
 * A stored invoice as a file. Gives nothing when the user has been told why; the caller stays silent.
 */
export async function generateInvoicePdfFile(
  invoiceId: string,
  options: Options = {},
): Promise<InvoicePdfFile | null> {
  const page = await loadInvoicePage(invoiceId, options)
  const file = page && (await makeInvoicePdf(page, options))
  if (!file) return null
  const { invoice, qrBill } = page.assembled.input
  const { html } = page
  return { invoice, file, filename: file.name, html, qrSlipAppended: Boolean(qrBill) }
}
