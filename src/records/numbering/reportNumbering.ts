/*
 * Reads and writes the prefix and counter of a document type, whether the stored map is flat or
 * nested by job type. The getters work on the map as it is and return undefined where it has no
 * fitting value. The setters first migrate the map to the nested shape, which fills gaps from the
 * defaults, and then return a changed copy. Prefixes and counters share one migration and differ
 * only in the rules passed to it, which say what counts as a value.
 */
import { isFiniteNumber, isRecord, ownEntry } from '../../engine/values'
import type { JobType, ReportCounters, ReportPrefixes } from '../types/reportNumbering'
import {
  defaultNestedCounters,
  defaultNestedPrefixes,
  type NestedCounters,
  type NestedPrefixes,
  type NestedSlots,
} from './reportNumberDefaults'

/** Numbered apart for hail and parking damage. */
export const NESTED_REPORT_DOCTYPES = ['kostenvoranschlag', 'arbeitsrapport'] as const

type NestedReportDocType = (typeof NESTED_REPORT_DOCTYPES)[number]

/**
 * The narrowed type is what allows the code below to look up a slot by job type.
 */
export const isNestedReportDocType = (documentType: string): documentType is NestedReportDocType =>
  NESTED_REPORT_DOCTYPES.some((type) => type === documentType)

type Maybe<Value> = Value | null | undefined

/** A job without type is a hail job. */
export const jobTypeOf = (jobType: Maybe<string>): JobType =>
  jobType === 'PARKSCHADEN' ? 'PARKSCHADEN' : 'HAGEL'

/** Maps of older releases have one text for each document type, and none for parking estimates. */
export function getReportPrefix(
  prefixes: Maybe<ReportPrefixes>,
  documentType: string,
  jobType?: Maybe<string>,
): string | undefined {
  const prefix = findReportPrefix(prefixes, documentType, jobTypeOf(jobType))
  // Stored maps may hold anything, so whatever the search finds is handed out only if it is text.
  // The empty text passes.
  return typeof prefix === 'string' ? prefix : undefined
}

/**
 * Returns the raw entry and leaves its check to getReportPrefix. For a parking job, {
 * arbeitsrapport: 'AR', parkschadenrapport: 'PS' } gives 'PS'.
 */
function findReportPrefix(
  prefixes: Maybe<ReportPrefixes>,
  documentType: string,
  type: JobType,
): unknown {
  const entry: unknown = ownEntry(prefixes, documentType)
  if (!isNestedReportDocType(documentType)) return entry
  // A nested type answers from its own slot alone; a missing parking prefix does not fall back to
  // the hail one.
  if (isRecord(entry)) return entry[type]
  // An entry that is absent or no text ends the search here, so parkschadenrapport is read only
  // beside a flat arbeitsrapport.
  if (typeof entry !== 'string' || type === 'HAGEL') return entry
  return documentType === 'arbeitsrapport' ? prefixes?.parkschadenrapport : undefined
}

/** The next number to issue. A plain number serves both job types. */
export function getReportCounter(
  counters: Maybe<ReportCounters>,
  documentType: string,
  jobType?: Maybe<string>,
): number | undefined {
  const entry: unknown = ownEntry(counters, documentType)
  // A record under a type that is not split by job is not opened; it fails the number check below
  // and gives undefined.
  const isNested = isNestedReportDocType(documentType) && isRecord(entry)
  const counter = isNested ? entry[jobTypeOf(jobType)] : entry
  return isFiniteNumber(counter) ? counter : undefined
}

/**
 * One slot is enough, so { HAGEL: 'AR' } counts as split by job type.
 */
const hasJobTypes = (entry: unknown) =>
  isRecord(entry) && (entry.HAGEL !== undefined || entry.PARKSCHADEN !== undefined)

/**
 * Stricter than the test in keptEntries: both document types must be split, so a half nested map
 * gives false here.
 */
export const looksNested = (slots: unknown) =>
  isRecord(slots) && NESTED_REPORT_DOCTYPES.every((type) => hasJobTypes(slots[type]))

type Stored = { [documentType: string]: unknown }

type SlotRules<Value> = {
  defaults: NestedSlots<Value>
  isValue: (value: unknown) => value is Value
  /** The empty text is a prefix only where it was stored for a whole document type. */
  isNestedValue: (value: unknown) => value is Value
}

/** Each document type by itself: a map of which only one half is nested keeps that half. */
function nestDocumentType<Value>(
  stored: Stored,
  documentType: NestedReportDocType,
  { defaults, isValue, isNestedValue }: SlotRules<Value>,
) {
  const entry = stored[documentType]
  const { HAGEL, PARKSCHADEN } = defaults[documentType]
  if (isRecord(entry)) {
    // The entry is spread first, so that unknown keys survive and the two checked slots win over
    // the raw ones. The prefixes { HAGEL: '', PARKSCHADEN: 'P' } become KOST and P.
    return {
      ...entry,
      HAGEL: isNestedValue(entry.HAGEL) ? entry.HAGEL : HAGEL,
      PARKSCHADEN: isNestedValue(entry.PARKSCHADEN) ? entry.PARKSCHADEN : PARKSCHADEN,
    }
  }
  const parking = documentType === 'arbeitsrapport' ? stored.parkschadenrapport : undefined
  // The flat value goes to hail jobs only. The counter 12 of arbeitsrapport gives { HAGEL: 12,
  // PARKSCHADEN: 1 } unless parkschadenrapport holds a number.
  return {
    HAGEL: isValue(entry) ? entry : HAGEL,
    PARKSCHADEN: isValue(parking) ? parking : PARKSCHADEN,
  }
}

/** Of a flat map only plain values survive, and its parking reports have moved into their slot. */
function keptEntries<Value>(stored: Stored, { isValue }: SlotRules<Value>) {
  // One nested type is enough to keep every entry as it is, parkschadenrapport and marks such as
  // _forcedAtMs included. Otherwise the map is flat, and entries that are no plain value go.
  if (NESTED_REPORT_DOCTYPES.some((type) => isRecord(stored[type]))) return stored
  const { parkschadenrapport: _moved, ...others } = stored
  return Object.fromEntries(Object.entries(others).filter(([, value]) => isValue(value)))
}

function nestSlots<Value>(value: unknown, rules: SlotRules<Value>): NestedSlots<Value> {
  // Here the caller gets the defaults object itself, which is why it has to be built anew for each
  // migration.
  if (!isRecord(value)) return rules.defaults
  const { defaults, isValue } = rules
  const plain = (documentType: Exclude<keyof NestedSlots<Value>, NestedReportDocType>) => {
    const stored = value[documentType]
    return isValue(stored) ? stored : defaults[documentType]
  }
  // The kept entries come first, since they may still hold raw values of the six slots, which the
  // checked ones below must replace.
  return {
    ...keptEntries(value, rules),
    kostenvoranschlag: nestDocumentType(value, 'kostenvoranschlag', rules),
    arbeitsrapport: nestDocumentType(value, 'arbeitsrapport', rules),
    quittung: plain('quittung'),
    rechnung: plain('rechnung'),
    sub_arbeitsrapport: plain('sub_arbeitsrapport'),
    mietvertrag: plain('mietvertrag'),
  }
}

/**
 * SlotRules asks for a type guard, and the compiler infers one from this bare typeof test. The
 * filled text needs its guard written out, because a value that fails it may still be a string.
 */
const isText = (value: unknown) => typeof value === 'string'
const isFilledText = (value: unknown): value is string => isText(value) && value !== ''

/**
 * The region matters only for gaps; a stored prefix is never replaced because of it.
 */
export const migrateReportPrefixesToNested = (stored: unknown, region?: string): NestedPrefixes =>
  nestSlots(stored, {
    defaults: defaultNestedPrefixes(region),
    isValue: isText,
    isNestedValue: isFilledText,
  })

/**
 * Zero is a finite number and so stays in a nested slot too, unlike the empty text among prefixes.
 */
export const migrateReportCountersToNested = (stored: unknown): NestedCounters =>
  nestSlots(stored, {
    defaults: defaultNestedCounters(),
    isValue: isFiniteNumber,
    isNestedValue: isFiniteNumber,
  })

/**
 * The slots must be nested already, which is why both callers migrate first: a text left in a
 * split type would be spread into its single characters. Both levels are copied, so the map that
 * was given stays unchanged. For types that are not split, the job type has no effect.
 */
function setSlot<Value, Slots extends NestedSlots<Value>>(
  slots: Slots,
  [documentType, jobType]: [string, Maybe<string>],
  value: Value,
): Slots {
  if (!isNestedReportDocType(documentType)) return { ...slots, [documentType]: value }
  return { ...slots, [documentType]: { ...slots[documentType], [jobTypeOf(jobType)]: value } }
}

/**
 * Starts from the defaults where there is no map: setting 'A' for arbeitsrapport without a job
 * type gives { HAGEL: 'A', PARKSCHADEN: 'PARK' }.
 */
export const setReportPrefix = (
  prefixes: Maybe<ReportPrefixes>,
  documentType: string,
  jobType: Maybe<string>,
  prefix: string,
) => setSlot(migrateReportPrefixesToNested(prefixes), [documentType, jobType], prefix)

export const setReportCounter = (
  counters: Maybe<ReportCounters>,
  documentType: string,
  jobType: Maybe<string>,
  value: number,
) => setSlot(migrateReportCountersToNested(counters), [documentType, jobType], value)
