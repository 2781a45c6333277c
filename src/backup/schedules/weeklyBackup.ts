import { isAndroid } from '../../host/detect'
import { logWarn } from '../../host/hostLog'
import { auditLog } from '../../locales/de/auditLog'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { readStoredSettings } from '../../storage/stores/settings'
import { backsUpByItself } from '../backsUpByItself'
import { followBackup } from '../backupHistory'
import { logBackup } from '../logBackup'
import { startGuardedBackup } from '../startGuardedBackup'

const WEEK_MS = 7 * 24 * 60 * 60 * 1000

const TAG = '[weeklyBackup]'

/** A time that is still to come was written by a wrong clock. */
export function isWeeklyBackupDue(lastWeeklySafeBackupAt: string | undefined, now = Date.now()) {
  const age = now - Date.parse(lastWeeklySafeBackupAt ?? '')
  return !(age >= 0 && age < WEEK_MS)
}

/** A phone takes only small files. */
const kindOfBackup = () =>
  isAndroid()
    ? ({ tier: 'standard', suffix: 'woche--daten' } as const)
    : ({ tier: 'vollstaendig', suffix: 'woche' } as const)

/** As long as bytes arrive it goes on: a business with many photos needs its time. */
const runWeekly = () =>
  startGuardedBackup(
    { ...kindOfBackup(), target: 'safe' },
    { ceilingMs: Infinity, onAbort: (reason) => logWarn(TAG, `timed out (${reason})`) },
  ).result

/** When the backup of the week was made, to be stored; null where none was due or possible. */
export async function runWeeklySafeBackup() {
  const { weeklySafeBackupEnabled, lastWeeklySafeBackupAt } = readStoredSettings()
  if (weeklySafeBackupEnabled === false || !isWeeklyBackupDue(lastWeeklySafeBackupAt)) return null
  if (!(await backsUpByItself())) return null
  const result = await followBackup('weekly', runWeekly)
  if (!result.ok) {
    logWarn(TAG, 'failed:', result.error)
    return null
  }
  const run = {
    entityId: 'weekly-safe-backup',
    eventName: 'backup.weekly_run',
    actorId: 'system:weekly-backup',
    actorName: auditLog.actorBackupWeekly,
    actorType: 'system',
    ...writeForAll(() => `${currentTexts().weeklyBackupCreated}: ${result.filename}`),
  } as const
  logBackup(run, result)
  return result.timestamp
}
