import { writeInvoicePdf } from './documentFiles/writeInvoicePdf'
import { writeReceiptPdf } from './documentFiles/writeReceiptPdf'
import { inTurn } from './inTurn'
import { writeJobFiles } from './jobFiles/writeJobFiles'
import { sideTableWriters } from './logs/mirrorTable'
import { recordWriters } from './records/recordWriters'
import type { FileWriters } from './waitingQueue'

/** What lies in the work folder of each kind of record. */
export const fileWriters: FileWriters = {
  ...recordWriters,
  estimates: inTurn(recordWriters.estimates, writeJobFiles),
  invoices: inTurn(recordWriters.invoices, writeInvoicePdf),
  receipts: inTurn(recordWriters.receipts, writeReceiptPdf),
  ...sideTableWriters,
}
