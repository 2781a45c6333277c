/*
 * Works out what an issued bill would come to if its jobs were billed again. The jobs of the
 * invoice are loaded, one of them may be swapped for a preview of its corrected state, and a new
 * draft is built from the result. Its gross is compared with what the old bill still asks for
 * after its credit notes. The first obstacle that applies rules out an automatic replacement and
 * supplies the reason shown to the user.
 */
import { round2 } from '../../engine/money'
import { numberOrZero } from '../../engine/values'
import { buildSubInvoiceDraft } from '../../invoicing/principals/buildSubInvoiceDraft'
import { previewCorrection } from '../../jobs/partnerFiles/importAuftraggeberCorrection'
import { type PartnerFile, requireJob } from '../../jobs/partnerFiles/readPartnerFile'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import type { TextKey } from '../../locales/types'
import { sumCreditNotesForInvoice } from '../../records/invoices/creditNotes'
import { isInvoiceCancelled, isInvoicePaid } from '../../records/invoices/invoiceFacts'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { CorrectionInvoiceImpact } from '../files/partnerHandlers'

type Bill = {
  invoice: InvoiceRecord
  /** As they stand after the correction. */
  jobs: readonly EstimateRecord[]
  /**
   * Undefined where no job is left or building it threw; isUnclear then blocks the replacement.
   */
  draft: InvoiceRecord | undefined
  /** Other ones for the same jobs. */
  others: readonly InvoiceRecord[]
}

/**
 * A part payment counts too: an actual amount of 10 is enough, whatever the status says.
 */
const isPaid = (invoice: InvoiceRecord) =>
  isInvoicePaid(invoice) ||
  Boolean(invoice.paymentReceivedAt) ||
  numberOrZero(invoice.actualPaymentAmount) > 0

/** Two bills, a credit note or two currencies: nobody can say what should become of them. */
const isUnclear = ({ invoice, jobs, draft, others }: Bill) =>
  !draft ||
  others.length > 0 ||
  Boolean(invoice.creditedByInvoiceId) ||
  jobs.some(({ status }) => status === 'Storniert' || status === 'Übergeben') ||
  new Set(jobs.map((job) => getTermsCurrency(job.subJobOrigin))).size > 1

/** What speaks against replacing the bill; the first reason is told. */
const OBSTACLES: readonly (readonly [reason: TextKey, isMet: (bill: Bill) => boolean])[] = [
  ['subCorrectionInvoiceReasonCancelled', ({ invoice }) => isInvoiceCancelled(invoice)],
  ['subCorrectionInvoiceReasonPaid', ({ invoice }) => isPaid(invoice)],
  [
    'subCorrectionInvoiceReasonJobMissing',
    ({ invoice, jobs }) => jobs.length < (invoice.jobIds ?? []).length,
  ],
  [
    'subCorrectionInvoiceReasonZeroLine',
    ({ draft }) => Boolean(draft?.lines?.some(({ amount }) => numberOrZero(amount) <= 0)),
  ],
  ['subCorrectionInvoiceReasonBatchGate', isUnclear],
]

/** The very bill that would be issued. */
function tryToBill(jobs: readonly EstimateRecord[]) {
  // A draft that cannot be built must not end the assessment: the user still gets an impact, with
  // a reason.
  try {
    return jobs.length > 0 ? buildSubInvoiceDraft(jobs, getSubPricing()) : undefined
  } catch (failure) {
    console.warn('[subcontracting] the bill for a corrected report could not be built', failure)
    return undefined
  }
}

/**
 * What becomes of a bill that its principal has already got, once one of its jobs is another one. Nothing
 * where there is none.
 */
export async function assessBill(
  invoiceId: string | undefined,
  preview: (job: EstimateRecord) => EstimateRecord = (job) => job,
): Promise<CorrectionInvoiceImpact | undefined> {
  const invoice = invoiceId ? await estimateRepo.getInvoice(invoiceId) : undefined
  if (!invoice) return undefined
  const { jobIds = [] } = invoice
  const stored = await Promise.all(jobIds.map((id) => estimateRepo.get(id)))
  // Deleted jobs drop out here, so three ids with two jobs found meet the job-missing obstacle.
  const jobs = stored.flatMap((job) => (job ? preview(job) : []))
  const billing = await estimateRepo.findInvoicesForJobs(jobIds)
  const others = billing.filter(({ id }) => id !== invoice.id)
  const draft = tryToBill(jobs)
  const bill = { invoice, jobs, draft, others }
  // No match leaves reasonKey undefined, and that is what makes the bill eligible.
  const [reasonKey] = OBSTACLES.find(([, isMet]) => isMet(bill)) ?? []
  const credits = await estimateRepo.listCreditNotesFor(invoice.id)
  const credited = sumCreditNotesForInvoice(invoice.id, credits)
  // A bill of 1000 with 200 credited counts as 800, so a draft of 800 changes nothing. Without
  // rounding, a remainder of the float subtraction could pass as a changed payout.
  const oldGross = round2(numberOrZero(invoice.totals?.gross) - credited)
  // Without a draft this is 0, so a bill that still asks for money shows as changed but not
  // eligible.
  const newGross = numberOrZero(draft?.totals?.gross)
  return {
    invoiceNumber: invoice.invoiceNumber ?? '',
    payoutChanged: oldGross !== newGross,
    autoEligible: !reasonKey,
    oldGross,
    newGross,
    currency: draft?.currency ?? invoice.currency ?? 'CHF',
    reportNumbers: jobs.map(({ reportNumber }) => reportNumber?.trim() || '—'),
    ...(reasonKey && { reasonKey }),
  }
}

export function assessCorrectionInvoice(file: PartnerFile, { id, invoiceId }: EstimateRecord) {
  // The preview replaces just the corrected job; the others on the bill enter as they are stored.
  const correction = requireJob(file)
  return assessBill(invoiceId, (job) => (job.id === id ? previewCorrection(correction, job) : job))
}
