import { auditService } from '../../data/audit/auditService'
import type { EstimateRecord } from '../../data/records/estimate'
import { getEditPolicy } from './checkEditLock'
import type { SaveContext } from './saveContext'

/** Keeps a state of the job that the save replaces; the job then counts as the version after it. */
export async function keepState(
  save: SaveContext,
  state: EstimateRecord,
  metadata: { [name: string]: unknown },
) {
  const version = await auditService.createVersion('estimate', save.id, 'pre_edit', state, metadata)
  save.currentVersion = version.versionNumber + 1
}

/** Once others may know the price of a job, its old state stays to be looked up. */
export async function keepVersion(save: SaveContext) {
  const { stored, change } = save
  if (!stored || change?.category !== 'compliance') return
  if (!getEditPolicy(save, stored).requiresVersion) return
  const { status } = stored
  const changedFields = change.complianceFields
  await keepState(save, stored, { trigger: 'compliance_change', status, changedFields })
}
