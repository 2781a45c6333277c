/*
 * Picks the invoices and receipts that belong to the given rentals and reduces them to the rows
 * that billing works with. A document counts when it names the agreement or when the agreement
 * names the document. Cancelled and credited ones stay in the result, marked as such, so the
 * caller has to weigh the marks.
 */
import { isFullyCredited, sumCreditNotesForInvoice } from '../invoices/creditNotes'
import { isInvoiceCancelled } from '../invoices/invoiceFacts'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import type { RentalAgreementRecord } from '../types/rental'
import type { RentalInvoiceScanRow, RentalReceiptScanRow } from './rentalBilling'

export const toReceiptBillingRows = (receipts: readonly ReceiptRecord[]) =>
  receipts.map(
    ({ id, rentalAgreementId, receiptNumber, status }): RentalReceiptScanRow => ({
      receiptId: id,
      rentalAgreementId,
      receiptNumber: receiptNumber || undefined,
      cancelled: status === 'cancelled',
    }),
  )

export type RentalBillingScan = {
  invoiceScan: RentalInvoiceScanRow[]
  receiptScan: RentalReceiptScanRow[]
}

/** All documents that bill these agreements, out of all invoices and receipts there are. */
export function scanRentalBilling(
  rentals: readonly Pick<RentalAgreementRecord, 'id' | 'receiptId' | 'invoiceId'>[],
  invoices: readonly InvoiceRecord[],
  receipts: readonly ReceiptRecord[],
): RentalBillingScan {
  const ids = new Set<string | undefined>(rentals.map(({ id }) => id))
  // Receipt and invoice ids share one set, and missing links add undefined to it, which matches no
  // document because their ids are strings.
  const linked = new Set(rentals.flatMap(({ receiptId, invoiceId }) => [receiptId, invoiceId]))
  const isOfThem = (row: { id: string; rentalAgreementId?: string }) =>
    ids.has(row.rentalAgreementId) || linked.has(row.id)
  // Credit notes are summed over all invoices instead of the filtered ones, so a credit note
  // without a link to the rental still reaches the invoice that it credits.
  return {
    invoiceScan: invoices.filter(isOfThem).map((invoice) => ({
      invoiceId: invoice.id,
      rentalAgreementId: invoice.rentalAgreementId,
      invoiceNumber: invoice.invoiceNumber || undefined,
      splitPairInvoiceId: invoice.splitPairInvoiceId || undefined,
      cancelled: isInvoiceCancelled(invoice),
      fullyCredited: isFullyCredited(
        invoice.totals?.gross,
        sumCreditNotesForInvoice(invoice.id, invoices),
      ),
      rentalBilledAmount: invoice.customerSnapshot?.rentalBilledAmount,
    })),
    receiptScan: toReceiptBillingRows(receipts.filter(isOfThem)),
  }
}
