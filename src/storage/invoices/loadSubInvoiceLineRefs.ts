import {
  getInvoiceRowKeyData,
  type InvoiceRowKeyData,
} from '../../records/invoices/getInvoiceRowKeyData'
import type { InvoiceLine } from '../../records/types/invoice'
import { estimateRepo } from '../repository/estimateRepo'

/** To be spread into a printed line. A line whose job is gone is printed without them. */
export async function loadSubInvoiceLineRefs(
  isSubInvoice: boolean,
  { jobId }: InvoiceLine,
): Promise<Partial<InvoiceRowKeyData>> {
  if (!isSubInvoice || !jobId) return {}
  try {
    const job = await estimateRepo.get(jobId)
    return job ? getInvoiceRowKeyData(job) : {}
  } catch {
    return {}
  }
}
