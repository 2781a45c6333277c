import { findRentalBill } from '../../records/rentals/rentalLock'
import { scanRentalBilling } from '../../records/rentals/scanRentalBilling'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { db } from '../database'
import { getInvoice, listCreditNotesFor, listInvoicesBy } from './invoices'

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

/** With their credit notes: a car is free again once all of its bill is credited. */
async function readInvoices(rentals: readonly RentalAgreementRecord[]) {
  const linkedIds = rentals.flatMap(({ invoiceId }) => invoiceId || [])
  const ids = rentals.map(({ id }) => id)
  const bills = [
    ...(await listInvoicesBy('rentalAgreementId', ids)),
    ...(await listInvoicesBy('id', linkedIds)),
  ]
  const credits = await listCreditNotesFor(...bills.map(({ id }) => id))
  return [...new Map([...bills, ...credits].map((invoice) => [invoice.id, invoice])).values()]
}

/** What bills these agreements as it is stored by now: lists in memory may lag. */
export async function readRentalBilling(rentals: readonly RentalAgreementRecord[]) {
  const [invoices, receipts] = await Promise.all([readInvoices(rentals), readReceipts(rentals)])
  return scanRentalBilling(rentals, invoices, receipts)
}

export const readRentalBill = async (rental: RentalAgreementRecord) =>
  findRentalBill(rental, await readRentalBilling([rental]))

/** The documents that the agreement links. */
export async function readLinkedBills({ invoiceId = '', receiptId = '' }: RentalAgreementRecord) {
  const [invoice, receipt] = await Promise.all([getInvoice(invoiceId), db.receipts.get(receiptId)])
  return { invoice, receipt }
}
