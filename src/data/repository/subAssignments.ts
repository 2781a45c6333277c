import { db } from '../database'
import { markerOf } from '../merging/isDeleted'
import type { PartyId } from '../records/stamp'
import type { SubAssignment } from '../records/subAssignment'
import { pickSubAssignmentWinner } from '../subWork/subAssignments'
import { announceDeletion } from './announceDeletion'
import { deleteRowsOfJob } from './deleteRowsOfJob'
import { getJob } from './jobs'
import { remirrorTable } from './remirrorTable'
import { softRead } from './softRead'
import { putStampedInPlace } from './stampedPut'

export const getSubAssignment = (id: string) =>
  softRead(() => db.sub_assignments.get(id), undefined)

export const listSubAssignments = () => softRead(() => db.sub_assignments.toArray(), [])

export const getSubAssignmentsForSubcontractor = (subcontractorId: PartyId) =>
  softRead(() => db.sub_assignments.where('subcontractorId').equals(subcontractorId).toArray(), [])

export const getSubAssignmentRowsForEstimate = (jobId: string) =>
  softRead(() => db.sub_assignments.where('estimateId').equals(jobId).toArray(), [])

/** The row that counts where devices have created several. */
export const getSubAssignmentForEstimate = async (jobId: string) =>
  pickSubAssignmentWinner(await getSubAssignmentRowsForEstimate(jobId))

export async function saveSubAssignment(assignment: SubAssignment) {
  await putStampedInPlace(db.sub_assignments, assignment)
  void remirrorTable('sub_assignments')
  return assignment
}

export async function bulkSaveSubAssignments(assignments: readonly SubAssignment[]) {
  await db.sub_assignments.bulkPut(assignments)
}

async function labelOf(row: SubAssignment | undefined) {
  const jobId = row?.estimateId
  if (!jobId) return undefined
  const job = await softRead(() => getJob(jobId), undefined)
  return job?.reportNumber || jobId
}

/** `skipVaultPlumbing` deletes the row alone: the caller tells the other devices itself. */
export async function deleteSubAssignment(
  id: string,
  options: { skipVaultPlumbing?: boolean } = {},
) {
  if (options.skipVaultPlumbing) return db.sub_assignments.delete(id)
  const row = await getSubAssignment(id)
  const label = await labelOf(row)
  await db.sub_assignments.delete(id)
  return announceDeletion('sub_assignments', [
    { type: 'sub_assignment', ...(row ? markerOf(row) : { id }), label },
  ])
}

export async function deleteSubAssignmentsForEstimate(jobId: string) {
  const label = await labelOf({ id: '', estimateId: jobId })
  await deleteRowsOfJob(db.sub_assignments, jobId, (row) => ({
    type: 'sub_assignment',
    ...markerOf(row),
    label,
  }))
}
