import { makeReceiptPdf } from '../../documents/receipt/receiptPdf'
import { downloadBlob } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'
import { readReceipt } from '../readReceipt'

export async function printReceiptPDF(id: string) {
  const file = await makeReceiptPdf(await readReceipt(id))
  if (file) await printPdfBlob(file, file.name)
}

export async function downloadReceiptPDF(id: string) {
  const file = await makeReceiptPdf(await readReceipt(id))
  if (file) await downloadBlob(file, file.name)
}
