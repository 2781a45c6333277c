/*
 * Ranks insurers by what was billed for their jobs. The invoices are read to the end first and
 * yield one bill for each job id; then the estimates that pass the filter are grouped by insurer
 * and matched with those bills. The filter is applied to the estimates alone, so a bill counts
 * whenever its job does.
 */
import { sum } from '../../engine/sum'
import { numberOrZero, trimmedText } from '../../engine/values'
import {
  getInvoiceCurrency,
  isCreditNote,
  isInsuranceHalfInvoice,
  isInvoiceCancelled,
} from '../../records/invoices/invoiceFacts'
import { filterEstimatesForStats, type StatsFilter } from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, rankOf, type Sums } from '../../records/statistics/sums'
import type { InvoiceRecord } from '../../records/types/invoice'

export type TopInsurer = { insurance: string; revenueByCurrency: Sums; jobCount: number }

/** Of a repair that is billed in two halves, the insurer pays only his own. */
async function findBills(invoiceChunks: StatsSources['invoiceChunks']) {
  const bills = new Map<string, InvoiceRecord>()
  for await (const chunk of invoiceChunks) {
    for (const invoice of chunk) {
      if (isCreditNote(invoice) || isInvoiceCancelled(invoice)) continue
      for (const jobId of invoice.jobIds ?? []) {
        // The first bill found for a job stays, unless a later one is an insurer's half and the
        // known one is not. Read in the order customer's half, insurer's half, full bill, the
        // second one remains.
        const known = bills.get(jobId)
        const isInsurers = isInsuranceHalfInvoice(invoice) && !isInsuranceHalfInvoice(known ?? {})
        if (!known || isInsurers) bills.set(jobId, invoice)
      }
    }
  }
  return bills
}

/** A bill to an insurer takes the deductible off in a line of its own. */
const getBilledAmount = ({ lines = [] }: InvoiceRecord, jobId: string) =>
  sum(lines.filter((line) => line.jobId === jobId).map(({ amount }) => numberOrZero(amount)))

/** Which insurer was worth it. */
export async function computeTopInsurers(
  filter: StatsFilter,
  { estimateChunks, invoiceChunks }: Pick<StatsSources, 'estimateChunks' | 'invoiceChunks'>,
  limit = 10,
): Promise<TopInsurer[]> {
  const bills = await findBills(invoiceChunks)
  const insurers = new Map<string, TopInsurer & { revenueByCurrency: Map<string, number> }>()
  for await (const chunk of estimateChunks) {
    for (const job of filterEstimatesForStats(chunk, filter)) {
      const insurance = trimmedText(job.insurance)
      if (!insurance) continue
      const insurer = insurers.get(insurance) ?? {
        insurance,
        revenueByCurrency: new Map<string, number>(),
        jobCount: 0,
      }
      insurers.set(insurance, insurer)
      insurer.jobCount += 1
      // The job is counted by now, so an insurer whose jobs have no bill is still listed, with an
      // empty sum.
      const bill = bills.get(job.id)
      if (!bill) continue
      // An invoice can cover several jobs, so only the lines with this job's id are added up: 900
      // and -200 give 700.
      const amount = getBilledAmount(bill, job.id)
      addAmount(insurer.revenueByCurrency, getInvoiceCurrency(bill), amount)
    }
  }
  return [...insurers.values()]
    .sort(
      (a, b) =>
        rankOf(b.revenueByCurrency) - rankOf(a.revenueByCurrency) || b.jobCount - a.jobCount,
    )
    .slice(0, limit)
}
