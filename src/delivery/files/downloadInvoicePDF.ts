import { addAlert } from '../../dialogs/notice'
import { explainEinvoiceFailure, makeEinvoicePdf } from '../../documents/invoicePdf/einvoicePdf'
import { type InvoicePage, loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import type { NamedBlob } from '../../host/android/androidSharing'
import { downloadBlobs } from '../../host/downloads'
import { joinParagraphs } from '../../host/mail/describeEmailSendError'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { ZugferdValidationError } from '../../records/invoices/zugferd'
import { currentTexts } from '../../storage/stores/currentTexts'
import { logInvoiceCopy } from './logCopy'
import { makePdfOrPage } from './makePdfOrPage'

type Options = { asCopy?: boolean }

async function makeFiles(page: InvoicePage): Promise<NamedBlob[]> {
  try {
    const einvoice = await makeEinvoicePdf(page)
    if (einvoice) return [{ blob: einvoice, filename: einvoice.name }]
  } catch (failure) {
    const { input, customer } = page.assembled
    const { invoiceNumber = '' } = input.invoice
    const isIncomplete = failure instanceof ZugferdValidationError
    // Nobody may refuse a private customer's invoice for its data.
    const isRefused = isIncomplete && isCompanyCustomer(customer ?? {})
    const fallback = isIncomplete && !isRefused ? currentTexts().zugferdPlainPdfUsed : ''
    addAlert(joinParagraphs(invoiceNumber, explainEinvoiceFailure(failure), fallback))
    // The user completes his data first.
    if (isRefused) return []
  }
  return [await makePdfOrPage(page.html, page.filename)]
}

/** None when the user knows why. */
export async function makeInvoiceFiles(invoiceId: string) {
  const page = await loadInvoicePage(invoiceId)
  return page ? makeFiles(page) : []
}

export async function downloadInvoicePDF(
  invoiceId: string,
  { asCopy: isCopy = false }: Options = {},
) {
  const page = await loadInvoicePage(invoiceId, { isCopy })
  if (!page) return
  await downloadBlobs(await makeFiles(page))
  if (isCopy) logInvoiceCopy(page.assembled.input.invoice, 'download', page.filename)
}
