import { getLoggedLabel } from '../../jobs/lifecycle/statusHistory'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { findReceipt, isSettledByReceipt } from '../../storage/receipts/findReceipt'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'

/**
 * The first of the jobs that another live invoice bills, with that invoice. A link to one that is
 * cancelled or gone counts as none.
 */
export async function findBilledJob(
  jobs: readonly EstimateRecord[],
  ownIds: readonly string[] = [],
) {
  const invoices = await estimateRepo.findInvoicesForJobs(jobs.map(({ id }) => id))
  for (const job of jobs) {
    const linked = job.invoiceId ? await estimateRepo.getInvoice(job.invoiceId) : undefined
    const numbered = invoices.filter(
      ({ invoiceNumber, jobIds }) => invoiceNumber && jobIds?.includes(job.id),
    )
    const invoice = [...(linked ? [linked] : []), ...numbered].find(
      (other) => !isInvoiceCancelled(other) && !ownIds.includes(other.id),
    )
    if (invoice) return { job, invoice }
  }
  return undefined
}

export async function readJobs(ids: readonly string[]) {
  const jobs = await Promise.all(ids.map((id) => estimateRepo.get(id)))
  return jobs.filter((job) => job !== undefined)
}

/** Another window may have cancelled or handed it over a moment ago, or since its draft was made. */
export function refuseLostJob(job: EstimateRecord) {
  const t = currentTexts()
  if (job.status === 'Übergeben') throw new Error(t.jobTransferBlockInvoiceOnTransferred)
  if (job.status === 'Storniert')
    throw new Error(t.invoiceJobCancelled.replace('{nummer}', getLoggedLabel(job)))
}

/** The customer has paid on the spot. */
export async function refuseReceipted(jobs: readonly EstimateRecord[]) {
  const settled = await Promise.all(jobs.map(isSettledByReceipt))
  if (!settled.includes(true)) return
  const receipts = await Promise.all(jobs.map(findReceipt))
  const numbers = receipts.flatMap((receipt) => receipt?.receiptNumber || []).join(', ')
  throw new Error([numbers, currentTexts().issueBlockedQuittung].filter(Boolean).join(': '))
}
