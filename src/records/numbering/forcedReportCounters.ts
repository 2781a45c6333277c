/*
 * Names the report counters that can be forced and reads their markers from untyped data. A slot
 * key is the document type, followed by the job type where the counters are nested, and the list
 * of slots decides which keys are accepted in both directions.
 */
import { isFiniteNumber, isRecord, ownEntry } from '../../engine/values'
import type { JobType } from '../types/reportNumbering'
import { isNestedReportDocType, jobTypeOf } from './reportNumbering'

type ReportSlot = {
  slotKey: string
  documentType: string
  jobType?: JobType
  defaultPrefix: string
}

/** The counters that one device can set for all. */
export const FORCEABLE_REPORT_SLOTS: readonly ReportSlot[] = [
  {
    slotKey: 'kostenvoranschlag.HAGEL',
    documentType: 'kostenvoranschlag',
    jobType: 'HAGEL',
    defaultPrefix: 'KOST',
  },
  {
    slotKey: 'kostenvoranschlag.PARKSCHADEN',
    documentType: 'kostenvoranschlag',
    jobType: 'PARKSCHADEN',
    defaultPrefix: 'PKOST',
  },
  {
    slotKey: 'arbeitsrapport.HAGEL',
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    defaultPrefix: 'ARB',
  },
  {
    slotKey: 'arbeitsrapport.PARKSCHADEN',
    documentType: 'arbeitsrapport',
    jobType: 'PARKSCHADEN',
    defaultPrefix: 'PARK',
  },
  { slotKey: 'quittung', documentType: 'quittung', defaultPrefix: 'QUT' },
]

export const reportSlotKey = (documentType: string, jobType?: string) =>
  isNestedReportDocType(documentType) ? `${documentType}.${jobTypeOf(jobType)}` : documentType

/**
 * Looks the key up instead of splitting it, so an unknown key gives null, and "quittung" comes
 * back with an undefined jobType.
 */
export function parseReportSlotKey(slotKey: string) {
  const slot = FORCEABLE_REPORT_SLOTS.find((known) => known.slotKey === slotKey)
  return slot ? { documentType: slot.documentType, jobType: slot.jobType } : null
}

/** When a counter was set by hand for all devices, and to what. */
type ForcedReportMarkers = { [slotKey: string]: { value: number; atMs: number } }

/**
 * Values and times lie in two separate records, and if either is missing there are no markers at
 * all. Keys outside the list of slots are ignored.
 */
export function readForcedReportMarkers(counters: unknown): ForcedReportMarkers {
  if (!isRecord(counters)) return {}
  const { _forcedValues: values, _forcedAtMs: times } = counters
  if (!isRecord(values) || !isRecord(times)) return {}
  const markers = FORCEABLE_REPORT_SLOTS.flatMap(({ slotKey }) => {
    const value = ownEntry(values, slotKey)
    const atMs = ownEntry(times, slotKey)
    // A marker needs both halves: a value of 40 without a time is dropped, and so is a value of 0.
    const isMarker = isFiniteNumber(value) && value >= 1 && isFiniteNumber(atMs)
    return isMarker ? [[slotKey, { value, atMs }] as const] : []
  })
  return Object.fromEntries(markers)
}
