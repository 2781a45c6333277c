/*
 * Works out with which numbers a device goes on after a scan, from its settings, the folder's
 * counters and the marks of forced numbers already taken over. Forced numbers are applied first,
 * as they may lower a counter; then whatever the folder has counted under the same prefix may
 * raise it again. Nothing is stored here: the caller gets a patch with only what changes, and the
 * new marks, which it has to save after the patch. It may therefore run the calculation again on
 * newer settings.
 */
import { isFiniteNumber } from '../../engine/values'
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
import {
  ASSIGNMENT_SERIES,
  CREDIT_NOTE_SERIES,
  INVOICE_SERIES,
  type NumberSeries,
  REPORT_SERIES,
  stemOf,
} from '../../storage/numbering/numberSeries'
import { type NextByPrefix, readNextByPrefix } from '../../storage/numbering/sharedNumbers'
import { canonicalJson } from '../../utils/json'
import type { AppliedReportCounters } from '../shared/appliedCounters'
import { lowered, maxFinite, padCounterText } from '../shared/mergeCounters'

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
  // Times are compared as text, which gives their order as long as all are ISO texts of one form.
  // The same time again is no news, which is what makes a forced number count once.
  const isNews =
    typeof invoiceCounterForcedAt === 'string' &&
    invoiceCounterForcedAt > (lastAppliedForcedAt ?? '') &&
    isFiniteNumber(invoiceCounterForcedValue)
  // Undefined means that there is no new mark, not that the old one is to be cleared;
  // `takeOverCounters` then keeps the one it has.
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
  // The folder's counters as they stand now, to tell whether a forced value is outdated.
  const current = migrateReportCountersToNested(inFolder)
  for (const [slotKey, { value, atMs }] of Object.entries(readForcedReportMarkers(inFolder))) {
    const slot = parseReportSlotKey(slotKey)
    // Skips keys that name no slot, and stamps that aren't newer than the one taken over.
    if (!slot || (applied[slotKey] ?? 0) >= atMs) continue
    // Noted before the check below, so that a forced value which the folder has passed is settled
    // as well. With 2 forced and the folder at 12, the slot is stamped but left alone here;
    // `takeOverReports` raises it to 12.
    newAppliedMap[slotKey] = atMs
    const { documentType, jobType } = slot
    if ((getReportCounter(current, documentType, jobType) ?? 0) > value) continue
    // A slot without a number on this device gets the forced value itself.
    const next = lowered(getReportCounter(merged, documentType, jobType), value) ?? value
    merged = setReportCounter(merged, documentType, jobType, next)
    // This slot may also be kept under a key of its own. Both have to show the same number, or one
    // of them would go on from the old one.
    const isDoubled = slotKey === 'arbeitsrapport.PARKSCHADEN' && 'parkschadenrapport' in merged
    if (isDoubled) merged = { ...merged, parkschadenrapport: next }
    adoptedSlots.push(slotKey)
  }
  return { merged, adoptedSlots, newAppliedMap }
}

function takeOverReports(
  settings: AppSettings,
  { counters, reportsApplied }: FolderCounters,
  shared: NextByPrefix,
) {
  // Compared in its nested form further down, so that the change of form alone makes no patch.
  const local = migrateReportCountersToNested(settings.reportCounters)
  const forced = applyForcedReportCounters(counters.reportCounters, reportsApplied, local)
  const { reportCounters } = REPORT_SERIES.reduce<AppSettings>(
    (now, series) => {
      // Each series starts from the settings that the one before has left, with the forced values
      // already in them. A number missing in the folder counts as 0 and never raises anything; one
      // missing here counts as 1, so a folder at 1 changes nothing.
      const inFolder = shared.get(stemOf(series, now)) ?? 0
      return inFolder > (series.nextOf(now) ?? 1) ? series.withNext(now, inFolder) : now
    },
    { ...settings, reportCounters: forced.merged },
  )
  const isChanged = canonicalJson(reportCounters) !== canonicalJson(local)
  return { patch: isChanged ? { reportCounters } : {}, reportsApplied: forced.newAppliedMap }
}

/**
 * The numbers with which this device goes on: those of the folder where they are higher, or where
 * somebody has set them for all devices. Only what was counted under its own prefixes counts.
 */
export function takeOverCounters(settings: AppSettings, folder: FolderCounters) {
  const { counters, invoiceAppliedAt } = folder
  const patch: Partial<AppSettings> = {}
  // By stem of the prefix, so a number counted under another prefix can't raise one of this
  // device.
  const shared = readNextByPrefix(counters, settings)
  const raised = (own: number | undefined, series: NumberSeries) => {
    // Compared with the number in the settings and not with `own`, which may have been lowered by
    // a forced one. With 9 in the settings, 5 forced and 5 in the folder, the highest is 5, which
    // differs from 9 and so gets into the patch.
    const highest = maxFinite(own, shared.get(stemOf(series, settings)))
    return highest === series.nextOf(settings) ? undefined : highest
  }
  const forced = applyForcedInvoiceCounter(counters, invoiceAppliedAt)
  const { invoiceNextNumber: forcedTo, invoiceNextNumberStr: forcedText } = forced.patch
  const { invoiceNextNumber: own } = settings
  // The forced number is used only to lower the own one. Raising is left to the folder's number
  // under the same prefix: a device at 57 under RE-2026 isn't moved by 500 forced under RE-2027.
  const invoice = raised(forcedTo === undefined ? own : lowered(own, forcedTo), INVOICE_SERIES)
  // Of two devices with other widths both could give out one number at once, as "RE-7" and "RE-007".
  const invoiceText = settings.invoiceNextNumberStr || counters.invoiceNextNumberStr
  if (invoice !== undefined) {
    // Both fields hold the same next number and must change together.
    Object.assign(patch, { invoiceNextNumber: invoice, invoiceCounter: invoice })
  }
  // Also when only the width is new: a device without a text that finds "0009" writes its own next
  // number 1 as "0001".
  if (invoice !== undefined || invoiceText !== settings.invoiceNextNumberStr) {
    const next = invoice ?? INVOICE_SERIES.nextOf(settings) ?? 1
    patch.invoiceNextNumberStr = padCounterText(next, forcedText ?? invoiceText)
  }
  // Credit notes and assignments have no forced value here, so they can only rise.
  const creditNote = raised(settings.creditNoteNextNumber, CREDIT_NOTE_SERIES)
  const creditNoteText = settings.creditNoteNextNumberStr || counters.creditNoteNextNumberStr
  if (creditNote !== undefined) patch.creditNoteNextNumber = creditNote
  if (creditNote !== undefined || creditNoteText !== settings.creditNoteNextNumberStr) {
    const next = creditNote ?? settings.creditNoteNextNumber ?? 1
    patch.creditNoteNextNumberStr = padCounterText(next, creditNoteText)
  }
  const assignment = raised(settings.assignmentNextNumber, ASSIGNMENT_SERIES)
  if (assignment !== undefined) patch.assignmentNextNumber = assignment
  const reports = takeOverReports(settings, folder, shared)
  return {
    patch: { ...patch, ...reports.patch },
    invoiceAppliedAt: forced.newLastApplied ?? invoiceAppliedAt,
    reportsApplied: reports.reportsApplied,
  }
}
