/*
 * Throws the first reason why jobs can't share one invoice, in the user's language, and returns
 * quietly when there is none. It begins with the selection itself and ends with the invoices that
 * the jobs may be on already, and it writes nothing.
 */
import { isFullyCreditedByCreditNote } from '../../records/invoices/creditNotes'
import { getCustomerGroupingKey } from '../../records/invoices/customerGroupingKey'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { findBilledJob, refuseLostJob, refuseReceipted } from './billedJobs'

/** Before anything is stored, so that no draft is left that could never be issued. */
export async function refuseJobs(jobs: readonly EstimateRecord[]) {
  const t = currentTexts()
  // Has to come first: `every` is true for an empty list, which would then pass as jobs of a
  // principal.
  if (jobs.length === 0) throw new Error(t.invoiceNoJobsSelected)
  jobs.forEach(refuseLostJob)
  // Else the owner of the car would be asked for what the principal owes.
  const isForPrincipal = jobs.every(isAuftraggeberBilledJob)
  if (!isForPrincipal && jobs.some(isAuftraggeberBilledJob)) {
    throw new Error(t.subBatchMixedSelection)
  }
  await refuseReceipted(jobs)
  const { customers } = useMasterLists.getState()
  // Jobs with the same key belong on one invoice, so a second key means a second recipient.
  const keys = new Set(jobs.map((job) => getCustomerGroupingKey(job, customers)))
  if (keys.size > 1) {
    throw new Error(isForPrincipal ? t.subBatchMixedAuftraggeber : t.invoiceSameCustomerRequired)
  }
  const billed = await findBilledJob(jobs)
  if (!billed) return
  const { job, invoice } = billed
  // Reads like "ARB-2 → RE-009". A job without a report number leaves just the invoice, and a
  // draft shows its badge.
  const which = [job.reportNumber, invoice.invoiceNumber || t.draftBadge].filter(Boolean)
  const isCredited = await isFullyCreditedByCreditNote(invoice, estimateRepo.getInvoice)
  const reason = `${t.invoiceAlreadyInvoicedJobs} ${which.join(' → ')}`
  throw new Error(isCredited ? `${reason}\n${t.creditedInvoiceKeepsJob}` : reason)
}
