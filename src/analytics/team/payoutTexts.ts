import { formatDate } from '../../engine/format'
import { sum } from '../../engine/sum'
import type { TextTable } from '../../locales/types'
import { addAmount, type Sums } from '../../records/statistics/sums'
import { isoWeekNumber, isValidDate } from '../../utils/days'
import { formatAnalyticsMoney, sortCurrencies } from '../chartFormat'
import { sumPayouts } from './payoutReport'
import { sumValues, type TechnicianPayoutRow, type TechnicianWeekGroup } from './payoutRows'
import type { PayoutView } from './usePayoutView'

/** "KW 07 · 09.02.2026 – 15.02.2026 (12)" */
export function nameWeek({ weekStart, count }: TechnicianWeekGroup, t: TextTable) {
  if (!isValidDate(weekStart)) return `${t.techJobsNoDate} (${count})`
  const end = new Date(weekStart)
  end.setDate(end.getDate() + 6)
  const number = String(isoWeekNumber(weekStart)).padStart(2, '0')
  const days = `${formatDate(weekStart)} – ${formatDate(end)}`
  return `${t.techJobsWeekAbbr} ${number} · ${days} (${count})`
}

/** In one line, or 0 where nothing is to be paid. */
export const writeSums = (sums: Sums, { hourlyCurrency }: PayoutView) =>
  sortCurrencies(sums.size > 0 ? sums : new Map([[hourlyCurrency, 0]]), hourlyCurrency)
    .map(([currency, amount]) => formatAnalyticsMoney(amount, currency))
    .join(' + ')

/** Work units, of which few have decimals. */
export const writeAw = (units: number) =>
  Number.isInteger(units) ? String(units) : units.toFixed(1)

/** What the jobs are worth, or how much was removed and refitted. */
export function writeWork(rows: readonly TechnicianPayoutRow[], view: PayoutView, t: TextTable) {
  if (view.kind === 'pdr') return writeSums(sumValues(rows), view)
  return `${writeAw(sum(rows.map(({ demontageAW }) => demontageAW)))} ${t.analyticsRrAw}`
}

/** What is still to be paid, below zero where his part became less after he had got his money. */
export function writeUnpaid(rows: readonly TechnicianPayoutRow[], view: PayoutView, t: TextTable) {
  const unpaid = rows.filter(({ paid }) => !paid)
  const before = unpaid.flatMap((row) => (row.paidBefore ? { ...row, ...row.paidBefore } : []))
  if (!view.payout && view.kind === 'rr') {
    const units = ({ demontageAW }: TechnicianPayoutRow) => demontageAW
    return `${writeAw(sum(unpaid.map(units)) - sum(before.map(units)))} ${t.analyticsRrAw}`
  }
  const sumUp = (some: readonly TechnicianPayoutRow[]) =>
    view.payout ? sumPayouts(some, view, view.hourlyCurrency) : sumValues(some)
  const rest = new Map(sumUp(unpaid))
  for (const [currency, amount] of sumUp(before)) addAmount(rest, currency, -amount)
  return writeSums(rest, view)
}
