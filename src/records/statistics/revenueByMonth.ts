/*
 * Adds up invoices by month and currency, then lays the sums on an unbroken row of months for a
 * chart or table. Months without invoices get an empty map, so none is skipped.
 */
import { parseLocalDate } from '../../utils/days'
import { getInvoiceCurrency, signedInvoiceGross } from '../invoices/invoiceFacts'
import { monthKey } from './dateRange'
import { filterInvoicesForStats, type StatsFilter } from './statsFilter'
import type { StatsSources } from './statsSources'
import { addAmount, type Sums } from './sums'

export type MonthRevenue = { month: string; revenueByCurrency: Sums }

/** A slip such as the year 0202 must not become a list of twenty thousand months. */
const MOST_MONTHS = 600

/**
 * Walks back from the last month, so the limit cuts off the oldest ones. Keys such as "2025-12"
 * and "2026-01" can be compared as texts, because year and month have fixed widths.
 */
function listMonths(first: string, last: string) {
  const months: string[] = []
  const [year = 0, month = 1] = last.split('-').map(Number)
  // It starts on the first of a month, since a 31st would spill over into the next month when the
  // month is changed. The Date constructor would also read the years 0 to 99 as 1900 to 1999,
  // which setFullYear doesn't.
  const day = new Date(2000, 0, 1)
  day.setFullYear(year, month - 1)
  while (months.length < MOST_MONTHS && monthKey(day) >= first) {
    months.unshift(monthKey(day))
    day.setMonth(day.getMonth() - 1)
  }
  return months
}

/** What was billed, credit notes taken off, in each month from the first to the last invoice. */
export async function revenueByMonth(
  filter: StatsFilter,
  { invoiceChunks }: Pick<StatsSources, 'invoiceChunks'>,
): Promise<MonthRevenue[]> {
  const months = new Map<string, Map<string, number>>()
  for await (const invoices of invoiceChunks) {
    for (const invoice of filterInvoicesForStats(invoices, filter)) {
      const created = parseLocalDate(invoice.createdAt)
      if (!created) continue
      const month = monthKey(created)
      const sums = months.get(month) ?? new Map<string, number>()
      addAmount(sums, getInvoiceCurrency(invoice), signedInvoiceGross(invoice))
      months.set(month, sums)
    }
  }
  const billed = [...months.keys()].sort()
  const [first, last] = [billed[0], billed.at(-1)]
  if (!first || !last) return []
  return listMonths(first, last).map((month) => ({
    month,
    revenueByCurrency: months.get(month) ?? new Map(),
  }))
}
