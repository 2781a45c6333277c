/*
 * Puts the user's questions in front of the numbering. For a draft it first asks about jobs that
 * are billed elsewhere, then offers a freed number; a "no" to the first or an abort of the second
 * ends with undefined and nothing changed here. The answers travel as options into the queued
 * core, which reads the invoice anew by its id. Both questions come before the queue is entered,
 * so no queued work waits for an answer.
 */
import { showConfirm } from '../../dialogs/confirm'
import { isSplitOrSubTypeInvoice } from '../../engine/invoiceTotals'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { enqueueCreation } from '../billingQueue'
import { findBilledJob, readJobs } from '../fromJobs/billedJobs'
import { recalculateLinkedInvoice } from '../fromJobs/recalculateLinkedInvoice'
import { readHalves } from '../invoiceHalves'
import { offerInvoiceNumberGap } from './invoiceNumberGap'
import { issueInvoiceCore } from './issueInvoiceCore'
import { tellIssue } from './tellIssue'

/** Gives a stored draft its number, or goes on with an issue that was broken off. */
export async function issueInvoice(id: string): Promise<InvoiceRecord | undefined> {
  const invoice = await estimateRepo.getInvoice(id)
  const isDraft = invoice && !invoice.invoiceNumber && !isCreditNote(invoice)
  const isBilledTwice = isDraft && (await findOtherBilling(invoice))
  if (isBilledTwice && !(await askToBillTwice(isBilledTwice))) return undefined
  const gap = isDraft ? await offerInvoiceNumberGap() : {}
  if (gap.aborted) return undefined
  const options = { reuseGap: gap.reuseGap, alreadyInvoicedConfirmed: Boolean(isBilledTwice) }
  const result = await enqueueCreation(async () => {
    // Must come before the core: that one reads the stored invoice, so the number goes on the
    // recalculated amounts.
    if (isDraft) await followJobs(invoice)
    return issueInvoiceCore(id, options)
  })
  await tellIssue(result)
  return result.invoice
}

/** No save of a job brings a draft up to date. One that an insurer or a principal pays stays as agreed. */
async function followJobs({ id, jobIds = [], ...invoice }: InvoiceRecord) {
  if (jobIds.length === 0 || isSplitOrSubTypeInvoice(invoice)) return
  const refusal = await recalculateLinkedInvoice(id)
  // Thrown inside the queued step, so a refused recalculation ends the issue before a number is
  // claimed.
  if (refusal) throw new Error(refusal)
}

async function findOtherBilling(invoice: InvoiceRecord) {
  const halves = await readHalves(invoice)
  const jobs = await readJobs(invoice.jobIds ?? [])
  // Both halves of a split invoice name the same jobs, so neither may count as the other billing.
  const ownIds = halves.map((half) => half.id)
  return findBilledJob(jobs, ownIds)
}

function askToBillTwice({ job, invoice }: NonNullable<Awaited<ReturnType<typeof findBilledJob>>>) {
  const t = currentTexts()
  return showConfirm({
    title: t.issueAlreadyInvoicedTitle,
    message: t.issueAlreadyInvoicedMessage
      .replace('{report}', job.reportNumber ?? '')
      .replace('{number}', invoice.invoiceNumber || t.draftBadge),
    confirmLabel: t.issueInvoiceButton,
    variant: 'warning',
  })
}
