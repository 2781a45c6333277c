/*
 * Holds the change that belongs to each record operation, as a function that takes one id and
 * tells whether it did anything. CHANGES is the way in: operations by id and by number share a
 * function, because aimOf has turned numbers into ids before. Each function reads the record
 * afresh, so one that is gone or already in the wanted state gives false and is not written.
 */
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { removeWithEntries } from '../../jobs/lifecycle/removeJob'
import { storeBilling } from '../../jobs/storeBilling'
import { changeSubAssignment } from '../../jobs/subWork/changeSubAssignment'
import { clearJobInvoiceLink } from '../../records/invoices/jobInvoiceLinks'
import { pickSubAssignmentWinner } from '../../records/subWork/subAssignments'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { patchFields } from '../../utils/patchFields'
import type { RecordOperation } from './aimOf'
import { deleteInvoiceForSupport } from './deleteInvoiceForSupport'
import { isCancelled } from './findRecords'

/** Changes one record as it is by now. False when there was nothing left to do. */
type RecordChange = (id: string) => Promise<boolean>

/** The script itself is what the log tells. */
const QUIETLY = { right: 'always', event: () => undefined, keep: () => undefined } as const

const cancelAssignment: RecordChange = async (id) => {
  const row = await db.sub_assignments.get(id)
  if (!row || isCancelled(row)) return false
  await changeSubAssignment(id, {
    ...QUIETLY,
    // The change builds on the row it is handed and not on the one read above, which served only
    // for the check.
    change: (now) => ({ ...now, workStatus: 'Storniert' }),
  })
  return true
}

/** Its job names the delegation that counts from now on, if there is one. */
const deleteAssignment: RecordChange = async (id) => {
  const row = await db.sub_assignments.get(id)
  if (!row) return false
  const { estimateId = '' } = row
  const others = await estimateRepo.readSubAssignmentsOfJob(estimateId)
  // Neither the row to be deleted nor a cancelled one may become the delegation that the job
  // names.
  const left = others.filter((other) => other.id !== id && !isCancelled(other))
  const subcontractorAssignmentId = pickSubAssignmentWinner(left)?.id
  const job = await estimateRepo.get(estimateId)
  // The removal and the new link go into one call. A job that names another assignment is left
  // alone.
  await storeBilling({
    removed: { subAssignments: [id] },
    jobs:
      job?.subcontractorAssignmentId === id
        ? [
            {
              id: job.id,
              // In the tests job 3 names a. Deleting a leaves b, so the job then names b; with no
              // one left the value is undefined.
              change: (now) => patchFields(now, { subcontractorAssignmentId }),
              keep: () => undefined,
            },
          ]
        : [],
  })
  return true
}

/** Receipts, rental agreements and the insurance case of the job stay. */
const deleteEstimateForSupport: RecordChange = async (id) => {
  const job = await estimateRepo.get(id)
  if (job) await removeWithEntries(job, { keepsInsuranceCase: true })
  return job !== undefined
}

const unlinkInvoice: RecordChange = async (id) => {
  const job = await estimateRepo.get(id)
  // A missing job and one without a link both end here, so unlinking twice gives true and then
  // false.
  if (!job?.invoiceId) return false
  await changeStoredJob(id, { ...QUIETLY, change: clearJobInvoiceLink })
  return true
}

export const CHANGES: { readonly [Name in RecordOperation['op']]: RecordChange } = {
  cancelSubAssignment: cancelAssignment,
  cancelSubAssignmentsForReportNumber: cancelAssignment,
  deleteSubAssignmentById: deleteAssignment,
  deleteSubAssignmentByReportNumber: deleteAssignment,
  deleteEstimateById: deleteEstimateForSupport,
  deleteEstimateByReportNumber: deleteEstimateForSupport,
  deleteInvoiceById: deleteInvoiceForSupport,
  deleteInvoiceByNumber: deleteInvoiceForSupport,
  clearJobInvoiceLink: unlinkInvoice,
}
