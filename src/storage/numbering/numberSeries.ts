import { reportSlotKey } from '../../records/numbering/forcedReportCounters'
import { reportPrefixFor } from '../../records/numbering/formatReportNumber'
import { defaultNestedCounters } from '../../records/numbering/reportNumberDefaults'
import {
  getReportCounter,
  isNestedReportDocType,
  setReportCounter,
} from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import {
  creditNoteCounterFields,
  creditNotePrefixOf,
  invoiceCounterFields,
  invoicePrefixOf,
  numberStem,
} from './invoiceNumbers'

export const assignmentPrefixOf = ({ assignmentPrefix }: AppSettings) =>
  numberStem(assignmentPrefix || '') || 'ABT'

/** Documents that are numbered one after the other, under a prefix that the user may change. */
export type NumberSeries = {
  slotKey: string
  prefixOf: (settings: AppSettings) => string
  nextOf: (settings: AppSettings) => number | undefined
  /** The same as typed, where its width counts. */
  textOf: (settings: AppSettings) => string | undefined
  /** `width`: so many digits, with zeros in front. */
  withNext: (settings: AppSettings, next: number, width?: number) => AppSettings
}

export function reportSeries(documentType: string, jobType?: string): NumberSeries {
  return {
    slotKey: reportSlotKey(documentType, jobType),
    prefixOf: (settings) => reportPrefixFor(settings, documentType, jobType) ?? '',
    nextOf: ({ reportCounters }) => getReportCounter(reportCounters, documentType, jobType),
    textOf: () => undefined,
    withNext: (settings, next) => ({
      ...settings,
      reportCounters: setReportCounter(settings.reportCounters, documentType, jobType, next),
    }),
  }
}

export const REPORT_SERIES = Object.keys(defaultNestedCounters()).flatMap((documentType) =>
  isNestedReportDocType(documentType)
    ? ['HAGEL', 'PARKSCHADEN'].map((jobType) => reportSeries(documentType, jobType))
    : reportSeries(documentType),
)

export const INVOICE_SERIES: NumberSeries = {
  slotKey: 'invoice',
  prefixOf: invoicePrefixOf,
  nextOf: ({ invoiceNextNumber, invoiceCounter }) => invoiceNextNumber ?? invoiceCounter,
  textOf: ({ invoiceNextNumberStr }) => invoiceNextNumberStr,
  withNext: (settings, next, width = settings.invoiceNextNumberStr?.length ?? 3) => ({
    ...settings,
    ...invoiceCounterFields(next, width),
  }),
}

export const CREDIT_NOTE_SERIES: NumberSeries = {
  slotKey: 'creditNote',
  prefixOf: creditNotePrefixOf,
  nextOf: ({ creditNoteNextNumber }) => creditNoteNextNumber,
  textOf: ({ creditNoteNextNumberStr }) => creditNoteNextNumberStr,
  withNext: (settings, next, width = settings.creditNoteNextNumberStr?.length ?? 3) => ({
    ...settings,
    ...creditNoteCounterFields(next, width),
  }),
}

export const ASSIGNMENT_SERIES: NumberSeries = {
  slotKey: 'assignment',
  prefixOf: assignmentPrefixOf,
  nextOf: ({ assignmentNextNumber }) => assignmentNextNumber,
  textOf: () => undefined,
  withNext: (settings, assignmentNextNumber) => ({ ...settings, assignmentNextNumber }),
}

export const NUMBER_SERIES: readonly NumberSeries[] = [
  INVOICE_SERIES,
  CREDIT_NOTE_SERIES,
  ASSIGNMENT_SERIES,
  ...REPORT_SERIES,
]

export const stemOf = (series: NumberSeries, settings: AppSettings) =>
  numberStem(series.prefixOf(settings))

const FIRST = 1
const USUAL_WIDTH = 3

/**
 * What was counted under one prefix says nothing about another one: there the numbers begin anew, unless
 * somebody has typed the next one. Whoever goes back to the prefix before goes on as before.
 */
export function followPrefix(series: NumberSeries, now: AppSettings, before: AppSettings) {
  const next = series.nextOf(now) ?? FIRST
  const last = series.nextOf(before) ?? FIRST
  if (next !== last && next !== FIRST) return now
  const isBefore = stemOf(series, now) === stemOf(series, before)
  const own = isBefore ? last : FIRST
  if (own === next) return now
  // After "58" comes "001", not "01".
  const width = series.textOf(isBefore ? before : now)?.length ?? USUAL_WIDTH
  return series.withNext(now, own, isBefore ? width : Math.max(USUAL_WIDTH, width))
}

/** Where settings were put together of several ones: each has counted only under its own prefixes. */
export const countUnderPrefixes = (settings: AppSettings, counted: readonly AppSettings[]) =>
  NUMBER_SERIES.reduce((now, series) => {
    const own = counted.filter((one) => stemOf(series, one) === stemOf(series, now))
    const next = Math.max(FIRST, ...own.map((one) => series.nextOf(one) ?? FIRST))
    return next === (series.nextOf(now) ?? FIRST) ? now : series.withNext(now, next)
  }, settings)

/** Where somebody else has changed the prefixes. */
export const followPrefixes = (now: AppSettings, before: AppSettings) =>
  NUMBER_SERIES.reduce((settings, series) => followPrefix(series, settings, before), now)
