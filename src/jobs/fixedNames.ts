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

/** What is corrected in a job afterwards reaches a fixed invoice only by a recalculation, which drops its names. */
export function fixNames(invoice: InvoiceRecord, names: JobNames, isFixed: boolean) {
  if (!isFixed) return patchFields(invoice, { fixedNames: undefined })
  const isKept = invoice.fixedNames || Object.keys(names).length === 0
  return isKept ? invoice : { ...invoice, fixedNames: names }
}
