import { isRecord } from '../../engine/values'
import { generateUUID } from '../../utils/uuid'
import type { EstimateRecord } from '../records/estimate'
import { normalizeEstimateOnRead } from '../repository/normalizeEstimateOnRead'
import { sanitizeImportedEstimate } from '../sanitizing/sanitizeEstimate'
import { type JobFileKind, withTravellingFields } from './travels'

/** An address would tell its owner who prints the job, and when. */
function withoutRemoteLogo(job: EstimateRecord) {
  for (const origin of [job.subJobOrigin, job.estimatePayload?.subJobOrigin]) {
    const branding = origin?.senderBranding
    if (branding && !branding.logoDataUrl?.startsWith('data:image/')) delete branding.logoDataUrl
  }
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
  return job ? normalizeEstimateOnRead(withoutRemoteLogo(job)) : undefined
}
