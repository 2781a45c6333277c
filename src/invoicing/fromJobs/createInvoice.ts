import { isFullyCreditedByCreditNote } from '../../data/invoices/creditNotes'
import { getCustomerGroupingKey } from '../../data/invoices/customerGroupingKey'
import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { isAuftraggeberBilledJob } from '../../data/subWork/subJobs'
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
import { removeInvoice } from '../takingBack/removeInvoice'
import { findBilledJob, readJobs, refuseCancelledJob, refuseReceipted } from './billedJobs'
import { buildInvoiceDraft } from './buildInvoiceDraft'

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
      await removeUselessDraft(invoice)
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

/** Before anything is stored, so that no draft is left that could never be issued. */
async function refuseJobs(jobs: readonly EstimateRecord[]) {
  const t = currentTexts()
  if (jobs.length === 0) throw new Error(t.invoiceNoJobsSelected)
  jobs.forEach(refuseCancelledJob)
  // Else the owner of the car would be asked for what the principal owes.
  const ofPrincipals = jobs.filter(isAuftraggeberBilledJob)
  if (ofPrincipals.length === jobs.length) throw new Error(t.invoicePrincipalNotYet)
  if (ofPrincipals.length > 0) throw new Error(t.subBatchMixedSelection)
  if (jobs.some(({ status }) => status === 'Übergeben')) {
    throw new Error(t.jobTransferBlockInvoiceOnTransferred)
  }
  await refuseReceipted(jobs)
  const { customers } = useMasterLists.getState()
  const keys = new Set(jobs.map((job) => getCustomerGroupingKey(job, customers)))
  if (keys.size > 1) throw new Error(t.invoiceSameCustomerRequired)
  const billed = await findBilledJob(jobs)
  if (!billed) return
  const { job, invoice } = billed
  const which = [job.reportNumber, invoice.invoiceNumber || t.draftBadge].filter(Boolean)
  const isCredited = await isFullyCreditedByCreditNote(invoice, estimateRepo.getInvoice)
  const reason = `${t.invoiceAlreadyInvoicedJobs} ${which.join(' → ')}`
  throw new Error(isCredited ? `${reason}\n${t.creditedInvoiceKeepsJob}` : reason)
}

/** Another window has cancelled a job meanwhile. Any other draft waits to be issued again. */
async function removeUselessDraft({ id, jobIds = [] }: InvoiceRecord) {
  const draft = await estimateRepo.getInvoice(id)
  const jobs = await readJobs(jobIds)
  const isUseless = jobs.some(({ status }) => status === 'Storniert')
  if (draft && !draft.invoiceNumber && isUseless) {
    const removal = { isCopy: false, leavesGap: false, isReusable: false, losesPayment: false }
    await removeInvoice({ halves: [draft], ...removal })
  }
}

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
