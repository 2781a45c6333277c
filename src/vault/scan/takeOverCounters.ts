import { isFiniteNumber, isRecord } from '../../engine/values'
import type { VaultCounters } from '../../host/workFolder/workFolderMirror'
import {
  parseReportSlotKey,
  readForcedReportMarkers,
} from '../../records/numbering/forcedReportCounters'
import type { NestedCounters } from '../../records/numbering/reportNumberDefaults'
import {
  getReportCounter,
  migrateReportCountersToNested,
  setReportCounter,
} from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { canonicalJson } from '../../utils/json'
import type { AppliedReportCounters } from '../shared/appliedCounters'
import { maxFinite, mergeReportCountersDeep, padCounterText } from '../shared/mergeCounters'

/** The numbers of the work folder, and which of the forced ones this device has taken over. */
export type FolderCounters = {
  counters: VaultCounters
  invoiceAppliedAt: string | undefined
  reportsApplied: AppliedReportCounters
}

/** A number that one device has set for all counts once, also when it is lower. */
export function applyForcedInvoiceCounter(
  { invoiceCounterForcedAt, invoiceCounterForcedValue, invoiceCounterForcedStr }: VaultCounters,
  lastAppliedForcedAt: string | undefined,
): { patch: Partial<AppSettings>; newLastApplied: string | undefined } {
  const isNews =
    typeof invoiceCounterForcedAt === 'string' &&
    invoiceCounterForcedAt > (lastAppliedForcedAt ?? '') &&
    isFiniteNumber(invoiceCounterForcedValue)
  if (!isNews) return { patch: {}, newLastApplied: undefined }
  const patch = {
    invoiceNextNumber: invoiceCounterForcedValue,
    invoiceCounter: invoiceCounterForcedValue,
    invoiceNextNumberStr: invoiceCounterForcedStr || padCounterText(invoiceCounterForcedValue),
  }
  return { patch, newLastApplied: invoiceCounterForcedAt }
}

/** The same for each counter of reports, unless the folder has counted beyond it by now. */
export function applyForcedReportCounters(
  inFolder: unknown,
  applied: AppliedReportCounters,
  local: NestedCounters,
) {
  let merged = local
  const adoptedSlots: string[] = []
  const newAppliedMap = { ...applied }
  const current = migrateReportCountersToNested(inFolder)
  for (const [slotKey, { value, atMs }] of Object.entries(readForcedReportMarkers(inFolder))) {
    const slot = parseReportSlotKey(slotKey)
    if (!slot || (applied[slotKey] ?? 0) >= atMs) continue
    newAppliedMap[slotKey] = atMs
    const { documentType, jobType } = slot
    if ((getReportCounter(current, documentType, jobType) ?? 0) > value) continue
    merged = setReportCounter(merged, documentType, jobType, value)
    const isDoubled = slotKey === 'arbeitsrapport.PARKSCHADEN' && 'parkschadenrapport' in merged
    if (isDoubled) merged = { ...merged, parkschadenrapport: value }
    adoptedSlots.push(slotKey)
  }
  return { merged, adoptedSlots, newAppliedMap }
}

/** What the folder has counted of slots that were set here goes for nothing: it is older. */
function withAdopted(merged: NestedCounters, adopted: readonly string[], from: NestedCounters) {
  return adopted.reduce((counters, slotKey) => {
    const { documentType, jobType } = parseReportSlotKey(slotKey) ?? {}
    const value = documentType && getReportCounter(from, documentType, jobType)
    return documentType && value
      ? setReportCounter(counters, documentType, jobType, value)
      : counters
  }, merged)
}

function takeOverReports(settings: AppSettings, { counters, reportsApplied }: FolderCounters) {
  if (!isRecord(counters.reportCounters)) return { patch: {}, reportsApplied }
  const local = migrateReportCountersToNested(settings.reportCounters)
  const forced = applyForcedReportCounters(counters.reportCounters, reportsApplied, local)
  const { _forcedValues, _forcedAtMs, ...inFolder } = migrateReportCountersToNested(
    counters.reportCounters,
  ) as NestedCounters & { _forcedValues?: unknown; _forcedAtMs?: unknown }
  const raised = migrateReportCountersToNested(mergeReportCountersDeep(inFolder, forced.merged))
  const reportCounters = withAdopted(raised, forced.adoptedSlots, forced.merged)
  const isChanged = canonicalJson(reportCounters) !== canonicalJson(local)
  return { patch: isChanged ? { reportCounters } : {}, reportsApplied: forced.newAppliedMap }
}

/**
 * The numbers with which this device goes on: those of the folder where they are higher, or where
 * somebody has set them for all devices.
 */
export function takeOverCounters(settings: AppSettings, folder: FolderCounters) {
  const { counters, invoiceAppliedAt } = folder
  const patch: Partial<AppSettings> = {}
  const forced = applyForcedInvoiceCounter(counters, invoiceAppliedAt)
  const raised = (own: number | undefined, inFolder: unknown) => {
    const highest = maxFinite(own, inFolder)
    return highest === own ? undefined : highest
  }
  const invoice = raised(settings.invoiceNextNumber, counters.invoiceNextNumber)
  if (forced.newLastApplied) Object.assign(patch, forced.patch)
  else if (invoice !== undefined) {
    patch.invoiceNextNumber = invoice
    patch.invoiceCounter = invoice
    patch.invoiceNextNumberStr = padCounterText(invoice, settings.invoiceNextNumberStr)
  }
  const creditNote = raised(settings.creditNoteNextNumber, counters.creditNoteNextNumber)
  if (creditNote !== undefined) {
    patch.creditNoteNextNumber = creditNote
    patch.creditNoteNextNumberStr = padCounterText(creditNote, settings.creditNoteNextNumberStr)
  }
  const assignment = raised(settings.assignmentNextNumber, counters.assignmentNextNumber)
  if (assignment !== undefined) patch.assignmentNextNumber = assignment
  const reports = takeOverReports(settings, folder)
  return {
    patch: { ...patch, ...reports.patch },
    invoiceAppliedAt: forced.newLastApplied ?? invoiceAppliedAt,
    reportsApplied: reports.reportsApplied,
  }
}
