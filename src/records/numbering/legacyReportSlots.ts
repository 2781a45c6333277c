import { isFiniteNumber } from '../../engine/values'
import type { ReportCounters, ReportPrefixes } from '../types/reportNumbering'
import type { NestedCounters, NestedPrefixes } from './reportNumberDefaults'
import { isNestedReportDocType } from './reportNumbering'

/** Older devices read one entry for each document type from the shared counters file. */

const plainEntries = (slots: object, isValue: (value: unknown) => boolean) =>
  Object.fromEntries(
    Object.entries(slots).filter(([type, value]) => !isNestedReportDocType(type) && isValue(value)),
  )

export const flatPrefixesViewForLegacyPeers = (prefixes: NestedPrefixes): ReportPrefixes => ({
  kostenvoranschlag: prefixes.kostenvoranschlag.HAGEL,
  arbeitsrapport: prefixes.arbeitsrapport.HAGEL,
  parkschadenrapport: prefixes.arbeitsrapport.PARKSCHADEN,
  ...plainEntries(prefixes, (value) => typeof value === 'string'),
})

/** They number both kinds of job from one counter, so it has to be the larger one. */
const largerCounter = ({ HAGEL, PARKSCHADEN }: NestedCounters['arbeitsrapport']) =>
  Math.max(HAGEL, PARKSCHADEN)

export const flatCountersViewForLegacyPeers = (counters: NestedCounters): ReportCounters => ({
  ...plainEntries(counters, isFiniteNumber),
  kostenvoranschlag: largerCounter(counters.kostenvoranschlag),
  arbeitsrapport: largerCounter(counters.arbeitsrapport),
  parkschadenrapport: counters.arbeitsrapport.PARKSCHADEN,
})

/** The nested counters and, for older devices, the one of parking reports beside them. */
export function rebuildLegacyReportCountersView(counters: NestedCounters): NestedCounters {
  const { parkschadenrapport: _old, _forcedValues, _forcedAtMs, ...nested } = counters
  return { ...flatCountersViewForLegacyPeers(nested), ...nested }
}
