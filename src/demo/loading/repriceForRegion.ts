/*
 * Recalculates a borrowed demo business for another region: jobs first, then the invoices that
 * bill them, then the receipts. Invoice lines are rebuilt from the repriced jobs, so that both
 * show the same prices. Payments that covered a whole amount follow it to the new one.
 */
import type { DemoDataSet } from '../../data-sets/demoDataSet'
import { buildJobLine } from '../../invoicing/fromJobs/buildInvoiceDraft'
import { type BillingContext, priceStoredJob } from '../../jobs/pricing/priceStoredJob'
import { withPayments } from '../../records/invoices/payments'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'

/** Whoever paid in full has paid the new total too. */
const paidAnew = (paid: number | undefined, before: number | undefined, gross: number) =>
  paid === before ? gross : paid

/**
 * A region without a business of its own shows the one of a neighbour, with its own VAT and rates. So
 * whatever was billed there costs something else here.
 */
export function repriceForRegion(set: DemoDataSet, context: BillingContext): DemoDataSet {
  const { region, vatRate: ownRate = 0 } = context.userSettings
  const foreignRate = set.settings.vatRate
  // Only the standard rate of the set is exchanged. From a rate of 19 to one of 21, 19 becomes 21,
  // while 0 or a missing rate stays as it is.
  const toOwnRate = (rate: number | null | undefined) => (rate === foreignRate ? ownRate : rate)

  function toRegion(job: EstimateRecord): EstimateRecord {
    const { estimatePayload: entries = {} } = job
    const { mwstRateUsed } = entries
    const estimatePayload = { ...entries, mwstRateUsed: toOwnRate(mwstRateUsed) }
    // Region and rate are changed before pricing, since the price is worked out from the moved
    // job.
    const moved = { ...job, ...(region && { region }), estimatePayload }
    const { total = 0 } = priceStoredJob(moved, estimatePayload, context)
    // A job for which no positive price comes out keeps the total it had.
    return { ...moved, totalCHF: total > 0 ? total : job.totalCHF }
  }
  const estimates = set.estimates.map(toRegion)
  // Holds the repriced jobs, not those of the set; the invoices look up their lines here.
  const jobs = new Map(estimates.map((job) => [job.id, job]))

  function billAnew(invoice: InvoiceRecord): InvoiceRecord {
    const { lines = [], totals = {}, currency = '' } = invoice
    // An invoice without a rate counts as 0 and is summed up without VAT.
    const vatRate = toOwnRate(totals.vatRate) ?? 0
    const billed = lines.map((line) => {
      const job = jobs.get(line.jobId ?? '')
      // A line that belongs to no job in the set keeps its amount.
      return job ? buildJobLine(job, vatRate, context) : line
    })
    const sums = sumUpLines(billed, { vatRate, chargesVat: vatRate > 0, currency, region })
    // The new sums come last and win, while other fields of the totals remain.
    const repriced = { ...invoice, lines: billed, totals: { ...totals, ...sums } }
    const { payments = [] } = normalizeInvoiceOnRead(repriced)
    // Each payment is compared with the old gross: with 119 before and 121 now, a payment of 119
    // becomes 121, but a part payment of 50 stays 50.
    return withPayments(
      repriced,
      payments.map((payment) => ({
        ...payment,
        amount: paidAnew(payment.amount, totals.gross, sums.gross) ?? 0,
      })),
    )
  }

  function receiptAnew(receipt: ReceiptRecord): ReceiptRecord {
    const { netTotal: amount = 0, currency = '', paymentAmount, grossTotal } = receipt
    const vatRate = toOwnRate(receipt.vatRate) ?? 0
    const taxes = { vatRate, chargesVat: vatRate > 0, currency, region }
    // A receipt has no lines, so its net total is summed up as a single one. The gross is taken
    // out because receipts keep it as grossTotal.
    const { gross, ...sums } = sumUpLines([{ amount }], taxes)
    return {
      ...receipt,
      ...sums,
      grossTotal: gross,
      paymentAmount: paidAnew(paymentAmount, grossTotal, gross),
    }
  }

  return {
    ...set,
    estimates,
    invoices: set.invoices.map(billAnew),
    receipts: set.receipts.map(receiptAnew),
    // What partners get does not follow the taxes.
    subAssignments: set.subAssignments.map((row) => ({ ...row, ...(region && { region }) })),
  }
}
