import { generateInvoicePdfFile } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { printPdfBlob } from '../../host/printPdfBlob'
import { logInvoiceCopy } from './logCopy'

type Options = { asCopy?: boolean }

export async function printInvoicePDF(invoiceId: string, { asCopy: isCopy = false }: Options = {}) {
  const pdf = await generateInvoicePdfFile(invoiceId, { isCopy })
  if (!pdf) return
  await printPdfBlob(pdf.file, pdf.filename)
  if (isCopy) logInvoiceCopy(pdf.invoice, 'print', pdf.filename)
}
