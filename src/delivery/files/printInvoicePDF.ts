/*
 * Prints an invoice, either as a copy or as the original. A copy is made, printed and logged right
 * here, while the original first has its entries saved and then goes through handOut, which gets
 * the maker of the PDF and gives back the files to print. Both ways wait for an open notice to be
 * read before they print.
 */
import { untilNoticeIsRead } from '../../dialogs/notice'
import { generateInvoicePdfFile } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { printPdfBlob } from '../../host/printPdfBlob'
import { saveEntriesOfInvoices } from '../../jobs/saveEntriesOf'
import { handOut } from './handOut'
import { logInvoiceCopy } from './logCopy'

type Options = { asCopy?: boolean }

async function printCopy(invoiceId: string) {
  const pdf = await generateInvoicePdfFile(invoiceId, { isCopy: true })
  if (!pdf) return
  await untilNoticeIsRead()
  await printPdfBlob(pdf.file, pdf.filename)
  // Comes after the awaited print, so a print that throws leaves no entry.
  logInvoiceCopy(pdf.invoice, 'print', pdf.filename)
}

async function makePdf(invoiceId: string) {
  const pdf = await generateInvoicePdfFile(invoiceId)
  return pdf && { ...pdf, files: [{ blob: pdf.file, filename: pdf.filename }] }
}

export async function printInvoicePDF(invoiceId: string, { asCopy = false }: Options = {}) {
  if (asCopy) return printCopy(invoiceId)
  // A falsy answer ends the call before any PDF is made.
  if (!(await saveEntriesOfInvoices(invoiceId))) return
  for (const { blob, filename } of await handOut(() => makePdf(invoiceId), 'print')) {
    await untilNoticeIsRead()
    await printPdfBlob(blob, filename)
  }
}
