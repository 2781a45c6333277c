import { storeBilling } from '../../jobs/storeBilling'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { enqueueCreation } from '../billingQueue'
import { offerInvoiceNumberGap } from '../issuing/invoiceNumberGap'
import { issueInvoice } from '../issuing/issueInvoice'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { tellIssue } from '../issuing/tellIssue'
import { draftQuestion } from '../questions'
import { chooseVatStatus, findToldPrice, readInvoicePrice, type VatStatus } from './chooseVatStatus'
import { removeUselessDraft } from './removeUselessDraft'

type Bill = {
  jobIds: readonly string[]
  /** A cancelled invoice that the new one stands for. */
  replacedId?: string | undefined
  /** Where the user was asked for it before. */
  status?: VatStatus | undefined
  /** Builds the draft from the jobs as they are by now. Throws why they can't be billed. */
  build: (replaced: InvoiceRecord | undefined, status: VatStatus) => Promise<InvoiceRecord>
  logDraft: (draft: InvoiceRecord) => void
}

/**
 * Gives the issued invoice, or the draft when the issue did not end well; nothing when the user gave
 * up. Throws why the jobs can't be billed: then nothing is stored.
 */
export async function createBill({
  jobIds,
  replacedId,
  status: chosen,
  build,
  logDraft,
}: Bill): Promise<InvoiceRecord | undefined> {
  const draft = await findDraft(jobIds)
  const answer = draft && (await draftQuestion.ask(null))
  if (answer === 'abort') return undefined
  if (draft && answer === 'issue') return issueInvoice(draft.id)
  const former = replacedId ? await estimateRepo.getInvoice(replacedId) : undefined
  const findTold = async () =>
    former ? readInvoicePrice(former) : findToldPrice(jobIds, () => build(undefined, {}))
  const status = chosen ?? (await chooseVatStatus(await findTold()))
  const gap = replacedId ? {} : await offerInvoiceNumberGap()
  if (gap.aborted) return undefined

  const result = await enqueueCreation(async () => {
    const replaced = replacedId ? await estimateRepo.getInvoice(replacedId) : undefined
    const invoice = await build(replaced, status)
    await storeDraft(invoice, replaced)
    try {
      return await issueInvoiceCore(invoice.id, gap)
    } catch (failure) {
      await removeUselessDraft(invoice.id)
      throw failure
    }
  })
  if (!result.invoice.invoiceNumber) logDraft(result.invoice)
  await tellIssue(result)
  return result.invoice
}

const findDraft = async (jobIds: readonly string[]) =>
  (await estimateRepo.findInvoicesForJobs(jobIds)).find(({ invoiceNumber }) => !invoiceNumber)

/** The invoice that it stands for names it at once. */
export const storeDraft = (draft: InvoiceRecord, replaced: InvoiceRecord | undefined) =>
  storeBilling({
    added: { invoices: [draft] },
    invoices: replaced && [
      {
        id: replaced.id,
        change: (invoice) => ({
          ...invoice,
          replacedByInvoiceId: draft.id,
          replacedByInvoiceNumber: '',
        }),
      },
    ],
  })
