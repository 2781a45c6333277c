import { markerOf } from '../../records/merging/isDeleted'
import { pickSubAssignmentWinner } from '../../records/subWork/subAssignments'
import type { PartyId } from '../../records/types/stamp'
import type { SubAssignment } from '../../records/types/subAssignment'
import { db } from '../database'
import { deleteRowsOfJob, deleteSideRow } from './deleteSideRows'
import { getJob } from './jobs'
import type { DeletedRow } from './noteDeletion'
import { softRead } from './softRead'
import { putStamped, putStampedInPlace, type SaveKind } from './stampedPut'

export const getSubAssignment = (id: string) =>
  softRead(() => db.sub_assignments.get(id), undefined)

export const listSubAssignments = () => softRead(() => db.sub_assignments.toArray(), [])

export const getSubAssignmentsForSubcontractor = (subcontractorId: PartyId) =>
  softRead(() => db.sub_assignments.where('subcontractorId').equals(subcontractorId).toArray(), [])

/** Fails when they can't be read: nobody assigns or removes anything then. */
export const readSubAssignmentsOfJob = (jobId: string) =>
  db.sub_assignments.where('estimateId').equals(jobId).toArray()

export const getSubAssignmentRowsForEstimate = (jobId: string) =>
  softRead(() => readSubAssignmentsOfJob(jobId), [])

/** The row that counts where devices have created several. */
export const getSubAssignmentForEstimate = async (jobId: string) =>
  pickSubAssignmentWinner(await getSubAssignmentRowsForEstimate(jobId))

export const saveSubAssignment = (assignment: SubAssignment) =>
  putStampedInPlace(db.sub_assignments, assignment)

/** Changes the delegation as it is stored by now. Nothing when it is gone. */
export const changeSubAssignment = (
  id: string,
  change: (assignment: SubAssignment) => SubAssignment,
  kind: SaveKind = {},
) =>
  db.transaction('rw', db.sub_assignments, async () => {
    const assignment = await db.sub_assignments.get(id)
    return assignment && putStamped(db.sub_assignments, change(assignment), kind)
  })

export async function bulkSaveSubAssignments(assignments: readonly SubAssignment[]) {
  await db.sub_assignments.bulkPut(assignments)
}

async function labelOf(row: SubAssignment | undefined) {
  const jobId = row?.estimateId
  if (!jobId) return undefined
  const job = await softRead(() => getJob(jobId), undefined)
  return job?.reportNumber || jobId
}

export const deletedSubAssignment =
  (label: string | undefined) =>
  (row: SubAssignment): DeletedRow => ({ type: 'sub_assignment', ...markerOf(row), label })

export async function deleteSubAssignment(id: string) {
  const label = await labelOf(await getSubAssignment(id))
  const unknown = { type: 'sub_assignment', id } as const
  await deleteSideRow(db.sub_assignments, unknown, deletedSubAssignment(label))
}

/**
 * Of a job that is gone for good. Should it come back all the same, its delegations come with it.
 * Answers with those that were deleted.
 */
export const deleteSubAssignmentsOfLostJob = (jobId: string) =>
  db.transaction('rw', db.sub_assignments, db.estimates, db.auditOutbox, async () => {
    if (await db.estimates.get(jobId)) return []
    const rows = await readSubAssignmentsOfJob(jobId)
    const describe = deletedSubAssignment(jobId)
    await deleteRowsOfJob(db.sub_assignments, jobId, (row) => ({
      ...describe(row),
      withJob: jobId,
    }))
    return rows
  })
