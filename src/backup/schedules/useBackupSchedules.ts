import { useEffect } from 'react'
import { hasHostFileSystem } from '../../host/detect'
import { useWorkFolderPath } from '../../settings/storage/useWorkFolderPath'
import { storeSettings } from '../../storage/stores/settings'
import { withFreeLock, withKeyedLock } from '../../utils/keyedLock'
import { type RepeatedWork, repeatWork } from '../../utils/repeatWork'
import { whenFolderRead } from '../../vault/running/folderRead'
import { RESTORE_LOCK } from '../restoring/restoreLock'

const TIMES = { spreadMs: 120_000, pauseHours: 6 }

const DAILY: RepeatedWork = {
  ...TIMES,
  name: 'autoBackup',
  firstMs: 30_000,
  async run() {
    const { runDailyAutoBackup } = await import('./dailyBackup')
    const lastAutoBackupAt = await runDailyAutoBackup()
    if (lastAutoBackupAt) storeSettings((now) => ({ ...now, lastAutoBackupAt }))
  },
}

const WEEKLY: RepeatedWork = {
  ...TIMES,
  name: 'weeklyBackup',
  firstMs: 45_000,
  async run() {
    const { runWeeklySafeBackup } = await import('./weeklyBackup')
    const lastWeeklySafeBackupAt = await runWeeklySafeBackup()
    if (lastWeeklySafeBackupAt) storeSettings((now) => ({ ...now, lastWeeklySafeBackupAt }))
  },
}

/** A restore keeps the database for itself for so long that a backup would be given up. */
const whenRestored = () => withKeyedLock(RESTORE_LOCK, async () => {})

/** Where another window is at it, nothing is missed. Gives how to stop. */
function begin({ run, ...work }: RepeatedWork) {
  const stop = new AbortController()
  const alone = () => withFreeLock(work.name, () => whenRestored().then(run))
  void repeatWork({ ...work, run: alone }, stop.signal)
  return () => stop.abort()
}

/** Backups that nobody has to think of. Each run asks the settings whether it is wanted. */
export function useBackupSchedules() {
  const folder = useWorkFolderPath()
  useEffect(() => (hasHostFileSystem() ? begin(WEEKLY) : undefined), [])
  useEffect(() => {
    if (!folder) return
    let stop = () => {}
    let isWanted = true
    void whenFolderRead().then(() => {
      if (isWanted) stop = begin(DAILY)
    })
    return () => {
      isWanted = false
      stop()
    }
  }, [folder])
}
