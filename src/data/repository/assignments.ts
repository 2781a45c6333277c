import { db } from '../database'
import { markerOf } from '../merging/isDeleted'
import type { AbtretungRecord } from '../records/assignment'
import { announceDeletion, type DeletedRow } from './announceDeletion'
import { deleteRowsOfJob } from './deleteRowsOfJob'
import { remirrorTable } from './remirrorTable'
import { softRead } from './softRead'
import { putStamped } from './stampedPut'

export const getAssignmentForEstimate = (jobId: string) =>
  softRead(() => db.assignments.where('estimateId').equals(jobId).first(), undefined)

export const listAssignments = () => softRead(() => db.assignments.toArray(), [])

export async function saveAssignment(assignment: AbtretungRecord) {
  const stored = await putStamped(db.assignments, assignment)
  void remirrorTable('assignments')
  return stored
}

export async function bulkSaveAssignments(assignments: readonly AbtretungRecord[]) {
  await db.assignments.bulkPut(assignments)
}

export async function deleteAssignment(id: string) {
  const row = await softRead(() => db.assignments.get(id), undefined)
  await db.assignments.delete(id)
  await announceDeletion('assignments', [row ? deletedAssignment(row) : { type: 'assignment', id }])
}

export const deletedAssignment = (row: AbtretungRecord): DeletedRow => ({
  type: 'assignment',
  ...markerOf(row),
  label: row.assignmentNumber || row.estimateId,
})

export const deleteAssignmentForEstimate = (jobId: string) =>
  deleteRowsOfJob(db.assignments, jobId, deletedAssignment)
