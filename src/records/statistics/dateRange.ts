import { formatLocalDay, parseIsoDayLocal } from '../../utils/days'

export type Period = {
  dateRange: 'all' | 'ytd' | 'last12m' | 'last90d' | 'last30d' | 'custom'
  /** Calendar days of a custom period. */
  customFrom?: string
  customTo?: string
}

/** A missing bound leaves that side open. */
export type DateRange = { from: Date | null; to: Date | null }

function endOfDay(day: Date) {
  const end = new Date(day)
  end.setHours(23, 59, 59, 999)
  return end
}

/** The same time of day, so many days or months ago. */
function before(now: Date, { days = 0, months = 0 }) {
  const date = new Date(now)
  date.setMonth(date.getMonth() - months)
  date.setDate(date.getDate() - days)
  return date
}

export function resolveDateRange(period: Period, now = new Date()): DateRange {
  const to = endOfDay(now)
  switch (period.dateRange) {
    case 'ytd':
      return { from: new Date(now.getFullYear(), 0, 1), to }
    case 'last12m':
      return { from: before(now, { months: 12 }), to }
    case 'last90d':
      return { from: before(now, { days: 90 }), to }
    case 'last30d':
      return { from: before(now, { days: 30 }), to }
    case 'custom': {
      const lastDay = parseIsoDayLocal(period.customTo)
      return { from: parseIsoDayLocal(period.customFrom), to: lastDay && endOfDay(lastDay) }
    }
    default:
      return { from: null, to: null }
  }
}

/** Both bounds belong to the range. */
export function isWithinRange(
  date: Date | null | undefined,
  from?: Date | null,
  to?: Date | null,
): boolean {
  if (!date) return false
  return (!from || date >= from) && (!to || date <= to)
}

/** Month of the local calendar, such as "2026-03". */
export const monthKey = (date: Date) => formatLocalDay(date).slice(0, 7)
