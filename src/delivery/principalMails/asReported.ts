import { computeAssignmentBlindPayloadHash } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../../records/types/estimate'

/** By it a later change here is told from the report that the principal has. His own jobs he knows anyway. */
export const asReported = ({
  subJobOrigin,
  estimatePayload,
}: EstimateRecord): Pick<EstimateRecord, 'subUpdateBaselineHash'> =>
  subJobOrigin?.subOriginKind === 'sub_originated'
    ? { subUpdateBaselineHash: computeAssignmentBlindPayloadHash(estimatePayload) }
    : {}
