import Dexie from 'dexie'
import { markerOf } from '../../records/merging/isDeleted'
import { fitAssignmentShape } from '../../records/sanitizing/assignmentShape'
import type { AbtretungRecord } from '../../records/types/assignment'
import { db } from '../database'
import { noteWrite } from '../writtenRows'
import { deleteRowsOfJob, deleteSideRow } from './deleteSideRows'
import { iterateAllRows } from './iterateAllRows'
import type { DeletedRow } from './noteDeletion'
import { softRead } from './softRead'
import { putStamped } from './stampedPut'
import { noteWaitingFile } from './waitingFiles'

const ofJob = (jobId: string) => db.assignments.where('estimateId').equals(jobId)

/**
 * Fails when it can't be read. Two devices may each have made one for a job: the lower id counts,
 * everywhere.
 */
export async function readAssignmentOfJob(jobId: string) {
  const assignment = await ofJob(jobId).first()
  return assignment && fitAssignmentShape(assignment)
}

export const getAssignmentForEstimate = (jobId: string) =>
  softRead(() => readAssignmentOfJob(jobId), undefined)

export const listAssignments = () => softRead(() => db.assignments.toArray(), [])

/**
 * Each record holds a signature, so in pages. The index gives its keys one by one, and while the
 * window has other work thousands of them take minutes.
 */
export async function listAssignedJobIds() {
  const ids = new Set<string>()
  const onUnreadable = (count: number, failure: unknown) =>
    console.warn(`[claims] ${count} assignments can't be read`, failure)
  for await (const { estimateId } of iterateAllRows(db.assignments, { onUnreadable })) {
    if (estimateId) ids.add(estimateId)
  }
  return [...ids]
}

export const saveAssignment = (assignment: AbtretungRecord) =>
  putStamped(db.assignments, assignment)

/**
 * The printed page lies in the folder of the job, which follows by the job alone. A plain browser's
 * folder follows whatever is told as written.
 */
async function noteJobFolder(assignment: AbtretungRecord | undefined) {
  const jobId = assignment?.estimateId
  if (!jobId) return assignment
  noteWrite(Dexie.currentTransaction.idbtrans, 'estimates', new Set([jobId]))
  await noteWaitingFile('estimates', jobId)
  return assignment
}

/** Nothing when the job has one by now; then that one stays as it is. */
export const addAssignment = (assignment: AbtretungRecord & { estimateId: string }) =>
  db.transaction('rw', db.assignments, async () => {
    const isTaken = (await ofJob(assignment.estimateId).count()) > 0
    return isTaken ? undefined : noteJobFolder(await saveAssignment(assignment))
  })

/** Changes it as it is stored by now. Nothing when it is gone, or `change` leaves it as it is. */
export const changeAssignment = (
  id: string,
  change: (assignment: AbtretungRecord) => AbtretungRecord | undefined,
) =>
  db.transaction('rw', db.assignments, async () => {
    const stored = await db.assignments.get(id)
    const changed = stored && change(fitAssignmentShape(stored))
    return changed && noteJobFolder(await saveAssignment(changed))
  })

export async function bulkSaveAssignments(assignments: readonly AbtretungRecord[]) {
  await db.assignments.bulkPut(assignments)
}

export const deleteAssignment = (id: string) =>
  db.transaction('rw', [db.assignments, db.auditOutbox], async () => {
    const stored = await db.assignments.get(id).catch(() => undefined)
    await deleteSideRow(db.assignments, { type: 'assignment', id }, deletedAssignment)
    await noteJobFolder(stored)
  })

/**
 * For an assignment that came from another device. Where the job has one of this device too, its folder
 * may hold the page of the one that doesn't count.
 */
export async function settleAssignmentFiles(assignment: AbtretungRecord) {
  const { estimateId: jobId } = assignment
  if (jobId && (await ofJob(jobId).count()) > 1) await noteWaitingFile('estimates', jobId)
}

export const deletedAssignment = (row: AbtretungRecord): DeletedRow => ({
  type: 'assignment',
  ...markerOf(row),
  label: row.assignmentNumber || row.estimateId,
})

export const deleteAssignmentForEstimate = (jobId: string) =>
  deleteRowsOfJob(db.assignments, jobId, deletedAssignment)
