import { RECEIPT } from '../../delivery/counterPapers/receipt'
import { RENTAL } from '../../delivery/counterPapers/rental'
import { callLater } from '../../utils/callLater'
import { writePaperPdf } from '../documentFiles/writePaperPdf'
import type { PaperWriters } from './paperQueue'

/** Their pages bring all languages along, and most starts print nothing. */
export const paperWriters: PaperWriters = {
  estimates: callLater(async () => (await import('../jobFolders/writeReports')).writeReports),
  invoices: callLater(
    async () => (await import('../documentFiles/writeInvoicePdf')).writeInvoicePdf,
  ),
  receipts: writePaperPdf(RECEIPT),
  rentalAgreements: writePaperPdf(RENTAL),
}
