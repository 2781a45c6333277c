/*
 * Writes the history entries for creating, signing and deleting an assignment. A signing is logged
 * twice, under the assignment and under its job, each with its own category and event name. Both
 * functions take the record as stored, so they belong after the storage call has succeeded.
 */
import { logHistory } from '../../jobs/writeChange'
import type { AbtretungRecord } from '../../records/types/assignment'

const ASSIGNMENT = { entityType: 'assignment' } as const

type Signing = {
  /**
   * True if no record existed before. One that was stored unsigned and is signed now counts as not
   * new, and is logged as signed and updated.
   */
  isNew: boolean
  /** The claim number that the job got from it. */
  backfilled: string | undefined
}

/** The story of the job tells of it, and so does the log of the job itself. */
export function logAssignment(assignment: AbtretungRecord, { isNew, backfilled }: Signing) {
  const { id, estimateId = '', assignmentNumber, status, reportNumber } = assignment
  logHistory(ASSIGNMENT, id, (t) => ({
    eventCategory: 'document',
    eventName: isNew ? 'document.created' : 'document.signed',
    severity: 'info',
    summary: `${t.abtretungserklaerung} ${assignmentNumber} ${isNew ? t.auditCreated : t.auditSigned}`,
    metadata: { assignmentNumber, estimateId, status },
  }))
  // The number that the job received is added to the metadata just when there is one; otherwise
  // the key is absent.
  logHistory({ entityType: 'estimate' }, estimateId, (t) => ({
    eventCategory: 'lifecycle',
    eventName: isNew ? 'abtretung.created' : 'abtretung.updated',
    severity: 'info',
    summary: `${t.abtretungserklaerung} ${assignmentNumber} ${isNew ? t.auditCreated : t.auditUpdated} (${reportNumber})`,
    metadata: {
      ...{ assignmentNumber, reportNumber, status },
      insuranceCompany: assignment.insuranceCompany,
      ...(backfilled && { schadenNrBackfilled: backfilled }),
    },
  }))
}

export function logDeletedAssignment({ id, assignmentNumber }: AbtretungRecord) {
  // Goes to the history of the assignment alone; the job gets no entry for a deletion.
  logHistory(ASSIGNMENT, id, (t) => ({
    eventCategory: 'lifecycle',
    eventName: 'document.deleted',
    severity: 'warning',
    summary: `${t.abtretungserklaerung} ${assignmentNumber} ${t.auditDeleted}`,
    metadata: { assignmentNumber },
  }))
}
