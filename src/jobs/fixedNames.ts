import { getInvoiceRowKeyData } from '../records/invoices/getInvoiceRowKeyData'
import type { InvoiceRecord, JobNames } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { patchFields } from '../utils/patchFields'

/** By which the jobs of an invoice are known at this moment. */
export async function readJobNames(invoiceId: string): Promise<JobNames> {
  const { lines = [] } = (await estimateRepo.getInvoice(invoiceId)) ?? {}
  const jobs = await Promise.all(lines.map(({ jobId }) => jobId && estimateRepo.get(jobId)))
  return Object.fromEntries(
    jobs.flatMap((job) => {
      if (!job) return []
      const { orderNo, rego, vin } = getInvoiceRowKeyData(job)
      return [[job.id, { orderNo, rego, vin }]]
    }),
  )
}

/** What is corrected in a job afterwards no longer reaches an invoice that is locked. */
export function fixNames(
  before: InvoiceRecord,
  after: InvoiceRecord,
  names: JobNames,
  isLocked: (invoice: InvoiceRecord) => boolean,
) {
  if (!isLocked(after)) return patchFields(after, { fixedNames: undefined })
  return isLocked(before) || Object.keys(names).length === 0
    ? after
    : { ...after, fixedNames: names }
}
