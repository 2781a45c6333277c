import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import { enqueueCreation } from '../billingQueue'
import { offerInvoiceNumberGap } from '../issuing/invoiceNumberGap'
import { issueInvoice } from '../issuing/issueInvoice'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { writeGross } from '../issuing/logIssue'
import { tellIssue } from '../issuing/tellIssue'
import { draftQuestion } from '../questions'
import { addRental } from '../rentals/addRental'
import { findRentalOfInvoice } from '../rentals/findRentalToBill'
import { tellSkippedRentals } from '../rentals/tellSkippedRentals'
import { readJobs } from './billedJobs'
import { buildInvoiceDraft } from './buildInvoiceDraft'
import { refuseJobs } from './refuseJobs'
import { removeUselessDraft } from './removeUselessDraft'

/**
 * Gives the issued invoice, or the draft when the issue did not end well; nothing when the user gave
 * up. Throws why the jobs can't be billed: then nothing is stored.
 */
export async function createInvoiceFromJobs(
  jobIds: readonly string[],
  replacedId?: string,
): Promise<InvoiceRecord | undefined> {
  const draft = await findDraft(jobIds)
  const answer = draft && (await draftQuestion.ask(null))
  if (answer === 'abort') return undefined
  if (draft && answer === 'issue') return issueInvoice(draft.id)
  const gap = replacedId ? {} : await offerInvoiceNumberGap()
  if (gap.aborted) return undefined

  const { result, rentals } = await enqueueCreation(async () => {
    const jobs = await readJobs(jobIds)
    await refuseJobs(jobs)
    const replaced = replacedId ? await estimateRepo.getInvoice(replacedId) : undefined
    const context = getBillingContext()
    const draft = buildInvoiceDraft(jobs, context, replaced)
    const rentals = await findRentalOfInvoice(jobs, draft, replaced)
    const { region } = context.userSettings
    const invoice = rentals.rental ? addRental(draft, rentals.rental, region) : draft
    await storeDraft(invoice, replaced)
    try {
      return { result: await issueInvoiceCore(invoice.id, gap), rentals }
    } catch (failure) {
      await removeUselessDraft(invoice.id)
      throw failure
    }
  })
  if (!result.invoice.invoiceNumber) logDraft(result.invoice)
  await tellIssue(result)
  tellSkippedRentals(rentals)
  return result.invoice
}

const findDraft = async (jobIds: readonly string[]) =>
  (await estimateRepo.findInvoicesForJobs(jobIds)).find(({ invoiceNumber }) => !invoiceNumber)

const storeDraft = (draft: InvoiceRecord, replaced: InvoiceRecord | undefined) =>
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

function logDraft(draft: InvoiceRecord) {
  const { id, jobIds = [], totals, customerName } = draft
  const t = currentTexts()
  const jobs = jobIds.length === 1 ? t.auditJob : t.auditJobs
  const facts = `${jobIds.length} ${jobs}, ${writeGross(draft)}`
  logHistory(STORED_INVOICES, id, () => ({
    eventCategory: 'document',
    eventName: 'invoice.draft_created',
    severity: 'audit',
    summary: `${t.draftBadge} ${t.auditCreated} (${facts})`,
    metadata: {
      jobIds,
      jobCount: jobIds.length,
      amount: totals?.gross,
      netTotal: totals?.netTotal,
      vatAmount: totals?.vatAmount,
      vatRate: totals?.vatRate,
      customerName,
    },
  }))
}
