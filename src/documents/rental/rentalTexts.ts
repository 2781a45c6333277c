/*
 * Writes the sentences of a rental contract that need more than a lookup: the period, the price
 * and the terms. Insurance, excesses and terms are read from the snapshots in the agreement, and
 * amounts follow its currency. The period comes back as separate start and end, so that the caller
 * can set an open end apart.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney, formatNumber } from '../../engine/format'
import { nameVat } from '../../engine/regions/regionTexts'
import { isFiniteNumber, numberOrZero } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { rentalInsuranceOptions } from '../../records/rentalLabels'
import {
  formatHalfHourDuration,
  formatMinutesOfDay,
  parseTimeOfDay,
} from '../../records/rentals/rentalTimes'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { RentalExcess } from '../../records/types/rentalSettings'
import type { AppSettings } from '../../records/types/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

type Rental = Omit<RentalAgreementRecord, 'id'>

/**
 * The leading space is part of the result, so callers can append it directly, and an unknown count
 * adds nothing.
 */
const writeDays = (days: number | undefined, t: TextTable) =>
  days === undefined ? '' : ` (${days} ${days === 1 ? t.rentalDay : t.rentalDays})`

/** Of a car that comes back on the same day. Nothing for times that give no half hours. */
function writeHours({ startTime, endTime }: Rental, t: TextTable) {
  const [start, end] = [parseTimeOfDay(startTime), parseTimeOfDay(endTime)]
  // A missing or unreadable time counts as no duration, which lets the caller fall back to the
  // days. Only exactly 60 minutes take the singular.
  const minutes = start === null || end === null ? 0 : end - start
  const hours = formatHalfHourDuration(minutes)
  return hours && ` (${hours} ${minutes === 60 ? t.rentalHour : t.rentalHours})`
}

/**
 * A readable time is brought into one form, so 8:00 becomes 08:00; anything else stays as it was
 * typed.
 */
const writeTime = (time: string | undefined) => {
  const minutes = parseTimeOfDay(time)
  return minutes === null ? time : formatMinutesOfDay(minutes)
}

/** From when to when, and how long. Nothing stands for an end that nobody knows yet. */
export function writeRentalPeriod(rental: Rental, t: TextTable) {
  const { startDate, endDate, days } = rental
  const [startTime, endTime] = [writeTime(rental.startTime), writeTime(rental.endTime)]
  const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ')
  const start = join(formatDate(startDate), startTime)
  // Without an end date the end is undefined, whereas the last return gives an empty string for a
  // single day. Callers rely on this difference.
  if (!endDate) return { start }
  if (endDate !== startDate) {
    return { start, end: join(formatDate(endDate), endTime) + writeDays(days, t) }
  }
  if (startTime && endTime) {
    // The date already stands in the start, so the end is just the time. Hours take precedence,
    // and the day count steps in when they yield nothing.
    return { start, end: endTime + (writeHours(rental, t) || writeDays(days, t)) }
  }
  return { start: join(formatDate(startDate), startTime || endTime) + writeDays(days, t), end: '' }
}

/** Without VAT its words fall out of the middle of a sentence. */
const closeGaps = (text: string) =>
  text
    .replace(/\.{2,}/g, '.')
    .replace(/ +\./g, '.')
    .replace(/ {2,}/g, ' ')
    .trim()

/** The last sentence, which tells that a list follows. */
const ANNOUNCEMENT = /\.\s[^.]*:$/

export function writeRentalPrice(rental: Rental, t: TextTable, region: string | undefined) {
  const { kostenlos, dailyRateGross, vatRate = 0, includedSnapshot = {} } = rental
  const currency = getCurrencyFormat(rental.currency)
  const rate = formatMoney(numberOrZero(dailyRateGross), currency)
  const inclVat = fillPlaceholders(t.rentalInklMwst, { rate: formatNumber(vatRate, currency, 1) })
  // Without VAT an empty string goes into the sentence, and closeGaps then removes the doubled
  // blanks or the blank before the full stop.
  const vat = vatRate > 0 ? nameVat(inclVat, t, region) : ''
  const sentence = kostenlos
    ? t.rentalKostenlosPdfLine
    : closeGaps(fillPlaceholders(t.rentalPriceLeadIn, { rate, vat }))
  const included = rentalInsuranceOptions(t).filter(({ key }) => includedSnapshot[key] === true)
  // With nothing to list, the announcing sentence is cut: "… pro Tag. Im Mietpreis eingeschlossen
  // sind:" ends after "Tag". The pattern needs a blank after the full stop, so the point in 80.00
  // does not match.
  if (included.length === 0) return sentence.replace(ANNOUNCEMENT, '.')
  return `${sentence} ${included.map(({ label }) => label).join(', ')}.`
}

/** Whole francs are written with a dash, as on every Swiss contract. */
function writeExcess(amount: number | undefined, code: string | undefined) {
  if (!isFiniteNumber(amount)) return '–'
  const currency = getCurrencyFormat(code)
  // The short form is for francs alone: 1000 gives Fr. 1'000.– and 1234.5 keeps its 50, while
  // euros get the usual money format.
  if (currency.code !== 'CHF') return formatMoney(amount, currency)
  return `Fr.\u00a0${formatNumber(Math.abs(amount), currency).replace(/\.00$/, '.–')}`
}

/** The terms as they were signed, with names and amounts in their places. */
export function fillRentalTerms(
  { termsSnapshot = '', excessSnapshot = {}, currency }: Rental,
  { company }: AppSettings,
  t: TextTable,
) {
  const lessor = company?.trim() || t.rentalSignatureOperator
  const excess = (key: keyof RentalExcess) => writeExcess(excessSnapshot[key], currency)
  // Two placeholders lead to the same lessor, and the one for unter25 reads the key under25. Names
  // not listed here stay in the text with their braces.
  return fillPlaceholders(termsSnapshot.trim(), {
    firmaname: lessor,
    'user company': lessor,
    'selbstbehalt haftpflicht': excess('haftpflicht'),
    'selbstbehalt neulenker': excess('neulenker'),
    'selbstbehalt unter25': excess('under25'),
    'selbstbehalt vollkasko': excess('vollkasko'),
  })
}
