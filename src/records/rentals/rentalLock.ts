/*
 * Answers which documents bill a rental, from the rental's own links and from scanned invoice and
 * receipt rows. Invoices count by the rules of classifyRentalInvoiceRow, and receipts as long as
 * they aren't cancelled. The answers serve to lock a billed rental, to list its bills and to tell
 * whether another document has billed it meanwhile.
 */
import type { InvoiceRecord } from '../types/invoice'
import type { RentalAgreementRecord } from '../types/rental'
import {
  classifyRentalInvoiceRow,
  isRentalBilledByReceipt,
  type RentalInvoiceScanRow,
  type RentalReceiptScanRow,
} from './rentalBilling'
import type { RentalBillingScan } from './scanRentalBilling'

type Billed = Pick<RentalAgreementRecord, 'id' | 'invoiceId' | 'receiptId'>

/** Whether a receipt bills the car. Without rows its link alone decides. */
export function evaluateRentalReceiptLock(
  rental: Billed,
  receipts: readonly RentalReceiptScanRow[] | null,
) {
  const linked = receipts?.find(({ receiptId }) => receiptId === rental.receiptId)
  const isLive = (row: RentalReceiptScanRow) =>
    !row.cancelled && row.rentalAgreementId === rental.id
  // The linked receipt comes first; another live one that names the car stands in when the link is
  // cancelled or leads nowhere.
  const live = linked && !linked.cancelled ? linked : receipts?.find(isLive)
  // Read locked first: lockingReceiptId falls back to the rental's link and can be set even when
  // that receipt is cancelled and nothing locks.
  return {
    locked: isRentalBilledByReceipt(rental, receipts),
    stalePointer: Boolean(rental.receiptId && linked?.cancelled),
    lockingReceiptNumber: live?.receiptNumber,
    lockingReceiptId: live?.receiptId ?? rental.receiptId,
  }
}

/** The document that bills the car. */
export type RentalBill = { kind: 'invoice' | 'receipt'; id: string; number: string }

/** All documents that bill the car. The two halves of a split are one bill. */
export function listRentalBills(
  rentalId: string,
  { invoiceScan, receiptScan }: RentalBillingScan,
): RentalBill[] {
  // Drafts, cancelled and fully credited invoices drop out here, as does a half without a share of
  // the car.
  const invoices = invoiceScan.filter(
    (row) =>
      row.rentalAgreementId === rentalId && classifyRentalInvoiceRow(row) === 'already_invoiced',
  )
  // Only earlier rows are searched, so of two halves that name each other the first stays and the
  // second is dropped. Searching all rows would drop both.
  const isOtherHalf = ({ splitPairInvoiceId }: RentalInvoiceScanRow, index: number) =>
    invoices.slice(0, index).some(({ invoiceId }) => invoiceId === splitPairInvoiceId)
  const receipts = receiptScan.filter((row) => !row.cancelled && row.rentalAgreementId === rentalId)
  return [
    ...invoices.flatMap((row, index) =>
      isOtherHalf(row, index)
        ? []
        : { kind: 'invoice' as const, id: row.invoiceId, number: row.invoiceNumber ?? '' },
    ),
    ...receipts.map(({ receiptId: id, receiptNumber: number = '' }) => ({
      kind: 'receipt' as const,
      id,
      number,
    })),
  ]
}

/** While there is one, period, car and price stay as they were billed. */
export function findRentalBill(
  rental: Billed,
  { invoiceScan, receiptScan }: RentalBillingScan,
): RentalBill | undefined {
  const { invoiceId: linked } = rental
  const invoice =
    invoiceScan.find(({ invoiceId }) => invoiceId === linked) ??
    invoiceScan.find(
      (row) =>
        row.rentalAgreementId === rental.id && classifyRentalInvoiceRow(row) === 'already_invoiced',
    )
  const id = linked || invoice?.invoiceId
  if (id) return { kind: 'invoice', id, number: invoice?.invoiceNumber ?? '' }
  // Reached only when the rental has no invoice link and no issued invoice names it, so an invoice
  // goes before a receipt.
  const lock = evaluateRentalReceiptLock(rental, receiptScan)
  if (!lock.locked) return undefined
  const { lockingReceiptId = '', lockingReceiptNumber = '' } = lock
  return { kind: 'receipt', id: lockingReceiptId, number: lockingReceiptNumber }
}

/** Whether another document than this invoice, or its other half, bills the car by now. */
export function isRentalBilledElsewhere(
  rental: Billed,
  { id, splitPairInvoiceId }: Pick<InvoiceRecord, 'id' | 'splitPairInvoiceId'>,
  { invoiceScan, receiptScan }: RentalBillingScan,
) {
  const own = [id, splitPairInvoiceId]
  // A link to a foreign invoice is enough, without a look at the scan.
  if (rental.invoiceId && !own.includes(rental.invoiceId)) return true
  if (isRentalBilledByReceipt(rental, receiptScan)) return true
  // The pair is compared from both sides, so the other half is recognised even if only its own row
  // holds the link. Drafts don't count as billed.
  return invoiceScan.some(
    (row) =>
      row.rentalAgreementId === rental.id &&
      !own.includes(row.invoiceId) &&
      row.splitPairInvoiceId !== id &&
      classifyRentalInvoiceRow(row) === 'already_invoiced',
  )
}
