/*
 * Runs the export that the user starts from the menu and tells how it ended. A save comes first,
 * then the export runs under a lock and a guard, and a failed export comes back as a value with
 * ok: false rather than as an exception. The guard lives at module level, so that the menu can
 * cancel a run and later code can ask whether the user stopped it.
 */
import { showAlert } from '../../dialogs/notice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { withKeyedLock } from '../../utils/keyedLock'
import { explainBackupFailure } from '../backupErrors'
import { followBackup } from '../backupHistory'
import { describeGaps } from '../describeGaps'
import { type ExportedBackup, exportFullBackup } from '../exportFullBackup'
import { revealBackupFile } from '../hostBackups'
import { BACKUP_IDLE_TIMEOUT_MS, createBackupRunGuard } from '../runGuard'
import { saveBeforeExport } from '../saveBeforeExport'
import type { BackupTier } from '../tiers'

let guard: ReturnType<typeof createBackupRunGuard> | undefined

/**
 * Does nothing before the first export, when there is no guard yet.
 */
export const cancelExport = () => guard?.cancel()

type Exported = { ok: true; timestamp: string } & ExportedBackup

async function exportAll(
  tier: BackupTier,
  isReadWhole: boolean,
): Promise<Exported | { ok: false; error: string }> {
  const timestamp = new Date().toISOString()
  // Infinity leaves the whole run without a time limit; the idle limit is the finite one.
  guard = createBackupRunGuard({ idleMs: BACKUP_IDLE_TIMEOUT_MS, ceilingMs: Infinity })
  try {
    const exporting = exportFullBackup({ tier, isReadWhole, progress: guard.progress })
    return { ok: true, timestamp, ...(await guard.guard(exporting)) }
  } catch (failure) {
    return { ok: false, error: errorText(failure) }
  } finally {
    // Disposed but not cleared: wasExportStopped still reads its reason, until the next export
    // puts a new guard in its place.
    guard.dispose()
  }
}

/** One at a time, as the menu shows it. */
export const makeExport = (tier: BackupTier, { isReadWhole = false } = {}) =>
  withKeyedLock('backup-export', () => followBackup('export', () => exportAll(tier, isReadWhole)))

export const wasExportStopped = () => guard?.reason === 'user'

/** One click saves everything to take along; whoever goes on working hears how it ended. */
export async function exportBackup(tier: BackupTier = 'archiv') {
  await saveBeforeExport()
  const result = await makeExport(tier)
  const t = currentTexts()
  if (!result.ok) {
    // A stop by the user also arrives as a failed result; without this check an alert would follow
    // it.
    if (wasExportStopped()) return
    return showAlert(`${t.errorExportingBackup}\n${explainBackupFailure(result.error, t)}`)
  }
  const { filePath } = result
  const gaps = describeGaps(result, t)
  // A browser shows its downloads by itself.
  const text = [filePath && t.backupExportedToDownloads, gaps].filter(Boolean).join(' ')
  // A browser download without gaps has neither a path nor anything to warn of, so no toast
  // appears.
  if (!text) return
  const showFolder = filePath && {
    label: t.ordnerOeffnen,
    onClick: () => void revealBackupFile(filePath),
  }
  showToast({
    text,
    tone: gaps ? 'warning' : 'success',
    ...(showFolder && { action: showFolder }),
  })
}
