/*
 * Puts the line of a rental agreement on a draft and sums up all lines anew. It returns a new
 * record and stores nothing, so the caller has to save it.
 */
import { sumUpLines } from '../../records/invoices/sumUpLines'
import { buildRentalInvoiceLine, buildRentalSnapshotFields } from '../../records/rentals/billRental'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'

/** The draft of an invoice bills the replacement car too. */
export function addRental(
  draft: InvoiceRecord,
  rental: RentalAgreementRecord,
  region: string | undefined,
): InvoiceRecord {
  const { lines = [], totals, currency = '' } = draft
  // A draft without a rate counts as one without VAT, because chargesVat below is derived from it.
  const { vatRate = 0 } = totals ?? {}
  const all = [...lines, buildRentalInvoiceLine(rental)]
  // The rental fields are spread last and win over equal ones in the customer snapshot.
  return {
    ...draft,
    lines: all,
    totals: sumUpLines(all, { vatRate, chargesVat: vatRate > 0, currency, region }),
    customerSnapshot: { ...draft.customerSnapshot, ...buildRentalSnapshotFields(rental) },
    rentalAgreementId: rental.id,
    rentalAutoAdded: true,
  }
}
