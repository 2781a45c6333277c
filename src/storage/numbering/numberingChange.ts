import { formatReportNumber } from '../../records/numbering/formatReportNumber'
import type { AppSettings } from '../../records/types/settings'
import { counterDigits, highestNumber, reportNumberPattern } from './highestNumbers'
import { inferNumberSeries, stemWithoutYear } from './inferNumberSeries'
import { formatInvoiceNumber, numberStem } from './invoiceNumbers'
import { NUMBER_SERIES, stemOf } from './numberSeries'

export type NumberingChange = {
  family: string
  oldPrefix: string
  newPrefix: string
  oldCounter: number
  newCounter: number
  yearRolledOver: boolean
  /** Highest counter in use under the new prefix. */
  observedMax: number
  /** In full. */
  nextNumber: string
  sampleObserved: string
}

type NumberingFamily = {
  family: string
  prefix: string
  /** What a new business begins with: nobody has typed it. */
  usualPrefix: string
  counter: number
  numbers: readonly unknown[]
  /** Prefixes of invoices carry the hyphen, those of reports don't. */
  prefixEnd: '' | '-'
}

const twoDigits = (year: number) => String(year % 100).padStart(2, '0')

const stemOfNumber = (number: unknown) => String(number).replace(/-\d+$/, '')

/** Nothing but the year has changed: "RE-25-" goes on as "RE-26-", whatever else the business has numbered. */
function goOnInNewYear(prefix: string, numbers: readonly unknown[], year: number) {
  const base = stemWithoutYear(prefix)
  if (prefix !== `${base}-${twoDigits(year - 1)}`) return null
  const own = numbers.filter((number) => stemWithoutYear(stemOfNumber(number)) === base)
  return inferNumberSeries(own, year)
}

/** A few numbers from elsewhere move nobody off a prefix under which most papers stand. */
const countsMostlyUnder = (prefix: string, numbers: readonly unknown[]) =>
  numbers.filter((number) => stemOfNumber(number) === prefix).length > numbers.length / 2

/** With the first news of a new year its numbers begin. */
export const hasPrefixOfLastYear = (settings: AppSettings) =>
  NUMBER_SERIES.some((series) =>
    stemOf(series, settings).endsWith(`-${twoDigits(new Date().getFullYear() - 1)}`),
  )

/** What somebody has typed stays, and only the numbers under it count. */
function findHigherNumber(now: NumberingFamily): NumberingChange | undefined {
  const { family, prefix, counter, numbers, prefixEnd } = now
  const pattern = reportNumberPattern(prefixEnd ? numberStem(prefix) : prefix)
  const { max, maxPadWidth } = highestNumber(counterDigits(numbers, pattern))
  if (max < counter) return undefined
  const [newCounter, width] = [max + 1, Math.max(3, maxPadWidth)]
  return {
    ...{ family, oldPrefix: prefix, newPrefix: prefix, oldCounter: counter, newCounter },
    ...{ yearRolledOver: false, observedMax: max },
    nextNumber: prefixEnd
      ? formatInvoiceNumber(prefix, newCounter, width)
      : formatReportNumber(prefix, newCounter, width),
    sampleObserved: String(
      numbers.find((number) => Number(pattern.exec(String(number))?.[1]) === max),
    ),
  }
}

/** A counter goes down only together with a new prefix, such as that of a new year. */
export function findNumberingChange(now: NumberingFamily): NumberingChange | undefined {
  const year = new Date().getFullYear()
  const own = now.prefixEnd ? numberStem(now.prefix) : now.prefix
  const isOpen = now.prefix === now.usualPrefix && !countsMostlyUnder(own, now.numbers)
  const series = isOpen
    ? inferNumberSeries(now.numbers, year)
    : goOnInNewYear(own, now.numbers, year)
  if (!series) return findHigherNumber(now)
  const { stem, counter, padWidth, ...observed } = series
  const newPrefix = stem + now.prefixEnd
  if (newPrefix === now.prefix && counter <= now.counter) return undefined
  return {
    family: now.family,
    oldPrefix: now.prefix,
    newPrefix,
    oldCounter: now.counter,
    newCounter: counter,
    nextNumber: formatReportNumber(stem, counter, padWidth),
    ...observed,
  }
}

/** As the settings show it. */
export const paddedCounter = ({ nextNumber, newPrefix }: NumberingChange) =>
  nextNumber.slice(newPrefix.length)
