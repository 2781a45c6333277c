import { hasPayments, isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { relinkRecords } from '../storage/repository/relinkRecords'

/**
 * Whoever billed a cancelled invoice anew had its sum in the new one, and left it in both. It counts in the
 * new one alone.
 */
export async function placeEarlierPayments() {
  const invoices = await estimateRepo.listInvoices()
  const paid = invoices.filter((invoice) => isInvoiceCancelled(invoice) && hasPayments(invoice))
  await relinkRecords(
    paid.map(({ id }) => id),
    () => false,
  )
}
