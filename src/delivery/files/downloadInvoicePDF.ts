import { addAlert } from '../../dialogs/notice'
import { explainEinvoiceFailure, makeEinvoicePdf } from '../../documents/invoicePdf/einvoicePdf'
import { type InvoicePage, loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import type { NamedBlob } from '../../host/android/androidSharing'
import { downloadBlobs } from '../../host/downloads'
import { joinParagraphs } from '../../host/mail/describeEmailSendError'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { ZugferdValidationError } from '../../records/invoices/zugferd'
import { logInvoiceCopy } from './logCopy'
import { makePdfOrPage } from './makePdfOrPage'
import { noteHandedOut } from './noteHandedOut'

type Options = { asCopy?: boolean }

async function makeFiles(page: InvoicePage): Promise<NamedBlob[]> {
  try {
    const einvoice = await makeEinvoicePdf(page)
    if (einvoice) return [{ blob: einvoice, filename: einvoice.name }]
  } catch (failure) {
    const { input, customer } = page.assembled
    const { invoiceNumber = '' } = input.invoice
    const isIncomplete = failure instanceof ZugferdValidationError
    const isCompany = isCompanyCustomer(customer ?? {})
    // A private customer reads the page alone.
    if (!isIncomplete || isCompany) {
      addAlert(joinParagraphs(invoiceNumber, explainEinvoiceFailure(failure)))
    }
    // The user completes his data first.
    if (isIncomplete && isCompany) return []
  }
  return [await makePdfOrPage(page.html, page.filename)]
}

const noteDownload = async ({ assembled }: InvoicePage, files: readonly NamedBlob[]) => {
  for (const file of files) await noteHandedOut(assembled.input.invoice, 'download', file)
}

/** Of several that are downloaded together. None when the user knows why. */
export async function makeInvoiceFiles(invoiceId: string) {
  const page = await loadInvoicePage(invoiceId)
  const files = page ? await makeFiles(page) : []
  if (page) await noteDownload(page, files)
  return files
}

export async function downloadInvoicePDF(
  invoiceId: string,
  { asCopy: isCopy = false }: Options = {},
) {
  const page = await loadInvoicePage(invoiceId, { isCopy })
  if (!page) return
  const files = await makeFiles(page)
  await downloadBlobs(files)
  if (isCopy) logInvoiceCopy(page.assembled.input.invoice, 'download', page.filename)
  else await noteDownload(page, files)
}
