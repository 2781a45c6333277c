import { untilNoticeIsRead } from '../../dialogs/notice'
import { generateInvoicePdfFile } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { printPdfBlob } from '../../host/printPdfBlob'
import { logInvoiceCopy } from './logCopy'
import { noteHandedOut } from './noteHandedOut'

type Options = { asCopy?: boolean }

export async function printInvoicePDF(invoiceId: string, { asCopy: isCopy = false }: Options = {}) {
  const pdf = await generateInvoicePdfFile(invoiceId, { isCopy })
  if (!pdf) return
  await untilNoticeIsRead()
  await printPdfBlob(pdf.file, pdf.filename)
  const { invoice, file: blob, filename } = pdf
  if (isCopy) logInvoiceCopy(invoice, 'print', filename)
  else await noteHandedOut(invoice, 'print', { blob, filename })
}
