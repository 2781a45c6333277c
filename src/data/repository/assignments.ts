import { db } from '../database'
import { markerOf } from '../merging/isDeleted'
import type { AbtretungRecord } from '../records/assignment'
import { deleteRowsOfJob, deleteSideRow } from './deleteSideRows'
import type { DeletedRow } from './noteDeletion'
import { softRead } from './softRead'
import { putStamped } from './stampedPut'

export const getAssignmentForEstimate = (jobId: string) =>
  softRead(() => db.assignments.where('estimateId').equals(jobId).first(), undefined)

export const listAssignments = () => softRead(() => db.assignments.toArray(), [])

export const saveAssignment = (assignment: AbtretungRecord) =>
  putStamped(db.assignments, assignment)

export async function bulkSaveAssignments(assignments: readonly AbtretungRecord[]) {
  await db.assignments.bulkPut(assignments)
}

export const deleteAssignment = (id: string) =>
  deleteSideRow(db.assignments, { type: 'assignment', id }, deletedAssignment)

export const deletedAssignment = (row: AbtretungRecord): DeletedRow => ({
  type: 'assignment',
  ...markerOf(row),
  label: row.assignmentNumber || row.estimateId,
})

export const deleteAssignmentForEstimate = (jobId: string) =>
  deleteRowsOfJob(db.assignments, jobId, deletedAssignment)
