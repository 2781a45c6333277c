import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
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
    if (result.ok) storeSettings((now) => ({ ...now, lastAutoBackupAt: result.timestamp }))
    const run = {
      entityId: 'manual-backup',
      eventName: 'backup.manual_run',
      actorId: 'user:manual-backup',
      actorName: 'Sicherung (manuell)',
      actorType: 'user',
      summary: result.ok
        ? `Manuelle Sicherung gespeichert: ${result.filename}`
        : 'Manuelle Sicherung fehlgeschlagen.',
    } as const
    logBackup(run, result)
    return result
  })
