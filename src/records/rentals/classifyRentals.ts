import type { RentalAgreementRecord } from '../types/rental'
import { isInvoiceBilledRental } from './billRental'
import { pickRentalForSplitInvoice, type RentalPickContext } from './pickRental'
import type { RentalReason } from './rentalBilling'

export type RentalClassification = {
  /** The car that the document bills. */
  pick: RentalAgreementRecord | null
  extraEligibleCount: number
  /** Not billed because nobody knows their end yet. */
  openEndedIntent: RentalAgreementRecord[]
  droppedIneligible: { rental: RentalAgreementRecord; reason: RentalReason }[]
}

/** What becomes of the cars of a job that is billed. Those that are paid in cash are left out. */
export function classifyRentalsForAutoBill(
  rentals: readonly RentalAgreementRecord[],
  context: RentalPickContext,
): RentalClassification {
  const { pick, candidates, extraEligibleCount } = pickRentalForSplitInvoice(
    rentals.filter(isInvoiceBilledRental),
    context,
  )
  const refused = candidates.flatMap(({ rental, reason }) => (reason ? { rental, reason } : []))
  return {
    pick,
    extraEligibleCount,
    openEndedIntent: refused.flatMap((one) => (one.reason === 'open_ended' ? one.rental : [])),
    droppedIneligible: refused.filter(({ reason }) => reason !== 'open_ended'),
  }
}
