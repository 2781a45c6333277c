import { db } from '../database'
import { markerOf } from '../merging/isDeleted'
import type { EstimateRecord } from '../records/estimate'
import { announceDeletion } from './announceDeletion'
import { deletedAssignment } from './assignments'
import { takeRowsOfJob } from './deleteRowsOfJob'
import { deletedWorkflow } from './insuranceWorkflows'
import { getJob } from './jobs'

/**
 * Deletes a job with all that hangs on it, or nothing. Its versions, mails and history stay. `check`
 * throws when the job, as it stands by now, must not be deleted. Answers with the job as it was then.
 */
export async function removeJob(id: string, check?: (job: EstimateRecord) => void) {
  const { estimates, photos, documents, assignments, sub_assignments, insurance_workflows } = db
  const tables = [estimates, photos, documents, assignments, sub_assignments, insurance_workflows]
  const removed = await db.transaction('rw', tables, async () => {
    const job = await getJob(id)
    if (job) check?.(job)
    await estimates.delete(id)
    for (const table of [photos, documents]) await table.where('estimateId').equals(id).delete()
    return {
      job,
      label: job?.reportNumber || id,
      claims: await takeRowsOfJob(assignments, id),
      delegations: await takeRowsOfJob(sub_assignments, id),
      cases: await takeRowsOfJob(insurance_workflows, id),
    }
  })
  const { job, label, claims, delegations, cases } = removed
  if (claims.length > 0) await announceDeletion('assignments', claims.map(deletedAssignment))
  if (delegations.length > 0) {
    const rows = delegations.map(
      (row) => ({ type: 'sub_assignment', ...markerOf(row), label }) as const,
    )
    await announceDeletion('sub_assignments', rows)
  }
  if (cases.length > 0) {
    await announceDeletion('insurance_workflows', cases.map(deletedWorkflow))
  }
  return job
}
