import { isInvoiceCancelled } from '../data/invoices/invoiceFacts'
import type { InvoiceRecord } from '../data/records/invoice'
import { currentTexts } from '../data/state/currentTexts'

/** Another window was quicker. */
export function refuseCancelled(invoice: InvoiceRecord) {
  if (isInvoiceCancelled(invoice)) throw new Error(currentTexts().invoiceChangedSince)
}
