import type { VatStatus } from '../invoicing/fromJobs/chooseVatStatus'
import type { RentalBilling } from '../invoicing/rentals/findRentalToBill'
import type { readInsurerShare } from '../jobs/insurance/readInsurerShare'
import type { EstimateRecord } from '../records/types/estimate'
import { createTarget } from '../state/createTarget'
import type { ReceiptBill } from './describeBill'

export type ReceiptTarget = {
  job: EstimateRecord
  /** As the customer is shown it. */
  bill: ReceiptBill
  /** Which replacement car is on it, and which ones are not. */
  rentals: RentalBilling
  /** Whether VAT is charged, where the business has changed it since the customer was told a price. */
  status: VatStatus
  /** An insurer was to pay for some of it. */
  insurer?: Awaited<ReturnType<typeof readInsurerShare>>
  /** The amounts are no longer those that were shown before. */
  staleAckRequired?: boolean
}

/** The job that is paid on the spot. */
export const quittungRapportTarget = createTarget<ReceiptTarget>()
