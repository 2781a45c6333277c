import { createTarget } from '../../app/state/createTarget'
import type { EstimateRecord } from '../../data/records/estimate'
import type { RentalAgreementRecord } from '../../data/records/rental'

export type RentalTarget = {
  job: EstimateRecord
  /** The agreement that is corrected. */
  existing?: RentalAgreementRecord
  /** The agreement in whose place a new one is signed. */
  reissueOf?: RentalAgreementRecord
}

/** The replacement car that is lent to the customer of a job. */
export const rentalTarget = createTarget<RentalTarget>()

/** Why an agreement is cancelled. */
export const rentalCancellation = createTarget<RentalAgreementRecord>()

/** When the car came back. */
export const rentalReturnTarget = createTarget<RentalAgreementRecord>()
