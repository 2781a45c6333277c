import { showAlert } from '../../app/dialogs/notice'
import { ZugferdValidationError } from '../../data/invoices/zugferd'
import { explainEinvoiceFailure, makeEinvoicePdf } from '../../documents/invoicePdf/einvoicePdf'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { downloadBlob } from '../../host/downloads'
import { logInvoiceCopy } from './logCopy'
import { makePdfOrPage } from './makePdfOrPage'

type Options = { asCopy?: boolean }

export async function downloadInvoicePDF(
  invoiceId: string,
  { asCopy: isCopy = false }: Options = {},
) {
  const page = await loadInvoicePage(invoiceId, { isCopy })
  if (!page) return
  try {
    const einvoice = await makeEinvoicePdf(page)
    if (einvoice) return await downloadBlob(einvoice, einvoice.name)
  } catch (failure) {
    showAlert(explainEinvoiceFailure(failure))
    // The user completes his data first.
    if (failure instanceof ZugferdValidationError) return
  }
  const { blob, filename } = await makePdfOrPage(page.html, page.filename)
  await downloadBlob(blob, filename)
  if (isCopy) logInvoiceCopy(page.assembled.input.invoice, 'download', filename)
}
