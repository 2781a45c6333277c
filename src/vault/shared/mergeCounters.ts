import { isFiniteNumber, isRecord } from '../../engine/values'
import type { VaultCounters } from '../../host/workFolder/workFolderMirror'
import {
  parseReportSlotKey,
  readForcedReportMarkers,
} from '../../records/numbering/forcedReportCounters'
import { rebuildLegacyReportCountersView } from '../../records/numbering/legacyReportSlots'
import {
  getReportCounter,
  migrateReportCountersToNested,
  setReportCounter,
} from '../../records/numbering/reportNumbering'
import type { ReportCounters } from '../../records/types/reportNumbering'
import type { AppliedReportCounters } from './appliedCounters'

/** Nothing when neither is a number. */
export function maxFinite(...counters: unknown[]) {
  const known = counters.filter(isFiniteNumber)
  return known.length > 0 ? Math.max(...known) : undefined
}

const trailingDigits = (text: unknown) =>
  typeof text === 'string' ? (/\d+$/.exec(text)?.[0].length ?? 0) : 0

/** As wide as the wider of both texts: whoever has typed "7" wants no zeros on any device. */
export function padCounterText(counter: number | undefined, local?: string, inFolder?: string) {
  if (counter === undefined) return local ?? inFolder
  const width = Math.max(trailingDigits(local), trailingDigits(inFolder)) || 3
  return String(counter).padStart(width, '0')
}

type Slots = { [key: string]: unknown }

/** The marks of numbers that were set by hand. */
const isMark = (key: string) => key.startsWith('_')

/** A plain number of an older device counts for both types of job. */
function raiseSlot(local: unknown, inFolder: unknown): unknown {
  if (isFiniteNumber(inFolder)) {
    if (!isRecord(local)) return maxFinite(local, inFolder)
    const types = Object.entries(local)
    return Object.fromEntries(
      types.map(([type, own]) => [type, isFiniteNumber(own) ? Math.max(own, inFolder) : own]),
    )
  }
  if (!isRecord(inFolder)) return local
  const own = isRecord(local) ? local : {}
  const types = Object.entries(inFolder).filter(([, counter]) => isFiniteNumber(counter))
  return {
    ...own,
    ...Object.fromEntries(types.map(([type, counter]) => [type, maxFinite(own[type], counter)])),
  }
}

/** Each counter goes on after the highest; the marks are those of the folder. */
export function mergeReportCountersDeep(inFolder: unknown, local: ReportCounters = {}) {
  const merged: Slots = Object.fromEntries(Object.entries(local).filter(([key]) => !isMark(key)))
  for (const [key, value] of Object.entries(isRecord(inFolder) ? inFolder : {})) {
    if (value == null) continue
    merged[key] = isMark(key) ? value : raiseSlot(merged[key], value)
  }
  return merged as ReportCounters
}

/** No number that a device has given out comes again. What else stands in the file stays. */
export function mergeCountersWithVault(inFolder: VaultCounters, local: VaultCounters) {
  const invoice = maxFinite(inFolder.invoiceNextNumber, local.invoiceNextNumber)
  const creditNote = maxFinite(inFolder.creditNoteNextNumber, local.creditNoteNextNumber)
  return {
    ...inFolder,
    invoicePrefix: local.invoicePrefix ?? inFolder.invoicePrefix,
    invoiceNextNumber: invoice,
    invoiceNextNumberStr: padCounterText(
      invoice,
      local.invoiceNextNumberStr,
      inFolder.invoiceNextNumberStr,
    ),
    creditNotePrefix: local.creditNotePrefix ?? inFolder.creditNotePrefix,
    creditNoteNextNumber: creditNote,
    creditNoteNextNumberStr: padCounterText(
      creditNote,
      local.creditNoteNextNumberStr,
      inFolder.creditNoteNextNumberStr,
    ),
    reportPrefixes: {
      ...(isRecord(inFolder.reportPrefixes) && inFolder.reportPrefixes),
      ...local.reportPrefixes,
    },
    reportCounters: mergeReportCountersDeep(inFolder.reportCounters, local.reportCounters),
    assignmentPrefix: local.assignmentPrefix ?? inFolder.assignmentPrefix,
    assignmentNextNumber: maxFinite(inFolder.assignmentNextNumber, local.assignmentNextNumber),
  } satisfies VaultCounters
}

/** A number set for all devices lowers ours. What raises it is counted under its prefix. */
export const lowered = (own: number | undefined, forced: number) =>
  own === undefined ? own : Math.min(own, forced)

/** Another device has set the next number for all: until it counts here, ours must not raise it again. */
export function clampLocalForForcedReset(
  { invoiceCounterForcedAt, invoiceCounterForcedValue, invoiceCounterForcedStr }: VaultCounters,
  local: VaultCounters,
  appliedAt: string | undefined,
): VaultCounters {
  const isForced =
    typeof invoiceCounterForcedAt === 'string' && isFiniteNumber(invoiceCounterForcedValue)
  if (!isForced || (appliedAt && appliedAt >= invoiceCounterForcedAt)) return local
  return {
    ...local,
    invoiceNextNumber: lowered(local.invoiceNextNumber, invoiceCounterForcedValue),
    invoiceNextNumberStr: invoiceCounterForcedStr ?? local.invoiceNextNumberStr,
  }
}

/** The same for each counter of reports. */
export function clampLocalReportSlotsForForcedReset(
  inFolder: VaultCounters,
  local: VaultCounters,
  applied: AppliedReportCounters,
): VaultCounters {
  const markers = Object.entries(readForcedReportMarkers(inFolder.reportCounters))
  const news = markers.filter(([slotKey, { atMs }]) => !((applied[slotKey] ?? 0) >= atMs))
  if (news.length === 0 || !local.reportCounters) return local
  let counters = migrateReportCountersToNested(local.reportCounters)
  for (const [slotKey, { value }] of news) {
    const slot = parseReportSlotKey(slotKey)
    if (!slot) continue
    const { documentType, jobType } = slot
    const next = lowered(getReportCounter(counters, documentType, jobType), value) ?? value
    counters = setReportCounter(counters, documentType, jobType, next)
  }
  return { ...local, reportCounters: rebuildLegacyReportCountersView(counters) }
}
