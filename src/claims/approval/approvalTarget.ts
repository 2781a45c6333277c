import type { EstimateRecord } from '../../records/types/estimate'
import { createTarget } from '../../state/createTarget'

type ApprovalTarget = {
  job: EstimateRecord
  /** While the customer was signing, somebody changed what he had before him. */
  isChanged?: boolean
}

/** The job that its customer approves. */
export const approvalTarget = createTarget<ApprovalTarget>()
