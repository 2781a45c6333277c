import { formatReportNumber } from '../../records/numbering/formatReportNumber'
import { inferNumberSeries } from './inferNumberSeries'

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
  counter: number
  numbers: readonly unknown[]
  /** Prefixes of invoices carry the hyphen, those of reports don't. */
  prefixEnd: '' | '-'
}

/** A counter goes down only together with a new prefix, such as that of a new year. */
export function findNumberingChange(now: NumberingFamily): NumberingChange | undefined {
  const series = inferNumberSeries(now.numbers, new Date().getFullYear())
  if (!series) return undefined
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
