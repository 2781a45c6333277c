import type { Table } from 'dexie'
import type { StampedRows } from '../../records/merging/recordParts'
import { type TablesWith, tablesWith } from '../../records/recordFacts'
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

type GoingWithJob = TablesWith<{ goesWithJob: true }>

const describeRows = (numberOfJob: string) =>
  ({
    assignments: deletedAssignment,
    insurance_workflows: deletedWorkflow,
    sub_assignments: deletedSubAssignment(numberOfJob),
  }) satisfies { [Table in GoingWithJob]: (row: StampedRows[Table]) => DeletedRow }

/**
 * Deletes a job with all that hangs on it, or nothing. Its versions, mails and history stay. `check`
 * throws when the job, as it stands by now, must not be deleted. Answers with the job as it was then.
 */
export async function removeJob(id: string, removal: JobRemoval = {}) {
  const { check, markerFields, keepsInsuranceCase = false } = removal
  const { estimates, photos, documents, auditOutbox } = db
  const beside = tablesWith({ goesWithJob: true })
  const tables = [estimates, photos, documents, auditOutbox, ...beside.map((name) => db[name])]
  return db.transaction('rw', tables, async () => {
    const job = await getJob(id)
    if (job) check?.(job)
    await estimates.delete(id)
    if (job) await noteRemoval('estimates', job, markerFields)
    for (const table of [photos, documents]) await table.where('estimateId').equals(id).delete()
    await forgetAllLeftFiles(id)
    const describe = describeRows(job?.reportNumber || id)
    for (const name of beside) {
      if (name === 'insurance_workflows' && keepsInsuranceCase) continue
      const describeRow: (row: never) => DeletedRow = describe[name]
      const table = db[name] as Table<never, string>
      await deleteRowsOfJob(table, id, (row) => ({ ...describeRow(row), withJob: id }))
    }
    return job
  })
}
