import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../database'
import { deletedAssignment } from './assignments'
import { deleteRowsOfJob } from './deleteSideRows'
import { deletedWorkflow } from './insuranceWorkflows'
import { getJob } from './jobs'
import { forgetAllLeftFiles } from './leftFiles'
import type { DeletedRow } from './noteDeletion'
import { type MarkerFields, noteRemoval } from './noteRemoval'
import { deletedSubAssignment } from './subAssignments'

export type JobRemoval = {
  check?: (job: EstimateRecord) => void
  /** What the other devices are told of its number. */
  markerFields?: MarkerFields
  /** What an insurer was told of the damage stays to be looked up. */
  keepsInsuranceCase?: boolean
}

/**
 * Deletes a job with all that hangs on it, or nothing. Its versions, mails and history stay. `check`
 * throws when the job, as it stands by now, must not be deleted. Answers with the job as it was then.
 */
export async function removeJob(id: string, removal: JobRemoval = {}) {
  const { check, markerFields, keepsInsuranceCase = false } = removal
  const { estimates, photos, documents, assignments, sub_assignments, insurance_workflows } = db
  const own = [estimates, photos, documents]
  const beside = [assignments, sub_assignments, insurance_workflows, db.auditOutbox]
  const withJob =
    <Row>(describe: (row: Row) => DeletedRow) =>
    (row: Row) => ({ ...describe(row), withJob: id })
  return db.transaction('rw', [...own, ...beside], async () => {
    const job = await getJob(id)
    if (job) check?.(job)
    await estimates.delete(id)
    if (job) await noteRemoval('estimates', job, markerFields)
    for (const table of [photos, documents]) await table.where('estimateId').equals(id).delete()
    await forgetAllLeftFiles(id)
    await deleteRowsOfJob(assignments, id, withJob(deletedAssignment))
    const label = job?.reportNumber || id
    await deleteRowsOfJob(sub_assignments, id, withJob(deletedSubAssignment(label)))
    if (!keepsInsuranceCase)
      await deleteRowsOfJob(insurance_workflows, id, withJob(deletedWorkflow))
    return job
  })
}
