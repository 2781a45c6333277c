/*
 * Writes one audit entry for the outcome of a backup run, joining what the caller knows with facts
 * taken from the result. It returns at once and doesn't wait for the entry to be stored.
 */
import { auditService } from '../storage/audit/auditService'
import { readStoredSettings } from '../storage/stores/settings'
import type { BackupRunResult } from './runBackup'

type Run = {
  entityId: string
  eventName: string
  actorId: string
  actorName: string
  actorType: 'system' | 'user'
  summary: string
  told?: string
  /** What else is to be known of it later. */
  facts?: object
}

/** With what the backup lacks, so that nobody relies on it in vain. */
export function logBackup({ summary, facts: known, ...run }: Run, result: BackupRunResult) {
  // Counts of zero are left out: 2 missing photos and 0 unreadable rows give missingPhotos: 2 and
  // no unreadableRows.
  const facts = result.ok
    ? {
        filename: result.filename,
        ...(result.missingPhotos > 0 && { missingPhotos: result.missingPhotos }),
        ...(result.unreadableRows > 0 && { unreadableRows: result.unreadableRows }),
        ...(result.usedFallback && { usedFallback: true }),
        ...(result.fallbackTier &&
          result.fallbackTier !== 'none' && { fallbackTier: result.fallbackTier }),
      }
    : { error: result.error }
  // The order of the spreads matters: the result's facts win over the caller's of the same name,
  // and ok comes last.
  void auditService.logActivity({
    ...run,
    entityType: 'settings',
    eventCategory: 'system',
    region: readStoredSettings().region ?? 'CH',
    severity: result.ok ? 'info' : 'warning',
    summary,
    metadata: { ...known, ...facts, ok: result.ok },
  })
}
