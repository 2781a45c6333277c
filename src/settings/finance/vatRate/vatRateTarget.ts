import type { EstimateRecord } from '../../../records/types/estimate'
import { createTarget } from '../../../state/createTarget'

/** Jobs that were priced at another VAT rate than the one that the business charges by now. */
export type JobsOfOtherRate = {
  vatRate: number
  /** Nobody has done the work yet, so it will be taxed by the new rate. */
  open: readonly EstimateRecord[]
  /** Most of them were done under the old one. */
  done: readonly EstimateRecord[]
}

export const vatRateTarget = createTarget<JobsOfOtherRate>()
