/*
 * Deletes the surplus delegations and turns every reference to them, in jobs and in the lines of
 * statements, to the one that stays. `resolveDuplicateSubAssignments` picks them and gives a map
 * from the id of each loser to that of its survivor; both follow functions work from this map.
 * Dexie refuses tables that a transaction doesn't name, so whatever is used inside has to be in
 * its list.
 */
import { resolveDuplicateSubAssignments } from '../../records/subWork/subAssignments'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../database'
import { changeJob } from './jobs'
import { putNextVersion, withTimes } from './stampedPut'
import { deleteSubAssignment } from './subAssignments'

/** Nobody did this, so nothing moves to the top of a list. */
const AUTOMATIC = { isAutomatic: true, preserveUpdatedAt: true } as const

async function followInJobs(survivors: ReadonlyMap<string, string>) {
  const ids = await db.estimates
    .filter(({ subcontractorAssignmentId: id = '' }) => survivors.has(id))
    .primaryKeys()
  for (const jobId of ids) {
    const follow = (job: EstimateRecord): EstimateRecord => {
      const subcontractorAssignmentId = survivors.get(job.subcontractorAssignmentId ?? '')
      return subcontractorAssignmentId ? { ...job, subcontractorAssignmentId } : job
    }
    // `AUTOMATIC` doesn't ask for `awaitMirror`. Waiting for the work folder in here would let the
    // transaction end before the statements are done.
    await changeJob(jobId, follow, AUTOMATIC)
  }
  return ids.length
}

async function followInStatements(survivors: ReadonlyMap<string, string>) {
  const statements = await db.sub_billing_statements.toArray()
  const isAffected = ({ assignmentId = '' }) => survivors.has(assignmentId)
  const affected = statements.filter(({ lines = [] }) => lines.some(isAffected))
  for (const statement of affected) {
    // With a map of b to a, a line that names b now names a, and one that names c stays as it is.
    const lines = statement.lines?.map((line) => {
      const assignmentId = survivors.get(line.assignmentId ?? '')
      return assignmentId ? { ...line, assignmentId } : line
    })
    // The old time is handed over directly, as there is no `preserveUpdatedAt` step here like the
    // one in `changeJob`.
    const row = withTimes({ ...statement, ...(lines && { lines }) }, statement.updatedAt)
    await putNextVersion(db.sub_billing_statements, row, AUTOMATIC)
  }
  return affected.length
}

/**
 * Makes one delegation of several that a job has to the same subcontractor. Jobs and statements that
 * name the others name that one from then on: all of it, or nothing.
 */
export const joinSubAssignments = () =>
  db.transaction(
    'rw',
    db.sub_assignments,
    db.estimates,
    db.sub_billing_statements,
    db.auditOutbox,
    async () => {
      const rows = await db.sub_assignments.toArray()
      const { losers, loserToSurvivor, conflictEstimateIds } = resolveDuplicateSubAssignments(rows)
      const counts = { scanned: rows.length, conflicts: conflictEstimateIds.length }
      // Conflicts are reported even when there is nothing to join.
      if (losers.length === 0) return { ...counts, losers: [], jobs: 0, statements: 0 }
      for (const { id } of losers) await deleteSubAssignment(id)
      return {
        ...counts,
        losers: losers.map((row) => ({ ...row, survivorId: loserToSurvivor.get(row.id) })),
        jobs: await followInJobs(loserToSurvivor),
        statements: await followInStatements(loserToSurvivor),
      }
    },
  )
