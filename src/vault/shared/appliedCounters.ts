import { isFiniteNumber, isRecord } from '../../engine/values'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { parseJsonOrNull } from '../../utils/json'

/**
 * Which numbers that one device has set for all this one has taken over, or set itself. Each is taken
 * over once, and may then rise again.
 */

/** The time by which the folder knows the invoice number, as ISO text. */
export const INVOICE_FORCED_APPLIED_KEY = 'xqb_pdr_invoice_counter_forced_applied_at'

/** By slot of the report counters, in milliseconds. */
export const REPORT_FORCED_APPLIED_KEY = 'xqb_pdr_report_counters_forced_applied'

export type AppliedReportCounters = { [slotKey: string]: number }

export async function readInvoiceForcedApplied() {
  const appliedAt = await getAppStorage(INVOICE_FORCED_APPLIED_KEY)
  return typeof appliedAt === 'string' ? appliedAt : undefined
}

export async function readReportForcedAppliedMap(): Promise<AppliedReportCounters> {
  const text = await getAppStorage(REPORT_FORCED_APPLIED_KEY)
  const applied = typeof text === 'string' ? parseJsonOrNull(text) : undefined
  if (!isRecord(applied)) return {}
  return Object.fromEntries(
    Object.entries(applied).filter((entry): entry is [string, number] => isFiniteNumber(entry[1])),
  )
}

export const writeReportForcedAppliedMap = (applied: AppliedReportCounters) =>
  setAppStorage(REPORT_FORCED_APPLIED_KEY, JSON.stringify(applied))

/** Without the stamp this device goes back to the number once more. */
export async function stampReportForcedApplied(slotKey: string, forcedAtMs: number) {
  const applied = await readReportForcedAppliedMap()
  await writeReportForcedAppliedMap({ ...applied, [slotKey]: forcedAtMs }).catch(() => undefined)
}
