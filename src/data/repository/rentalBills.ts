import { db } from '../database'
import type { ReceiptRecord } from '../records/receipt'
import type { RentalAgreementRecord } from '../records/rental'
import { findRentalBill } from '../rentals/rentalLock'
import { scanRentalBilling } from '../rentals/scanRentalBilling'
import { normalizeInvoiceOnRead } from './normalizeInvoiceOnRead'

/** One after the other: thousands of signatures would fill the memory. */
async function readReceiptLinks() {
  const links: ReceiptRecord[] = []
  await db.receipts.each(({ id, rentalAgreementId, receiptNumber, status }) => {
    links.push({ id, rentalAgreementId, receiptNumber, status })
  })
  return links
}

/** What bills these agreements as it is stored by now: lists in memory may lag. */
export async function readRentalBilling(rentals: readonly RentalAgreementRecord[]) {
  const [invoices, receipts] = await Promise.all([db.invoices.toArray(), readReceiptLinks()])
  return scanRentalBilling(rentals, invoices.map(normalizeInvoiceOnRead), receipts)
}

export const readRentalBill = async (rental: RentalAgreementRecord) =>
  findRentalBill(rental, await readRentalBilling([rental]))
