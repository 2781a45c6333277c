import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readHalves } from '../invoiceHalves'
import { removeInvoice } from '../takingBack/removeInvoice'
import { readJobs } from './billedJobs'

const removeDraft = async (draft: InvoiceRecord) =>
  removeInvoice({
    halves: await readHalves(draft),
    isCopy: false,
    leavesGap: false,
    isReusable: false,
  })

/** Another window has cancelled a job or handed it over meanwhile. Any other draft waits to be issued again. */
export async function removeUselessDraft(id: string) {
  const draft = await estimateRepo.getInvoice(id)
  if (!draft || draft.invoiceNumber) return
  const jobs = await readJobs(draft.jobIds ?? [])
  if (jobs.every(({ status }) => status !== 'Storniert' && status !== 'Übergeben')) return
  await removeDraft(draft)
}

/** What was begun as a bill over everything, before the insurer was to pay. One for other jobs too stays. */
export async function removeWholeDrafts(jobId: string) {
  const invoices = await estimateRepo.findInvoicesForJobs([jobId])
  const drafts = invoices.filter(
    ({ invoiceNumber, invoiceSubType, jobIds }) =>
      !invoiceNumber && !invoiceSubType && jobIds?.length === 1,
  )
  for (const draft of drafts) await removeDraft(draft)
}
