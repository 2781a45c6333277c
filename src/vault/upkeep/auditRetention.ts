import { isRecord } from '../../engine/values'
import type { AppSettings } from '../../records/types/settings'
import { auditService } from '../../storage/audit/auditService'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { errorText } from '../../utils/errorText'
import { getAuditRetentionMonths, isAuditArchiveDue, monthsAgoIso } from './retentionMonths'

const DEGRADED_KEY = 'audit_retention_degraded'

/** Since when the history can't be archived, and why. */
export type DegradedRetention = { since: string; lastError: string }

export async function readAuditRetentionDegraded(): Promise<DegradedRetention | undefined> {
  const stored = await getAppStorage(DEGRADED_KEY)
  const { since, lastError } = isRecord(stored) ? stored : {}
  if (typeof since !== 'string' || typeof lastError !== 'string') return undefined
  return { since, lastError }
}

async function markDegraded(lastError: string) {
  const since = (await readAuditRetentionDegraded())?.since ?? new Date().toISOString()
  await setAppStorage(DEGRADED_KEY, { since, lastError })
}

/** Archives what is older, and remembers whether that works. Throws where it failed as a whole. */
export async function archiveHistory(months: number) {
  const noteOutcome = (error: string | undefined) =>
    (error ? markDegraded(error) : deleteAppStorage(DEGRADED_KEY)).catch(() => undefined)
  try {
    const run = await auditService.archiveOlderThan(monthsAgoIso(months))
    await noteOutcome(run.error)
    return run
  } catch (failure) {
    await noteOutcome(errorText(failure))
    throw failure
  }
}

/** When it ran, to be stored; null when it was not due or failed, so that the next try comes soon. */
export async function runAuditRetention({ userSettings }: { userSettings: AppSettings }) {
  const months = getAuditRetentionMonths(userSettings)
  if (!months || !isAuditArchiveDue(userSettings.lastAuditArchiveAt)) return null
  try {
    const { error } = await archiveHistory(months)
    if (error) console.warn('[auditRetention] partial failure:', error)
    return new Date().toISOString()
  } catch (failure) {
    console.error('[auditRetention] failed:', failure)
    return null
  }
}
