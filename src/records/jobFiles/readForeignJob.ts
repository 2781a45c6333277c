import { isRecord } from '../../engine/values'
import { generateUUID } from '../../utils/uuid'
import { normalizeEstimateOnRead } from '../sanitizing/normalizeEstimateOnRead'
import { sanitizeImportedEstimate } from '../sanitizing/sanitizeEstimate'
import type { EstimateRecord } from '../types/estimate'
import { isSafeImage, keepOnlySafeLogo } from './foreignLogo'
import { type JobFileKind, withTravellingFields } from './travels'

function withSafeImages(job: EstimateRecord) {
  keepOnlySafeLogo(job.subJobOrigin?.senderBranding)
  keepOnlySafeLogo(job.estimatePayload?.subJobOrigin?.senderBranding)
  const isTyped = job.customerApprovalSignatureType === 'typed'
  if (!isTyped && !isSafeImage(job.customerApprovalSignature)) delete job.customerApprovalSignature
  return job
}

/**
 * The one way in for a job that another workshop wrote: under an id of its own, with the types that the
 * application counts on, and without what is never to go along. Nothing when the value is no job.
 */
export function readForeignJob(value: unknown, kind: JobFileKind, region: string) {
  if (!isRecord(value) || !isRecord(value.estimatePayload)) return undefined
  const job = sanitizeImportedEstimate({
    ...structuredClone(withTravellingFields(value, kind)),
    id: generateUUID(),
    region,
  })
  return job ? normalizeEstimateOnRead(withSafeImages(job)) : undefined
}
