/*
 * Drafts the text of a receipt mail together with the papers that can be added to it. The receipt
 * itself is not among them, and nothing is shown or sent here.
 */
import type { ResolvedCustomer } from '../../records/contacts/customerResolution'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import type { ReceiptRecord } from '../../records/types/receipt'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { offerReport } from '../jobMails/offerReport'
import { offerRental } from '../rentalMails/offerRental'
import { writeReceiptMail } from './writeReceiptMail'

/** The customer may want to know what he has paid: the report and what was lent are offered too. */
export async function draftReceiptMail(
  receipt: ReceiptRecord,
  job: EstimateRecord | undefined,
  customer: ResolvedCustomer,
) {
  // Looked up by the receipt's own job id, so rentals are offered even when job is undefined.
  // Cancelled ones are left out below.
  const rentals = await estimateRepo.listRentalsForRapport(receipt.rapportId ?? '')
  return {
    ...writeReceiptMail(receipt, job, customer),
    offered: [
      ...(job ? [offerReport(job, customer.cust, hasDiscount(job))] : []),
      ...rentals.filter(({ status }) => status !== 'cancelled').map(offerRental),
    ],
  }
}
