import { createTarget } from '../../app/state/createTarget'
import type { EstimateRecord } from '../../data/records/estimate'

type ApprovalTarget = {
  job: EstimateRecord
  /** While the customer was signing, somebody changed what he had before him. */
  isChanged?: boolean
}

/** The job that its customer approves. */
export const approvalTarget = createTarget<ApprovalTarget>()
