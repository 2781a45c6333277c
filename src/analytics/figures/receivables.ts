/*
 * Finds the invoices that are overdue and sums them in two ways, by how late they are and by who
 * owes them. Both reports draw on the same generator, so they agree on what counts as late and on
 * the open amount. That amount comes from the balance of the invoice and never falls below 0;
 * other figures use the same helper. The day of reckoning is a parameter, which keeps a result
 * repeatable.
 */
import { getInvoiceCurrency, isCreditNote } from '../../records/invoices/invoiceFacts'
import { getDaysOverdue, isAwaitingPayment } from '../../records/invoices/invoiceTerms'
import { filterInvoicesForStats, type StatsFilter } from '../../records/statistics/statsFilter'
import { AGING_BUCKETS, type StatsSources } from '../../records/statistics/statsSources'
import { addAmount, rankOf, type Sums } from '../../records/statistics/sums'
import type { InvoiceRecord } from '../../records/types/invoice'

type Sources = Pick<StatsSources, 'invoiceChunks' | 'balances'>

/** What is still owed by it, once credit notes and part payments are taken off. */
export const getOpenAmount = (invoice: InvoiceRecord, { balances }: Pick<Sources, 'balances'>) =>
  isCreditNote(invoice) ? 0 : Math.max(0, balances.get(invoice.id)?.outstanding ?? 0)

/** As in the list behind it: nobody is late with what he never got, or what was put aside. */
async function* listOverdue(
  filter: StatsFilter,
  sources: Sources,
  defaultTermsDays: number,
  asOf: Date,
) {
  for await (const chunk of sources.invoiceChunks) {
    for (const invoice of filterInvoicesForStats(chunk, filter)) {
      const open = getOpenAmount(invoice, sources)
      // Gets the open amount just worked out instead of the raw balance, so the test and the
      // yielded amount can't differ.
      if (!isAwaitingPayment(invoice, { outstanding: open })) continue
      const days = getDaysOverdue(invoice, defaultTermsDays, asOf)
      // Zero days, or no number at all, is not late and yields nothing.
      if (days) yield { invoice, open, days, currency: getInvoiceCurrency(invoice) }
    }
  }
}

export type AgingRow = { bucketLabel: string; amountsByCurrency: Sums; count: number }
export type ReceivablesAging = { rows: AgingRow[]; openByCurrency: Sums }

/** For how long customers have been late, and with how much. */
export async function computeReceivablesAging(
  filter: StatsFilter,
  sources: Sources,
  defaultTermsDays: number,
  asOf = new Date(),
): Promise<ReceivablesAging> {
  const openByCurrency = new Map<string, number>()
  // Every bucket gets its row up front, so one without invoices still shows, with a count of 0.
  // The limit travels along only for the search below.
  const rows = AGING_BUCKETS.map(({ label, maxDays }) => ({
    bucketLabel: label,
    maxDays,
    amountsByCurrency: new Map<string, number>(),
    count: 0,
  }))
  for await (const { open, days, currency } of listOverdue(
    filter,
    sources,
    defaultTermsDays,
    asOf,
  )) {
    // The first limit that is high enough wins, so the buckets must stand in rising order: with
    // limits of 30 and 60, 45 days pass the first and land in the second.
    const row = rows.find(({ maxDays }) => days <= maxDays)
    // What fits no bucket is left out of the total as well, so the total stays the sum of the
    // rows.
    if (!row) continue
    row.count += 1
    addAmount(row.amountsByCurrency, currency, open)
    addAmount(openByCurrency, currency, open)
  }
  // Takes the limit off again, as it is no part of an AgingRow.
  return { rows: rows.map(({ maxDays, ...row }) => row), openByCurrency }
}

export type OverdueCustomer = {
  customerName: string
  openByCurrency: Sums
  oldestDaysOverdue: number
  invoiceCount: number
}

/** Who is late with the most comes first. */
export async function computeTopOverdueCustomers(
  filter: StatsFilter,
  sources: Sources,
  defaultTermsDays: number,
  limit = 5,
  asOf = new Date(),
): Promise<OverdueCustomer[]> {
  const customers = new Map<string, OverdueCustomer & { openByCurrency: Map<string, number> }>()
  for await (const { invoice, open, days, currency } of listOverdue(
    filter,
    sources,
    defaultTermsDays,
    asOf,
  )) {
    // The name is the key: invoices with the same name form one customer, and those without a name
    // share the dash.
    const customerName = invoice.customerName || '—'
    const customer = customers.get(customerName) ?? {
      customerName,
      openByCurrency: new Map<string, number>(),
      oldestDaysOverdue: 0,
      invoiceCount: 0,
    }
    customers.set(customerName, customer)
    customer.invoiceCount += 1
    // The age of the oldest invoice, not a sum: 12 and 40 days give 40.
    customer.oldestDaysOverdue = Math.max(customer.oldestDaysOverdue, days)
    addAmount(customer.openByCurrency, currency, open)
  }
  // Sorted before it is cut, or the limit would keep whoever was met first. rankOf makes one
  // comparable number of the sums in several currencies.
  return [...customers.values()]
    .sort((a, b) => rankOf(b.openByCurrency) - rankOf(a.openByCurrency))
    .slice(0, limit)
}
