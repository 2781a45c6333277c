import { ascending } from '../../utils/ascending'
import type { InvoiceCancellation, InvoiceRecord } from '../types/invoice'
import { isInvoiceCancelled } from './invoiceFacts'
import { joinPayments, readCleared, withPayments } from './payments'

/** A cancelled invoice stays so. Gives it back where nothing is lacking. */
export function keepCancelled(record: InvoiceRecord, copies: readonly InvoiceCancellation[]) {
  // Of two cancellations the first one was it.
  const [cancelled] = copies
    .filter(isInvoiceCancelled)
    .sort((a, b) => ascending(a.cancelledAt ?? '', b.cancelledAt ?? ''))
  const { invoiceStatus, cancelledAt, cancellationReason } = cancelled ?? {}
  const isSettled = !cancelled || (isInvoiceCancelled(record) && record.cancelledAt === cancelledAt)
  return isSettled ? record : { ...record, invoiceStatus, cancelledAt, cancellationReason }
}

/** Nor is money lost that came in, whichever copy stands. */
export function keepLasting(record: InvoiceRecord, copies: readonly InvoiceRecord[]) {
  const standing = keepCancelled(record, copies)
  const [printedAt] = copies.flatMap((copy) => copy.printedAt ?? []).sort()
  const isDated = !printedAt || standing.printedAt === printedAt
  const printed = isDated ? standing : { ...standing, printedAt }
  const payments = copies.flatMap((copy) => copy.payments ?? [])
  const cleared = copies.includes(record) ? readCleared(record, payments) : []
  return withPayments(printed, joinPayments(payments, cleared))
}
