import type { SubAssignment } from '../../records/types/subAssignment'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { type StoredChange, writeChange } from '../writeChange'

/** Nothing locks a delegation but what `check` refuses; its history is joined to that of the job. */
export const STORED_SUB_ASSIGNMENTS = {
  entityType: 'sub_assignment',
  read: estimateRepo.getSubAssignment,
  write: estimateRepo.changeSubAssignment,
  keep: () => undefined,
} as const

/** Changes the delegation as it is stored by now. Throws what to tell the user when it is gone. */
export async function changeSubAssignment(id: string, change: StoredChange<SubAssignment>) {
  const written = await writeChange(STORED_SUB_ASSIGNMENTS, id, change)
  if (!written) throw new Error(currentTexts().subAssignmentGone)
  return written
}
