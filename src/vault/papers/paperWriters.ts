import { writeInvoicePdf } from '../documentFiles/writeInvoicePdf'
import { writeReceiptPdf } from '../documentFiles/writeReceiptPdf'
import { writeRentalPdf } from '../documentFiles/writeRentalPdf'
import { writeReports } from '../jobFolders/writeReports'
import type { PaperWriters } from './paperQueue'

export const paperWriters: PaperWriters = {
  estimates: writeReports,
  invoices: writeInvoicePdf,
  receipts: writeReceiptPdf,
  rentalAgreements: writeRentalPdf,
}
