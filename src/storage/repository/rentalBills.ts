import { findRentalBill } from '../../records/rentals/rentalLock'
import { scanRentalBilling } from '../../records/rentals/scanRentalBilling'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { db } from '../database'

/** A receipt bills the car with its job. To read them all takes seconds: each brings its signature. */
async function readReceipts(rentals: readonly RentalAgreementRecord[]) {
  const jobIds = rentals.flatMap(({ rapportId }) => rapportId || [])
  const ofJobs = await db.receipts.where('rapportId').anyOf(jobIds).toArray()
  const known = new Set(ofJobs.map(({ id }) => id))
  const linkedIds = rentals.flatMap(({ receiptId }) =>
    receiptId && !known.has(receiptId) ? receiptId : [],
  )
  const linked = await db.receipts.bulkGet(linkedIds)
  return [...ofJobs, ...linked.filter((receipt) => receipt !== undefined)]
}

/** What bills these agreements as it is stored by now: lists in memory may lag. */
export async function readRentalBilling(rentals: readonly RentalAgreementRecord[]) {
  const [invoices, receipts] = await Promise.all([db.invoices.toArray(), readReceipts(rentals)])
  return scanRentalBilling(rentals, invoices.map(normalizeInvoiceOnRead), receipts)
}

export const readRentalBill = async (rental: RentalAgreementRecord) =>
  findRentalBill(rental, await readRentalBilling([rental]))
