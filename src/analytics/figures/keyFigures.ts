/*
 * Boils the invoices and estimates of a filter down to the headline numbers. The invoices are
 * streamed first and fill one map per figure, keyed by currency, so that amounts in different
 * currencies are not mixed; the estimates follow and give only the conversion rate. Money received
 * is judged payment by payment over the whole chunk, while revenue, open amounts and job counts
 * come from the invoices the filter lets through, so the two may rest on different invoices.
 * Balances are looked up by invoice id.
 */
import { isWorkReport } from '../../engine/documentTypes'
import { sum } from '../../engine/sum'
import type { InvoiceBalance } from '../../records/invoices/invoiceBalance'
import {
  getInvoiceCurrency,
  isCreditNote,
  signedInvoiceGross,
} from '../../records/invoices/invoiceFacts'
import { getPaymentDay } from '../../records/invoices/paymentDay'
import { listCounting, recordReceived } from '../../records/invoices/payments'
import {
  createPeriodCheck,
  filterEstimatesForStats,
  filterInvoicesForStats,
  isIssuedFor,
  type StatsFilter,
} from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, type Sums } from '../../records/statistics/sums'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { daysBetween } from '../../utils/days'

export type KeyFigures = {
  revenueByCurrency: Sums
  receivedByCurrency: Sums
  outstandingByCurrency: Sums
  /** Of an invoice, before credit notes. */
  avgJobByCurrency: Sums
  paidJobCount: number
  totalJobCount: number
  /** From 0 to 1. */
  conversionRate: number
  /**
   * Undefined where no paid invoice gave a usable span, since 0 would read as paid on the same
   * day.
   */
  avgLeadTimeDays: number | undefined
}

/**
 * An empty whole gives 0 instead of NaN, so a period without jobs shows a rate of 0.
 */
const ratio = (part: number, whole: number) => (whole > 0 ? part / whole : 0)

/** Offers and reports; anything else was never to become an invoice. */
export const isOfferOrReport = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.documentType === 'kostenvoranschlag' ||
  isWorkReport(estimatePayload?.documentType)

/** Each payment on its day, whenever it was billed, and what is still to be paid back. */
function addReceived(
  sums: Map<string, number>,
  invoice: InvoiceRecord,
  balance: InvoiceBalance,
  isInPeriod: (day: string | undefined) => boolean,
) {
  for (const { amount, day, recordedAt } of listCounting(recordReceived(invoice, balance))) {
    // A payment that names no day counts on the day it was recorded.
    if (isInPeriod(day ?? recordedAt)) addAmount(sums, getInvoiceCurrency(invoice), amount)
  }
}

/** Whole days, since a payment has no time of day. */
function getLeadTime(invoice: InvoiceRecord) {
  const days = daysBetween(invoice.createdAt, getPaymentDay(invoice))
  // A list, so that the caller can spread it: an unknown span or a payment dated before the
  // invoice adds nothing to the average, while payment on the same day adds a 0.
  return days !== null && days >= 0 ? [days] : []
}

/** What the business earned, what came in of it, and what is still open. */
export async function computeKpis(
  filter: StatsFilter,
  { estimateChunks, invoiceChunks, balances }: StatsSources,
): Promise<KeyFigures> {
  const revenue = new Map<string, number>()
  const received = new Map<string, number>()
  const outstanding = new Map<string, number>()
  const gross = new Map<string, number>()
  const counts = new Map<string, number>()
  const leadTimes: number[] = []
  let paidJobCount = 0
  let totalJobCount = 0
  const isInPeriod = createPeriodCheck(filter)
  for await (const chunk of invoiceChunks) {
    for (const invoice of chunk) {
      const balance = balances.get(invoice.id)
      // Runs over the unfiltered chunk, because an invoice from December can be paid in January
      // and then belongs to January's receipts.
      if (balance && !isCreditNote(invoice) && isIssuedFor(invoice, filter)) {
        addReceived(received, invoice, balance, isInPeriod)
      }
    }
    for (const invoice of filterInvoicesForStats(chunk, filter)) {
      const currency = getInvoiceCurrency(invoice)
      addAmount(revenue, currency, signedInvoiceGross(invoice))
      // A credit note has touched revenue by now, but is neither a job nor part of the average.
      if (isCreditNote(invoice)) continue
      totalJobCount += 1
      addAmount(gross, currency, invoice.totals?.gross ?? 0)
      addAmount(counts, currency, 1)
      const balance = balances.get(invoice.id)
      // Without a balance the invoice stays in the total, yet counts neither as open nor as paid.
      if (!balance) continue
      if (balance.outstanding > 0) {
        addAmount(outstanding, currency, balance.outstanding)
        continue
      }
      paidJobCount += 1
      // An invoice can be settled with nothing received; it is a paid job, but has no payment to
      // measure.
      if (balance.received > 0) leadTimes.push(...getLeadTime(invoice))
    }
  }
  let countedJobs = 0
  let billedJobs = 0
  for await (const chunk of estimateChunks) {
    for (const job of filterEstimatesForStats(chunk, filter)) {
      // Skipped before either counter moves, so these jobs don't weigh on the rate.
      if (job.status === 'Übergeben' || !isOfferOrReport(job)) continue
      countedJobs += 1
      // Any invoice id will do, whatever became of that invoice: 2 of 8 counted jobs with an id
      // give 0.25.
      if (job.invoiceId) billedJobs += 1
    }
  }
  // Both maps of the average were filled side by side, so each currency has its count: 3000 over 2
  // invoices gives 1500.
  return {
    revenueByCurrency: revenue,
    receivedByCurrency: received,
    outstandingByCurrency: outstanding,
    avgJobByCurrency: new Map(
      [...gross].map(([currency, total]) => [currency, ratio(total, counts.get(currency) ?? 0)]),
    ),
    paidJobCount,
    totalJobCount,
    conversionRate: ratio(billedJobs, countedJobs),
    avgLeadTimeDays: leadTimes.length > 0 ? sum(leadTimes) / leadTimes.length : undefined,
  }
}
