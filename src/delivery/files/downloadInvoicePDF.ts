/*
 * Makes the files of an invoice and saves them. An original goes through handOut, which marks and
 * records it before the files leave; a copy skips that and only gets a line in the history. Both
 * build their files in the same way, as an e-invoice where there is one and else as a plain PDF or
 * page.
 */
import { addAlert } from '../../dialogs/notice'
import { explainEinvoiceFailure, makeEinvoicePdf } from '../../documents/invoicePdf/einvoicePdf'
import { type InvoicePage, loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import type { NamedBlob } from '../../host/android/androidSharing'
import { downloadBlobs } from '../../host/downloads'
import { joinParagraphs } from '../../host/mail/describeEmailSendError'
import { saveEntriesOfInvoices } from '../../jobs/saveEntriesOf'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { ZugferdValidationError } from '../../records/invoices/zugferd'
import { handOut, readPaper } from './handOut'
import { logInvoiceCopy } from './logCopy'
import { makePdfOrPage } from './makePdfOrPage'

type Options = { asCopy?: boolean }

async function makeFiles(page: InvoicePage): Promise<NamedBlob[]> {
  try {
    const einvoice = await makeEinvoicePdf(page)
    // Without an e-invoice, and without a failure, the plain document below is made.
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

/** To be downloaded. None when the user knows why. */
export async function makeInvoiceFiles(invoiceId: string) {
  // Pending entries must be stored first, because the page is built from the stored invoice.
  if (!(await saveEntriesOfInvoices(invoiceId))) return []
  // handOut may call this a second time when the invoice has changed meanwhile, so the page is
  // loaded inside and not before.
  return handOut(async () => {
    const page = await loadInvoicePage(invoiceId)
    return page && { ...readPaper(page), files: await makeFiles(page) }
  }, 'download')
}

async function downloadCopy(invoiceId: string) {
  const page = await loadInvoicePage(invoiceId, { isCopy: true })
  if (!page) return
  const files = await makeFiles(page)
  await downloadBlobs(files)
  // With no files the user has had a notice instead, and no copy is logged.
  if (files.length > 0) logInvoiceCopy(page.assembled.input.invoice, 'download', page.filename)
}

export const downloadInvoicePDF = async (invoiceId: string, { asCopy = false }: Options = {}) =>
  asCopy ? downloadCopy(invoiceId) : downloadBlobs(await makeInvoiceFiles(invoiceId))
