import { changeOpenJob, findJob } from '../../app/state/openJob'
import type { JobPayload } from '../../data/records/estimate'
import { patchFields } from '../../utils/patchFields'
import type { SaveContext } from './saveContext'

/** The editor goes on with the stored job. What was typed during the save stays as typed. */
export async function updateEditor(save: SaveContext) {
  const { session, currentEstimate: before } = save.job
  const now = findJob(session)?.currentEstimate
  if (!now) return
  const currentEstimate = patchFields(now, keepEntries(save.additions, before, now))
  changeOpenJob(session, {
    currentEstimate,
    ...(now === before && { untouchedEstimate: currentEstimate }),
    currentEstimateId: save.id,
    openRecord: save.written ?? null,
    originalDocumentType: save.payload.documentType ?? null,
    ...(save.isOtherReplaced && { peerChangedCurrentRecord: false }),
  })
}

const NUMBER_FIELDS = ['reportNumber', 'previousDocumentNumber']

/** Leaves out what was changed meanwhile, and all rates when customer or tariff were. */
function keepEntries(additions: JobPayload, before: JobPayload, now: JobPayload): JobPayload {
  const isPricedAlike = now.customerId === before.customerId && now.profileId === before.profileId
  const isKept = (name: string) =>
    (isPricedAlike || NUMBER_FIELDS.includes(name)) &&
    now[name as keyof JobPayload] === before[name as keyof JobPayload]
  return Object.fromEntries(Object.entries(additions).filter(([name]) => isKept(name)))
}
