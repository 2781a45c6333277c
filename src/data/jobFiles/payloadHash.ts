import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { canonicalJson } from '../../utils/json'
import { sha256Hex } from '../../utils/sha256'
import type { EstimateRecord, JobPayload } from '../records/estimate'
import { isAuftraggeberBilledJob } from '../subWork/subJobs'

type Payload = JobPayload | undefined

/** Other releases compute it too, so nothing about it may change. */
export const computePayloadHash = (payload: Payload) =>
  sha256Hex(
    canonicalJson({
      ...payload,
      repairDate: undefined,
      listDisplayDate: undefined,
      status: undefined,
    }),
  )

/** Who does which part of the work is no change of the job. */
export const computeAssignmentBlindPayloadHash = (payload: Payload) =>
  computePayloadHash(stripTechnicianFields(payload))

/** Whether the work differs from the state that the hash was taken of. */
export function isWorkChanged(payload: Payload, baseline: string) {
  if (computeAssignmentBlindPayloadHash(payload) === baseline) return false
  // Jobs arrive without the names of technicians: entering one's own changes no work.
  const unnamed = { ...payload, techniker: undefined, demontageTechniker: undefined }
  return computeAssignmentBlindPayloadHash(unnamed) !== baseline
}

/**
 * Whether a received job is another one than the principal sent. Where nobody knows, it counts as
 * changed: else he would read that all is as he left it.
 */
export const isRapportModified = (job: EstimateRecord) =>
  job.importPayloadHash
    ? isWorkChanged(job.estimatePayload, job.importPayloadHash)
    : isAuftraggeberBilledJob(job)
