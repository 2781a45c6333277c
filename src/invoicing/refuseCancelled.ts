/*
 * Stops its caller with an error in the user's language when the invoice is cancelled, and
 * otherwise does nothing.
 */
import { isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { currentTexts } from '../storage/stores/currentTexts'

/** Another window was quicker. */
export function refuseCancelled(invoice: InvoiceRecord) {
  if (isInvoiceCancelled(invoice)) throw new Error(currentTexts().invoiceChangedSince)
}
