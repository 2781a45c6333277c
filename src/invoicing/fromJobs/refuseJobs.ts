import { isFullyCreditedByCreditNote } from '../../data/invoices/creditNotes'
import { getCustomerGroupingKey } from '../../data/invoices/customerGroupingKey'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { isAuftraggeberBilledJob } from '../../data/subWork/subJobs'
import { findBilledJob, refuseLostJob, refuseReceipted } from './billedJobs'

/** Before anything is stored, so that no draft is left that could never be issued. */
export async function refuseJobs(jobs: readonly EstimateRecord[]) {
  const t = currentTexts()
  if (jobs.length === 0) throw new Error(t.invoiceNoJobsSelected)
  jobs.forEach(refuseLostJob)
  // Else the owner of the car would be asked for what the principal owes.
  const isForPrincipal = jobs.every(isAuftraggeberBilledJob)
  if (!isForPrincipal && jobs.some(isAuftraggeberBilledJob)) {
    throw new Error(t.subBatchMixedSelection)
  }
  await refuseReceipted(jobs)
  const { customers } = useMasterLists.getState()
  const keys = new Set(jobs.map((job) => getCustomerGroupingKey(job, customers)))
  if (keys.size > 1) {
    throw new Error(isForPrincipal ? t.subBatchMixedAuftraggeber : t.invoiceSameCustomerRequired)
  }
  const billed = await findBilledJob(jobs)
  if (!billed) return
  const { job, invoice } = billed
  const which = [job.reportNumber, invoice.invoiceNumber || t.draftBadge].filter(Boolean)
  const isCredited = await isFullyCreditedByCreditNote(invoice, estimateRepo.getInvoice)
  const reason = `${t.invoiceAlreadyInvoicedJobs} ${which.join(' → ')}`
  throw new Error(isCredited ? `${reason}\n${t.creditedInvoiceKeepsJob}` : reason)
}
