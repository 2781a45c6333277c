import type { JobPayload } from '../records/types/estimate'
import type { OpenJob } from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { canonicalJson } from '../utils/json'
import { getEditorFields } from './openRecord'

/**
 * Entries as their window left them. When the browser died right after a save, they are stored
 * though the window never learnt so: they then have nothing left to save.
 */
export async function catchUpWithSave(job: OpenJob): Promise<OpenJob> {
  const isNew = job.currentEstimateId === null
  const stored = await estimateRepo.get(job.currentEstimateId ?? job.newId)
  if (!stored) return job
  const fields = getEditorFields(stored)
  // Only its own save knew the id of a new job, and took up the last key too.
  if (!isNew && !isStoredIn(fields, job)) return job
  const saved = { ...job, ...fields, untouchedEstimate: fields.currentEstimate }
  return isNew ? { ...saved, ...(await findMissingFiles(job)) } : saved
}

function isStoredIn(stored: Pick<OpenJob, 'currentEstimate' | 'selbstbehalt'>, job: OpenJob) {
  const { currentEstimate: now, untouchedEstimate: before } = job
  const names = Object.keys({ ...before, ...now }) as (keyof JobPayload)[]
  const isStored = (name: keyof JobPayload) =>
    now[name] === before[name] ||
    canonicalJson(now[name]) === canonicalJson(stored.currentEstimate[name])
  return stored.selbstbehalt === job.selbstbehalt && names.every(isStored)
}

/** They are stored after the job, and photos take a while. */
async function findMissingFiles({ newId, attachedPhotos, attachedDocuments }: OpenJob) {
  const { photos, documents } = await estimateRepo.readAttachments(newId)
  return {
    attachedPhotos: addMissing(photos, attachedPhotos),
    attachedDocuments: addMissing(documents, attachedDocuments),
    untouchedPhotos: photos,
    untouchedDocuments: documents,
  }
}

const addMissing = <Row extends { id: string }>(stored: Row[], attached: readonly Row[] = []) => [
  ...stored,
  ...attached.filter(({ id }) => !stored.some((row) => row.id === id)),
]
