import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { changeOpenJob, findJob, type OpenJob } from '../../state/openJob'
import { patchFields } from '../../utils/patchFields'
import { getEditorPayload } from '../openRecord'
import { layOnNewest } from './layOnNewest'
import type { SaveContext } from './saveContext'

/**
 * The editor goes on with the stored job, also with what others have entered in it. What was typed
 * during the save stays as typed.
 */
export async function updateEditor(save: SaveContext) {
  const { job, written } = save
  const now = findJob(job.session)
  if (!now || !written) return
  const isUntouched = now.currentEstimate === job.currentEstimate
  const currentEstimate = isUntouched ? getEditorPayload(written) : layTyped(save, now, written)
  changeOpenJob(job.session, {
    currentEstimate,
    ...(isUntouched && { untouchedEstimate: currentEstimate }),
    ...(now.selbstbehalt === job.selbstbehalt && { selbstbehalt: written.selbstbehalt }),
    currentEstimateId: save.id,
    openRecord: written,
    originalDocumentType: written.estimatePayload?.documentType ?? null,
  })
}

function layTyped({ additions, job }: SaveContext, now: OpenJob, written: EstimateRecord) {
  const before = job.currentEstimate
  const saved = { ...written, estimatePayload: patchFields(before, additions) }
  const kept = keepEntries(additions, before, now.currentEstimate)
  const typed = { ...now, currentEstimate: patchFields(now.currentEstimate, kept) }
  return layOnNewest({ ...typed, openRecord: saved }, written).job.currentEstimate
}

const NUMBER_FIELDS = ['reportNumber', 'previousDocumentNumber']

/** Leaves out what was changed meanwhile, and all rates when customer or tariff were. */
function keepEntries(additions: JobPayload, before: JobPayload, now: JobPayload): JobPayload {
  const isPricedAlike = now.customerId === before.customerId && now.profileId === before.profileId
  // For whom a report is has been settled by its first save.
  const isKept = (name: string) =>
    name === 'subJobOrigin' ||
    ((isPricedAlike || NUMBER_FIELDS.includes(name)) &&
      now[name as keyof JobPayload] === before[name as keyof JobPayload])
  return Object.fromEntries(Object.entries(additions).filter(([name]) => isKept(name)))
}
