import type { RentalBill } from '../../records/rentals/rentalLock'
import type { EstimateRecord } from '../../records/types/estimate'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { createTarget } from '../../state/createTarget'

export type RentalTarget = {
  job: EstimateRecord
  /** The agreement that is corrected. */
  existing?: RentalAgreementRecord
  /** The agreement in whose place a new one is signed. */
  reissueOf?: RentalAgreementRecord
  /** The document that bills the car: its period, price and car stay as they are. */
  bill?: RentalBill | undefined
  /** What the business agrees on as a rule, in the language of the paper. */
  usualTerms?: string
  /** As the last car was paid for. */
  usualPayment?: RentalAgreementRecord['paymentMethod']
}

/** The replacement car that is lent to the customer of a job. */
export const rentalTarget = createTarget<RentalTarget>()

/** Why an agreement is cancelled. */
export const rentalCancellation = createTarget<RentalAgreementRecord>()

/** When the car came back. */
export const rentalReturnTarget = createTarget<RentalAgreementRecord>()
