import { groupBy } from '../../engine/groupBy'
import { isInvoiceCancelled } from '../invoices/invoiceFacts'
import { isReceiptCancelled } from '../receipts/receiptFacts'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'
import { listRentalBills, type RentalBill } from './rentalLock'
import { scanRentalBilling } from './scanRentalBilling'

export type DoubleBilledRental = { rentalId: string; bills: readonly RentalBill[] }

/** Two devices that didn't know of each other have both asked for the price of one car. */
export function findDoubleBilledRentals(
  invoices: readonly InvoiceRecord[],
  receipts: readonly ReceiptRecord[],
): DoubleBilledRental[] {
  const standing = [
    ...invoices.filter((invoice) => invoice.rentalAgreementId && !isInvoiceCancelled(invoice)),
    ...receipts.filter((receipt) => receipt.rentalAgreementId && !isReceiptCancelled(receipt)),
  ]
  const papers = groupBy(standing, ({ rentalAgreementId: id }) => id)
  const rentals = [...papers].flatMap(([id, named]) => (id && named.length > 1 ? { id } : []))
  // Nearly always there is none, and to look through all credit notes takes time.
  if (rentals.length === 0) return []
  const scan = scanRentalBilling(rentals, invoices, receipts)
  return rentals.flatMap(({ id: rentalId }) => {
    const bills = listRentalBills(rentalId, scan)
    return bills.length > 1 ? { rentalId, bills } : []
  })
}
