import { computeAssignmentBlindPayloadHash, isWorkChanged } from '../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../records/types/estimate'
import { patchFields } from '../utils/patchFields'
import { changeStoredJob } from './changeStoredJob'
import type { HistoryLine } from './writeChange'

/** Other terms are no other work: a report that nobody has changed goes on to count as unchanged. */
function keepBaselines(before: EstimateRecord, after: EstimateRecord): Partial<EstimateRecord> {
  const { estimatePayload: payload, importPayloadHash, subUpdateBaselineHash } = before
  const renew = (baseline: string | undefined) =>
    baseline && !isWorkChanged(payload, baseline)
      ? computeAssignmentBlindPayloadHash(after.estimatePayload)
      : baseline
  return {
    importPayloadHash: renew(importPayloadHash),
    subUpdateBaselineHash: renew(subUpdateBaselineHash),
  }
}

/**
 * Stores what was agreed with a principal afterwards. He learns of it with the next report, so that is
 * open again.
 */
export const storeOwnTerms = (
  id: string,
  change: (job: EstimateRecord) => EstimateRecord,
  event: (before: EstimateRecord, after: EstimateRecord) => HistoryLine,
) =>
  changeStoredJob(id, {
    right: 'always',
    change(job) {
      const changed = change(job)
      const isToldAnew = job.completionReportSentAt && job.completionSentFinal
      return patchFields(changed, {
        ...keepBaselines(job, changed),
        ...(isToldAnew && { completionSentFinal: false }),
      })
    },
    event,
  })
