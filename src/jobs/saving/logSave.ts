/*
 * Writes one line of history for a save, either for a new job or for an edit that has both a
 * stored state and a classified change. The activity is not awaited, so the save goes on without
 * its result.
 */
import { buildUserActor } from '../../data/audit/auditActors'
import { auditService } from '../../data/audit/auditService'
import type { SaveContext } from './saveContext'
import { describeCreation, describeEdit } from './saveEvent'

function describeSave({ job, stored, change, record, pricing: { texts } }: SaveContext) {
  if (stored && change) return describeEdit(stored, record, change, texts)
  return job.currentEstimateId === null ? describeCreation(record, texts) : undefined
}

/** A job that was deleted during its editing comes back without a line in the history. */
export async function logSave(save: SaveContext) {
  const event = describeSave(save)
  const { company, region = 'CH' } = save.pricing.ownSettings
  if (!event) return
  void auditService.logActivity({
    ...event,
    ...buildUserActor(company),
    entityType: 'estimate',
    entityId: save.id,
    region,
  })
}
