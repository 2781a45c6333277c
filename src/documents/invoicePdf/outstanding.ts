import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isCreditNote, isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { CoverTotals } from '../../records/invoices/invoiceTotals'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/**
 * What is still to be paid of the printed total: the stored one may be older than the jobs. Nothing
 * where all of it is, or where nobody is asked to pay.
 */
export async function findOutstanding(invoice: InvoiceRecord, { gesamttotal }: CoverTotals) {
  if (isCreditNote(invoice) || isInvoiceCancelled(invoice)) return undefined
  const totals = { ...invoice.totals, netTotal: gesamttotal, gross: gesamttotal }
  const creditNotes = await estimateRepo.listCreditNotesFor(invoice.id)
  const balance = computeInvoiceBalance({ ...invoice, totals }, creditNotes)
  const isLowered = balance.received || balance.credited || balance.writtenOff
  return isLowered ? Math.max(0, balance.outstanding) : undefined
}
