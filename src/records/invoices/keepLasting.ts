import { ascending } from '../../utils/ascending'
import type { InvoiceRecord } from '../types/invoice'
import { isInvoiceCancelled } from './invoiceFacts'
import { joinPayments, withPayments } from './payments'

/** A cancelled invoice stays so, and money that came in is not lost, whichever copy stands. Gives it back where nothing is lacking. */
export function keepLasting(record: InvoiceRecord, copies: readonly InvoiceRecord[]) {
  // Of two cancellations the first one was it.
  const [cancelled] = copies
    .filter(isInvoiceCancelled)
    .sort((a, b) => ascending(a.cancelledAt ?? '', b.cancelledAt ?? ''))
  const { invoiceStatus, cancelledAt, cancellationReason } = cancelled ?? {}
  const isSettled = !cancelled || (isInvoiceCancelled(record) && record.cancelledAt === cancelledAt)
  const standing = isSettled
    ? record
    : { ...record, invoiceStatus, cancelledAt, cancellationReason }
  const [printedAt] = copies.flatMap((copy) => copy.printedAt ?? []).sort()
  const isDated = !printedAt || standing.printedAt === printedAt
  const printed = isDated ? standing : { ...standing, printedAt }
  return withPayments(printed, joinPayments(...copies.map(({ payments }) => payments)))
}
