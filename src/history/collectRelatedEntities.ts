import { RELATED_ENTITY_CAP } from '../jobs/documentPolicy'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { softRead } from '../storage/repository/softRead'

export type HistoryEntity = 'estimate' | 'invoice'

/** What belongs to the story of one document, in the order found. */
export type RelatedEntities = {
  estimateIds: ReadonlySet<string>
  invoiceIds: ReadonlySet<string>
  /** Claims assigned by the customer, jobs passed on to a subcontractor, and what he is owed for them. */
  assignmentIds: ReadonlySet<string>
  /** The numbers of the jobs. */
  estimateLabelsById: ReadonlyMap<string, string>
  invoiceJobCounts: ReadonlyMap<string, number>
}

const linksOf = (invoice: InvoiceRecord) => [
  invoice.splitPairInvoiceId,
  invoice.creditedByInvoiceId,
  invoice.creditNoteForInvoiceId,
  invoice.replacedByInvoiceId,
  invoice.replacesInvoiceId,
]

/**
 * Follows the links between jobs and invoices. The other jobs of an invoice belong to its own story,
 * but not to that of one of its jobs. A document that is gone or can't be read ends its branch.
 */
export async function collectRelatedEntities(
  entityType: HistoryEntity,
  documentId: string,
): Promise<RelatedEntities> {
  const estimateIds = new Set<string>()
  const invoiceIds = new Set<string>()
  const assignmentIds = new Set<string>()
  const estimateLabelsById = new Map<string, string>()
  const invoiceJobCounts = new Map<string, number>()
  const isFull = () => estimateIds.size + invoiceIds.size + assignmentIds.size >= RELATED_ENTITY_CAP

  async function addJob(id: string) {
    if (!id || estimateIds.has(id) || isFull()) return undefined
    const job = await softRead(() => estimateRepo.get(id), undefined)
    if (!job) return undefined
    estimateIds.add(id)
    if (job.reportNumber) estimateLabelsById.set(id, job.reportNumber)
    const claim = await estimateRepo.getAssignmentForEstimate(id)
    const delegation = await estimateRepo.getSubAssignmentForEstimate(id)
    const delegated = [job.subcontractorAssignmentId, delegation?.subBillingStatementId]
    for (const assignment of [claim?.id, ...delegated]) {
      if (assignment) assignmentIds.add(assignment)
    }
    return job
  }

  async function walkInvoice(id: string | undefined, withJobs: boolean) {
    if (!id || invoiceIds.has(id) || isFull()) return
    const invoice = await softRead(() => estimateRepo.getInvoice(id), undefined)
    if (!invoice) return
    const { jobIds = [] } = invoice
    invoiceIds.add(id)
    invoiceJobCounts.set(id, jobIds.length)
    for (const link of linksOf(invoice)) await walkInvoice(link, withJobs)
    if (withJobs) for (const jobId of jobIds) await addJob(jobId)
  }

  if (entityType === 'invoice') await walkInvoice(documentId, true)
  else await walkInvoice((await addJob(documentId))?.invoiceId, false)
  return { estimateIds, invoiceIds, assignmentIds, estimateLabelsById, invoiceJobCounts }
}
