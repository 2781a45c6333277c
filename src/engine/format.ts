import type { CurrencyFormat, Maybe, PanelInput, Texts } from './types'
import { ownEntry } from './values'

const NO_BREAK_SPACE = '\u00a0'
const DEFAULT_LOCALE = 'de-CH'

let dateLocale = DEFAULT_LOCALE

/** The region decides how dates look; the root component sets it on every render. */
export function setDateLocale(tag: Maybe<string>) {
  dateLocale = tag || DEFAULT_LOCALE
}

export function getDateLocale(): string {
  return dateLocale
}

const LOCALE_BY_LANGUAGE: { readonly [language: string]: string } = {
  de: 'de-CH',
  fr: 'fr-CH',
  it: 'it-CH',
  en: 'en-GB',
  nl: 'nl-NL',
  pt: 'pt-BR',
  es: 'es-ES',
}

export function languageToLocale(language: Maybe<string>): string {
  return ownEntry(LOCALE_BY_LANGUAGE, language) ?? DEFAULT_LOCALE
}

export function getDateSeparator(): string {
  if (dateLocale === 'nl-NL') return '-'
  return ['en-AU', 'fr-BE', 'it-IT'].includes(dateLocale) ? '/' : '.'
}

export type DateInput = Maybe<Date | string | number>

/**
 * The local clock, put down as if it were London's, since a formatter keeps the time zone in which
 * it was built. A day without a time is a local day already, so it must not move.
 */
function readLocalClock(value: DateInput): Date | undefined {
  if (value == null || value === '') return undefined
  const date = new Date(value)
  if (Number.isNaN(date.getTime())) return undefined
  const isDay = typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value)
  return isDay ? date : new Date(date.getTime() - date.getTimezoneOffset() * 60_000)
}

const DAY = { day: '2-digit', month: '2-digit', year: 'numeric', timeZone: 'UTC' } as const
const DAY_AND_TIME = { ...DAY, hour: '2-digit', minute: '2-digit' } as const

/** Building a formatter takes far longer than using it, and lists print hundreds of dates. */
function formatterFor(options: Intl.DateTimeFormatOptions) {
  const formatters = new Map<string, Intl.DateTimeFormat>()
  return (tag: string) => {
    const known = formatters.get(tag)
    if (known) return known
    const formatter = new Intl.DateTimeFormat(tag, options)
    formatters.set(tag, formatter)
    return formatter
  }
}

const dayFormatter = formatterFor(DAY)
const dayAndTimeFormatter = formatterFor(DAY_AND_TIME)
const shortTimeFormatter = formatterFor({ ...DAY_AND_TIME, year: undefined })

export function formatDate(value: DateInput, tag = dateLocale): string {
  const date = readLocalClock(value)
  return date ? dayFormatter(tag).format(date) : ''
}

export function formatDateTime(value: DateInput, tag = dateLocale): string {
  const date = readLocalClock(value)
  return date ? dayAndTimeFormatter(tag).format(date) : ''
}

/** Day and time without the year. */
export function formatShortDateTime(value: DateInput, tag = dateLocale): string {
  const date = readLocalClock(value)
  return date ? shortTimeFormatter(tag).format(date) : ''
}

export function formatAmount(
  value: number,
  thousandSep: string,
  decimalSep: string,
  decimals = 2,
): string {
  const [integer = '', fraction] = Math.abs(value).toFixed(decimals).split('.')
  const grouped = integer.replace(/\B(?=(\d{3})+$)/g, thousandSep)
  const digits = fraction ? grouped + decimalSep + fraction : grouped
  return value < 0 ? `-${digits}` : digits
}

export function formatNumber(value: number, format: CurrencyFormat, decimals = 2): string {
  return formatAmount(value, format.thousandSep, format.decimalSep, decimals)
}

export function formatMoney(value: number, format: CurrencyFormat): string {
  const number = formatNumber(value, format)
  return format.position === 'prefix'
    ? format.symbol + NO_BREAK_SPACE + number
    : number + NO_BREAK_SPACE + format.symbol
}

/** For table cells that align the figures; there the sign stands before the symbol. */
export function formatMoneyParts(value: number, format: CurrencyFormat) {
  const sign = value < 0 ? '-' : ''
  const number = formatNumber(Math.abs(value), format)
  return format.position === 'prefix'
    ? { prefix: sign + format.symbol, number }
    : { prefix: sign, number: number + NO_BREAK_SPACE + format.symbol }
}

export function getPanelLabel(
  panel: Pick<PanelInput, 'customLabel' | 'nameKey'>,
  texts: Texts,
): string {
  return panel.customLabel || ownEntry(texts, panel.nameKey) || panel.nameKey || ''
}

export function escapeHtml(text: Maybe<string>): string {
  return escapeAttr(text).replaceAll("'", '&#039;')
}

export function escapeAttr(text: Maybe<string>): string {
  return String(text ?? '')
    .replaceAll('&', '&amp;')
    .replaceAll('"', '&quot;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
}
