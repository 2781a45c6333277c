import { getCurrencyFormat } from '../engine/currencies'
import { formatDate, formatMoney, languageToLocale } from '../engine/format'
import { ownEntry } from '../engine/values'
import type { Sums } from '../records/statistics/sums'
import { ascending } from '../utils/ascending'
import { parseLocalDate } from '../utils/days'

/** Nothing else on the page has these colours, so that each means its currency. */
const CURRENCY_COLORS: { readonly [currency: string]: string } = {
  CHF: '#2563eb',
  EUR: '#7c3aed',
  AUD: '#0d9488',
}

/** In turn, for further currencies. */
const CHART_SERIES_PALETTE = ['#0891b2', '#c026d3', '#4d7c0f', '#475569'] as const

/** Of one among all that the chart shows. */
export function getCurrencyColor(currency: string, currencies: readonly string[]) {
  const others = currencies.filter((code) => !ownEntry(CURRENCY_COLORS, code))
  const color = CHART_SERIES_PALETTE[others.indexOf(currency) % CHART_SERIES_PALETTE.length]
  return ownEntry(CURRENCY_COLORS, currency) ?? color
}

/** For parts of a whole: their names stand beside them, so no colour has to tell them apart. */
export const SHADES = ['#334155', '#64748b', '#94a3b8', '#cbd5e1'] as const

/** That of the region comes first, wherever on the page. */
export const sortCurrencies = (sums: Sums, own: string) =>
  [...sums].sort(([a], [b]) => Number(b === own) - Number(a === own) || ascending(a, b))

/** The code stands before the amount, whatever the currency, so that figures of several line up. */
export const formatAnalyticsMoney = (amount: number, currency: string) =>
  formatMoney(amount, { ...getCurrencyFormat(currency), symbol: currency, position: 'prefix' })

export const formatAnalyticsDate = (date: string | null | undefined) =>
  formatDate(parseLocalDate(date)) || '–'

/** "2025-01" as the short name of the month and the year. */
export function formatMonthLabel(month: string, language: string) {
  const firstDay = parseLocalDate(`${month}-01`)
  if (!firstDay) return month
  const form = { month: 'short', year: 'numeric' } as const
  return firstDay.toLocaleDateString(languageToLocale(language), form)
}
