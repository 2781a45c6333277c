import type { DocumentStatus } from '../../engine/documentTypes'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'

/** How a wish to cancel goes on: not at all, with a plain question, or with a reason. */
export type CancelRoute = 'noop' | 'draft-confirm' | 'reason-modal'

export type CancelBlocker =
  { blocked: false } | { blocked: true; by: 'invoice' | 'receipt'; number: string }

export const routeInvoiceCancel = (
  invoice: InvoiceRecord,
): { route: CancelRoute; isCreditNote: boolean } => ({
  route: isInvoiceCancelled(invoice) ? 'noop' : 'reason-modal',
  isCreditNote: invoice.invoiceType === 'credit_note',
})

export function routeJobCancel(
  { status, invoiceId, quittungId }: EstimateRecord,
  isOpenStatus: (status: DocumentStatus | undefined) => boolean,
): { route: CancelRoute } {
  if (status === 'Storniert') return { route: 'noop' }
  const isDraft = isOpenStatus(status) && !invoiceId && !quittungId
  return { route: isDraft ? 'draft-confirm' : 'reason-modal' }
}

/** What a job was billed with has to be cancelled first. One that is gone blocks nothing. */
export function findCancelBlocker(
  invoice: InvoiceRecord | null | undefined,
  receipt: ReceiptRecord | null | undefined,
): CancelBlocker {
  if (invoice && !isInvoiceCancelled(invoice)) {
    return { blocked: true, by: 'invoice', number: invoice.invoiceNumber ?? '' }
  }
  if (receipt && !isReceiptCancelled(receipt)) {
    return { blocked: true, by: 'receipt', number: receipt.receiptNumber ?? '' }
  }
  return { blocked: false }
}
