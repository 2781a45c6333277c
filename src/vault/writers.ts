import { writeInvoicePdf } from './documentFiles/writeInvoicePdf'
import { writeReceiptPdf } from './documentFiles/writeReceiptPdf'
import { inTurn } from './inTurn'
import { writeJobFiles } from './jobFiles/writeJobFiles'
import { sideTableWriters } from './logs/mirrorTable'
import { followInvoice, followJob, followReceipt, followRental } from './records/recordWriters'
import type { FileWriters } from './waitingQueue'

/** What lies in the work folder of each kind of record. */
export const fileWriters: FileWriters = {
  estimates: inTurn(followJob, writeJobFiles),
  invoices: inTurn(followInvoice, writeInvoicePdf),
  receipts: inTurn(followReceipt, writeReceiptPdf),
  rentalAgreements: followRental,
  ...sideTableWriters,
}
