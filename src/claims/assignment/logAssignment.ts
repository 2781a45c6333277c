import { logHistory } from '../../jobs/writeChange'
import type { AbtretungRecord } from '../../records/types/assignment'
import { currentTexts } from '../../storage/stores/currentTexts'

const ASSIGNMENT = { entityType: 'assignment' } as const

type Signing = {
  isNew: boolean
  /** The claim number that the job got from it. */
  backfilled: string | undefined
}

/** The story of the job tells of it, and so does the log of the job itself. */
export function logAssignment(assignment: AbtretungRecord, { isNew, backfilled }: Signing) {
  const { id, estimateId = '', assignmentNumber, status, reportNumber } = assignment
  const t = currentTexts()
  const name = `${t.abtretungserklaerung} ${assignmentNumber}`
  logHistory(ASSIGNMENT, id, () => ({
    eventCategory: 'document',
    eventName: isNew ? 'document.created' : 'document.signed',
    severity: 'info',
    summary: `${name} ${isNew ? t.auditCreated : t.statusUnterschrieben.toLowerCase()}`,
    metadata: { assignmentNumber, estimateId, status },
  }))
  logHistory({ entityType: 'estimate' }, estimateId, () => ({
    eventCategory: 'lifecycle',
    eventName: isNew ? 'abtretung.created' : 'abtretung.updated',
    severity: 'info',
    summary: `${name} ${isNew ? t.auditCreated : t.auditUpdated} (${reportNumber})`,
    metadata: {
      ...{ assignmentNumber, reportNumber, status },
      insuranceCompany: assignment.insuranceCompany,
      ...(backfilled && { schadenNrBackfilled: backfilled }),
    },
  }))
}

export function logDeletedAssignment({ id, assignmentNumber }: AbtretungRecord) {
  const t = currentTexts()
  logHistory(ASSIGNMENT, id, () => ({
    eventCategory: 'lifecycle',
    eventName: 'document.deleted',
    severity: 'warning',
    summary: `${t.abtretungserklaerung} ${assignmentNumber} ${t.auditDeleted}`,
    metadata: { assignmentNumber },
  }))
}
