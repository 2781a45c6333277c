import type { EstimateRecord } from '../types/estimate'

/** Also where the new price came from a device that didn't know of the approval yet. */
export const isChangedAfterApproval = ({
  changedAfterApproval,
  customerApprovalSnapshot: { total } = {},
  totalCHF = 0,
}: EstimateRecord) => Boolean(changedAfterApproval) || (total !== undefined && total !== totalCHF)
