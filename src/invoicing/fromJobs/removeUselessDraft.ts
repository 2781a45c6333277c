import { estimateRepo } from '../../data/repository/estimateRepo'
import { readHalves } from '../invoiceHalves'
import { removeInvoice } from '../takingBack/removeInvoice'
import { readJobs } from './billedJobs'

/** Another window has cancelled a job meanwhile. Any other draft waits to be issued again. */
export async function removeUselessDraft(id: string) {
  const draft = await estimateRepo.getInvoice(id)
  if (!draft || draft.invoiceNumber) return
  const jobs = await readJobs(draft.jobIds ?? [])
  if (jobs.every(({ status }) => status !== 'Storniert')) return
  const removal = { isCopy: false, leavesGap: false, isReusable: false, losesPayment: false }
  await removeInvoice({ halves: await readHalves(draft), ...removal })
}
