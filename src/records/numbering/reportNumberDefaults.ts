/*
 * Gives numbering its start values: a prefix text and a first counter for each document type, with
 * estimates and work reports split by job type. Both functions build new objects on each call, so
 * a caller may keep or change what it gets without touching the defaults of the next one.
 */
import type { JobType, ReportCounters, ReportPrefixes } from '../types/reportNumbering'

export type NestedSlots<Value> = {
  kostenvoranschlag: { [Type in JobType]: Value }
  arbeitsrapport: { [Type in JobType]: Value }
  quittung: Value
  rechnung: Value
  sub_arbeitsrapport: Value
  mietvertrag: Value
}

/** Prefixes and counters by document type, for estimates and work reports also by job type. */
export type NestedPrefixes = ReportPrefixes & NestedSlots<string>
export type NestedCounters = ReportCounters & NestedSlots<number>

/**
 * Only the exact text 'AU' selects the English prefixes; a missing region or any other gets the
 * German ones.
 */
export function defaultNestedPrefixes(region?: string): NestedPrefixes {
  const shared = { sub_arbeitsrapport: 'SUB-', mietvertrag: 'MV' }
  if (region === 'AU') {
    return {
      kostenvoranschlag: { HAGEL: 'EST', PARKSCHADEN: 'PEST' },
      arbeitsrapport: { HAGEL: 'JOB-H', PARKSCHADEN: 'JOB-P' },
      quittung: 'REC',
      rechnung: 'INV',
      ...shared,
    }
  }
  return {
    kostenvoranschlag: { HAGEL: 'KOST', PARKSCHADEN: 'PKOST' },
    arbeitsrapport: { HAGEL: 'ARB', PARKSCHADEN: 'PARK' },
    quittung: 'QUT',
    rechnung: 'RECH',
    ...shared,
  }
}

export function defaultNestedCounters(): NestedCounters {
  return {
    kostenvoranschlag: { HAGEL: 1, PARKSCHADEN: 1 },
    arbeitsrapport: { HAGEL: 1, PARKSCHADEN: 1 },
    quittung: 1,
    rechnung: 1,
    sub_arbeitsrapport: 1,
    mietvertrag: 1,
  }
}
