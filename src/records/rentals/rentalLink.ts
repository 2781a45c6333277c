/*
 * Works out what to do with a rental's invoice link once that invoice stops counting. The link
 * moves to the other half of a split if that half is issued, still stands and bills the car;
 * otherwise it is cleared with a reason. Invoices are loaded one after the other through the given
 * function, and the change is only returned, so the caller has to save it.
 */
import { isFullyCreditedByCreditNote } from '../invoices/creditNotes'
import { isInvoiceCancelled } from '../invoices/invoiceFacts'
import type { InvoiceRecord } from '../types/invoice'
import type { RentalAgreementRecord } from '../types/rental'

export type RentalLinkChange =
  | { action: 'none' }
  | { action: 'clear'; reason: string }
  | { action: 'repoint'; toInvoiceId: string; toInvoiceNumber: string }

/** What becomes of the link when the invoice that it names is cancelled, deleted or credited. */
export async function resolveRentalLinkAfterSplitCancel(
  getInvoice: (id: string) => Promise<InvoiceRecord | undefined>,
  rental: Pick<RentalAgreementRecord, 'invoiceId'>,
  dyingInvoiceId: string,
): Promise<RentalLinkChange> {
  const clear = (reason: string): RentalLinkChange => ({ action: 'clear', reason })
  // A link that names another invoice by now must survive the end of this one.
  if (!rental.invoiceId || rental.invoiceId !== dyingInvoiceId) return { action: 'none' }
  const dying = await getInvoice(dyingInvoiceId)
  if (!dying) return clear('dying_invoice_missing')
  if (!dying.invoiceNumber) return clear('stale_numberless_pointer')
  if (!dying.splitPairInvoiceId) return clear('no_split_pair')
  const other = await getInvoice(dying.splitPairInvoiceId)
  if (!other) return clear('sibling_missing')
  if (isInvoiceCancelled(other)) return clear('sibling_cancelled')
  if (await isFullyCreditedByCreditNote(other, getInvoice)) return clear('sibling_fully_credited')
  const { id, invoiceNumber, customerSnapshot } = other
  if (!invoiceNumber) return clear('sibling_numberless_draft')
  // A missing share counts as 0: a link to a half that doesn't bill the car would keep it blocked
  // for nothing.
  const hasShare = (customerSnapshot?.rentalBilledAmount ?? 0) > 0
  return hasShare
    ? { action: 'repoint', toInvoiceId: id, toInvoiceNumber: invoiceNumber }
    : clear('sibling_no_rental_share')
}
