import { hasHostFileSystem } from '../../host/detect'
import type { AuditEvent } from '../../records/types/audit'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import type { SubAssignment } from '../../records/types/subAssignment'
import { rowsOfDocument } from '../audit/rowsOfDocument'
import { db } from '../database'
import { readAttachedRows, replaceAttachedRows } from './attachedRows'
import { addAuditOutbox } from './auditOutbox'
import { changeJob, getJob, type SaveOptions } from './jobs'
import { tellingQuota } from './photos'
import { putStamped } from './stampedPut'

/** Everything that the report of a subcontractor brings for a job of this business. */
export type ReportedWork = {
  /** The new photos of the job, from those that it has by now. */
  photos?: (stored: readonly PhotoRecord[]) => PhotoRecord[]
  /** With the job as it is stored by then. */
  assignment?: { id: string; change: (row: SubAssignment, job: EstimateRecord) => SubAssignment }
  history?: readonly AuditEvent[]
}

/** By which an event of another workshop is known again. */
const originOf = ({ metadata }: AuditEvent) => {
  const source = metadata?._importedFromSub
  return source && typeof source === 'object' && 'originalEntryId' in source
    ? source.originalEntryId
    : undefined
}

/**
 * The history that came along, without what is here already. Belongs into the transaction of the job,
 * which has to name `db.activity_logs` and `db.auditOutbox` too.
 */
export async function addReportedHistory(jobId: string, events: readonly AuditEvent[] = []) {
  if (events.length === 0) return
  const stored = await rowsOfDocument(db.activity_logs, 'estimate', jobId).toArray()
  const known = new Set(stored.map(originOf))
  const fresh = events.filter((event) => !known.has(originOf(event)))
  await db.activity_logs.bulkAdd(fresh)
  if (!hasHostFileSystem()) return
  await addAuditOutbox(
    ...fresh.flatMap((event) => [
      { kind: 'global', event } as const,
      { kind: 'estimate', event, estimateId: jobId } as const,
    ]),
  )
}

async function changeAssignment(
  { id, change }: NonNullable<ReportedWork['assignment']>,
  job: EstimateRecord,
) {
  const row = await db.sub_assignments.get(id)
  if (row) await putStamped(db.sub_assignments, change(row, job))
}

/** Changes a job together with all that a report brings for it: everything or nothing. */
export const changeReportedJob = (
  id: string,
  change: (job: EstimateRecord) => EstimateRecord,
  options: SaveOptions,
  { photos, assignment, history }: ReportedWork,
) => {
  const { estimates, sub_assignments, activity_logs, auditOutbox } = db
  const tables = [estimates, db.photos, sub_assignments, activity_logs, auditOutbox]
  return tellingQuota(() =>
    db.transaction('rw', tables, async () => {
      const job = await changeJob(id, change, options)
      if (!job) return undefined
      const stored = photos && (await readAttachedRows(db.photos, id))
      if (photos && stored) await replaceAttachedRows(db.photos, id, photos(stored))
      if (assignment) await changeAssignment(assignment, job)
      await addReportedHistory(id, history)
      return getJob(id)
    }),
  )
}

/** Live and archived ones, by the start of their number. */
export const listJobsNumbered = (start: string) =>
  db.estimates.where('reportNumber').startsWith(start).toArray()

const HOUR_MS = 60 * 60 * 1000

/** Those of the last hour, for who looks again for what another window may have added meanwhile. */
export const listNewJobs = () => {
  const since = new Date(Date.now() - HOUR_MS).toISOString()
  return db.estimates.where('createdAt').above(since).toArray()
}
