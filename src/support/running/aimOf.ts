/*
 * Finds out which records an operation would change, without changing them. aimOf picks the lookup
 * by the name of the operation and returns ids along with a target for display. Finding nothing is
 * no error: ids is then empty, while target still tells what was looked for. The preview takes its
 * count from the length of ids.
 */
import type { SubAssignment } from '../../records/types/subAssignment'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { ascending } from '../../utils/ascending'
import type { SupportOperation } from '../scripts/supportScript'
import {
  findEstimateIdsByReportNumber,
  findSubAssignmentsForReportNumber,
  isCancelled,
} from './findRecords'

/** Those that change or delete records. */
export type RecordOperation = Exclude<
  SupportOperation,
  { op: 'collectReport' } | { op: 'setInvoiceNextNumber' }
>

/** The records that an operation would change, and the name for them that people know. */
export type Aim = { target: string; ids: string[] }

/**
 * isLeftOut lets a cancellation pass over a row that is cancelled already. By default no row is
 * left out, so a deletion takes cancelled ones too.
 */
async function aimAtAssignment(
  id: string,
  isLeftOut: (row: SubAssignment) => boolean = () => false,
): Promise<Aim> {
  const row = await db.sub_assignments.get(id)
  return { target: id, ids: row && !isLeftOut(row) ? [id] : [] }
}

async function aimAtAssignments(reportNumber: string, excludeCancelled: boolean): Promise<Aim> {
  const found = await findSubAssignmentsForReportNumber(reportNumber, excludeCancelled)
  return { target: reportNumber, ids: found.map(({ id }) => id) }
}

/** Of several with one number, the one that was changed last. */
async function aimAtInvoice(number: string): Promise<Aim> {
  const invoices = await estimateRepo.listInvoicesWithNumber(number)
  // The arguments are swapped to put the latest date first. Of 2026-01-01 and 2026-01-02 the
  // second wins, and an invoice without updatedAt sorts last.
  const [newest] = invoices.sort((a, b) => ascending(b.updatedAt ?? '', a.updatedAt ?? ''))
  return { target: number, ids: newest ? [newest.id] : [] }
}

async function aimAtInvoicedJobs(jobIds: readonly string[]): Promise<Aim> {
  const jobs = await db.estimates.bulkGet([...jobIds])
  // Unknown jobs and jobs without an invoice drop out, and the Set keeps a job named twice from
  // counting twice. For ['1', '2', 'gone'] with only job 1 linked, target is "3" and ids is ['1'].
  const linked = jobs.flatMap((job) => (job?.invoiceId ? job.id : []))
  return { target: String(jobIds.length), ids: [...new Set(linked)] }
}

export async function aimOf(operation: RecordOperation): Promise<Aim> {
  switch (operation.op) {
    case 'cancelSubAssignment':
      // An empty assignmentId counts as none, and the report number decides instead.
      return operation.assignmentId
        ? aimAtAssignment(operation.assignmentId, isCancelled)
        : aimAtAssignments(operation.reportNumber ?? '', true)
    case 'cancelSubAssignmentsForReportNumber':
      return aimAtAssignments(operation.reportNumber, true)
    case 'deleteSubAssignmentById':
      return aimAtAssignment(operation.assignmentId)
    case 'deleteSubAssignmentByReportNumber':
      return aimAtAssignments(operation.reportNumber, false)
    case 'deleteEstimateById': {
      const job = await estimateRepo.get(operation.estimateId)
      // The number may be empty, hence || and not ??.
      return { target: job?.reportNumber || operation.estimateId, ids: job ? [job.id] : [] }
    }
    case 'deleteEstimateByReportNumber': {
      const ids = await findEstimateIdsByReportNumber(operation.reportNumber)
      return { target: operation.reportNumber, ids }
    }
    case 'deleteInvoiceById': {
      const invoice = await estimateRepo.getInvoice(operation.invoiceId)
      const target = invoice?.invoiceNumber || operation.invoiceId
      return { target, ids: invoice ? [invoice.id] : [] }
    }
    case 'deleteInvoiceByNumber':
      return aimAtInvoice(operation.invoiceNumber)
    case 'clearJobInvoiceLink':
      return aimAtInvoicedJobs(operation.jobIds)
  }
}
