import { getCaseBilling, listCaseInvoiceIds } from '../../records/insurance/caseBilling'
import { estimateRepo } from '../../storage/repository/estimateRepo'

/** The insurance case of a job, and which of its bills still count. */
export async function readCaseBilling(jobId: string) {
  const insuranceCase = await estimateRepo.readInsuranceCase(jobId)
  const ids = listCaseInvoiceIds(insuranceCase ?? {})
  const invoices = await Promise.all(ids.map(estimateRepo.getInvoice))
  return { insuranceCase, billing: getCaseBilling(insuranceCase, invoices) }
}
