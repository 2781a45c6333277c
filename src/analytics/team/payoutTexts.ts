import { formatDate } from '../../engine/format'
import { sum } from '../../engine/sum'
import type { TextTable } from '../../locales/types'
import type { Sums } from '../../records/statistics/sums'
import { isoWeekNumber, isValidDate } from '../../utils/days'
import { formatAnalyticsMoney, sortCurrencies } from '../chartFormat'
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
