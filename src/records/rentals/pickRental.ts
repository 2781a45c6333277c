/*
 * Decides which replacement car of a job can be billed with a split invoice, and gives a reason
 * for each one that can't. The invoice scan is first reduced to one block per rental, then each
 * rental gets its end from its return and runs through an ordered list of checks. The first check
 * that fails gives the reason. Nothing is written; the caller gets the pick, all candidates and
 * the number of further eligible cars.
 */
import type { RentalAgreementRecord } from '../types/rental'
import {
  collectRentalInvoiceBlocks,
  createdAtMillis,
  isRentalBilledByReceipt,
  type RentalInvoiceBlock,
  type RentalInvoiceScanRow,
  type RentalReason,
  type RentalReceiptScanRow,
} from './rentalBilling'
import { endWithReturn } from './rentalPeriod'

/** What a replacement car must fit in order to be billed with a job. */
export type RentalPickContext = {
  /** Of the document that will bill it. */
  splitCurrency: string
  /**
   * Compared strictly with the rental's own rate, so 8.1 against 0 keeps the car out.
   */
  effectiveSplitVatRate: number
  jobVatExempt: boolean
  /** The invoices of the split that is being looked at. */
  pairInvoiceIds: readonly (string | undefined)[]
  invoiceScan?: readonly RentalInvoiceScanRow[] | undefined
  /**
   * Without receipt rows, a rental with a receiptId counts as billed and one without it doesn't.
   */
  receiptScan?: readonly RentalReceiptScanRow[] | undefined
}

export type RentalCandidate = {
  rental: RentalAgreementRecord
  eligible: boolean
  reason: RentalReason | null
}

/**
 * Explains an invoice link that the rental itself carries. An invoice that the scan lacks, or that
 * is cancelled or fully credited, still gives 'already_invoiced': the link blocks the car for as
 * long as it is set.
 */
function linkReason(
  invoiceId: string,
  pairIds: readonly string[],
  invoiceScan: readonly RentalInvoiceScanRow[],
): RentalReason {
  if (pairIds.includes(invoiceId)) return 'billed_by_this_split'
  const row = invoiceScan.find((other) => other.invoiceId === invoiceId)
  const isLiveDraft = row && !row.cancelled && !row.fullyCredited && !row.invoiceNumber
  if (!isLiveDraft) return 'already_invoiced'
  return row.splitPairInvoiceId ? 'billed_by_pending_split' : 'draft_pending'
}

/** The first reason that keeps a car from being billed, or null. */
export function rentalSplitIneligibility(
  rental: RentalAgreementRecord,
  context: RentalPickContext,
  blocks: ReadonlyMap<string, RentalInvoiceBlock>,
): RentalReason | null {
  const { invoiceScan = [], receiptScan } = context
  const pairIds = context.pairInvoiceIds.filter((id) => id !== undefined && id !== '')
  const { invoiceId, grossTotal, netTotal, vatAmount } = rental
  // The order decides what is shown: a cancelled car that still has an invoice link is reported as
  // 'cancelled', which is hidden, and not as 'already_invoiced', which is greyed.
  if (rental.status === 'cancelled') return 'cancelled'
  if (rental.kostenlos) return 'kostenlos'
  if (invoiceId) return linkReason(invoiceId, pairIds as string[], invoiceScan)
  if (isRentalBilledByReceipt(rental, receiptScan)) return 'billed_by_receipt'
  // Catches invoices that name the rental although the rental has no link to them.
  const block = blocks.get(rental.id)
  if (block) return block
  const isOpen = !rental.endDate || netTotal === undefined || vatAmount === undefined
  // A missing total means open, while a total of 0 goes on to 'zero_amount'.
  if (isOpen || grossTotal === undefined) return 'open_ended'
  if (grossTotal <= 0) return 'zero_amount'
  if (rental.currency !== context.splitCurrency) return 'currency_mismatch'
  if (rental.vatRate !== context.effectiveSplitVatRate) return 'vat_rate_mismatch'
  return context.jobVatExempt ? 'vat_exempt_job' : null
}

/** The newest agreement that can be billed with a job, and why the others can't. */
export function pickRentalForSplitInvoice(
  rentals: readonly RentalAgreementRecord[],
  context: RentalPickContext,
) {
  const pairIds = context.pairInvoiceIds.flatMap((id) => id || [])
  const blocks = collectRentalInvoiceBlocks(context.invoiceScan ?? [], pairIds)
  // The return is applied before the checks, so a car that came back isn't refused as open. Since
  // map makes a new array, the sort leaves the caller's list alone.
  const newestFirst = rentals
    .map(endWithReturn)
    .sort((a, b) => createdAtMillis(b) - createdAtMillis(a))
  const candidates = newestFirst.map((rental): RentalCandidate => {
    const reason = rentalSplitIneligibility(rental, context, blocks)
    return { rental, reason, eligible: reason === null }
  })
  const eligible = candidates.filter((candidate) => candidate.eligible)
  return {
    pick: eligible[0]?.rental ?? null,
    candidates,
    extraEligibleCount: Math.max(0, eligible.length - 1),
  }
}
