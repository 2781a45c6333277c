import { RECEIPT } from '../../delivery/counterPapers/receipt'
import { RENTAL } from '../../delivery/counterPapers/rental'
import { writeInvoicePdf } from '../documentFiles/writeInvoicePdf'
import { writePaperPdf } from '../documentFiles/writePaperPdf'
import { writeReports } from '../jobFolders/writeReports'
import type { PaperWriters } from './paperQueue'

export const paperWriters: PaperWriters = {
  estimates: writeReports,
  invoices: writeInvoicePdf,
  receipts: writePaperPdf(RECEIPT),
  rentalAgreements: writePaperPdf(RENTAL),
}
