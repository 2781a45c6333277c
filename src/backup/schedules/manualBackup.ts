/*
 * Makes a backup on the user's request, one at a time under a keyed lock, and writes its outcome
 * to the log. A failure arrives as a result with ok false, so it is logged and handed back like a
 * success.
 */
import { auditLog } from '../../locales/de/auditLog'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withKeyedLock } from '../../utils/keyedLock'
import { followBackup } from '../backupHistory'
import { logBackup } from '../logBackup'
import { runBackup } from '../runBackup'
import { tierInWorkFolder } from './dailyBackup'

/** Counts as the backup of the day. */
export const runManualBackup = () =>
  withKeyedLock('backup-manual', async () => {
    const tier = await tierInWorkFolder(readStoredSettings())
    const result = await followBackup('manual', () => runBackup({ tier }))
    // The timestamp is the start of the run. isDailyBackupDue reads this setting, so no automatic
    // backup follows on the same day; a failed run leaves it alone.
    if (result.ok) storeSettings((now) => ({ ...now, lastAutoBackupAt: result.timestamp }))
    const run = {
      entityId: 'manual-backup',
      eventName: 'backup.manual_run',
      actorId: 'user:manual-backup',
      actorName: auditLog.actorBackupByHand,
      actorType: 'user',
      summary: result.ok
        ? fillPlaceholders(auditLog.logBackupByHand, { file: result.filename })
        : auditLog.logBackupByHandFailed,
    } as const
    logBackup(run, result)
    return result
  })
