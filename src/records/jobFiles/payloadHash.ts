import { stripTechnicianFields } from '../../engine/technicians/technicianFields'
import { canonicalJson } from '../../utils/json'
import { sha256Hex } from '../../utils/sha256'
import { isAuftraggeberBilledJob, isOwnReport } from '../subWork/subJobs'
import type { EstimateRecord, JobPayload } from '../types/estimate'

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

/** The work alone, whoever does it. */
export const computeWorkHash = (payload: Payload) =>
  computeAssignmentBlindPayloadHash({
    ...payload,
    techniker: undefined,
    demontageTechniker: undefined,
  })

/** Whether the work differs from the state that the hash was taken of. */
export const isWorkChanged = (payload: Payload, baseline: string) =>
  computeAssignmentBlindPayloadHash(payload) !== baseline &&
  // Jobs arrive without the names of technicians: entering one's own changes no work.
  computeWorkHash(payload) !== baseline

/**
 * Whether a received job is another one than the principal sent. Where nobody knows, it counts as
 * changed: else he would read that all is as he left it.
 */
export function isRapportModified(job: EstimateRecord) {
  // Of what was written here, the principal has sent nothing.
  if (isOwnReport(job)) return false
  return job.importPayloadHash
    ? isWorkChanged(job.estimatePayload, job.importPayloadHash)
    : isAuftraggeberBilledJob(job)
}
