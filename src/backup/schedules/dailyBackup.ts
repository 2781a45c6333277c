import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { VAULT_BACKUPS_DIR } from '../../host/workFolder/workFolderLayout'
import type { AppSettings } from '../../records/types/settings'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { readStoredSettings } from '../../storage/stores/settings'
import { ascending } from '../../utils/ascending'
import { backsUpByItself } from '../backsUpByItself'
import { followBackup } from '../backupHistory'
import { AUTO_BACKUP_SUFFIX, dailyBackupFileName } from '../fileNames'
import { KEPT_DAYS } from '../pruning'
import { runBackup } from '../runBackup'

/** Once a calendar day. A time that is still to come was written by a wrong clock. */
export function isDailyBackupDue(lastAutoBackupAt: string | undefined, now = new Date()) {
  const last = Date.parse(lastAutoBackupAt ?? '')
  return !(last >= new Date(now).setHours(0, 0, 0, 0) && last <= now.getTime())
}

/** When another device has made the one of today; null where nobody knows of any. */
export async function findTodaysAutoBackup(now = new Date()) {
  const path = `${VAULT_BACKUPS_DIR}/${dailyBackupFileName(now)}`
  const files = await listVaultDirectory(VAULT_BACKUPS_DIR)
  const file = files.find(({ relativePath, size }) => relativePath === path && size > 0)
  return file ? new Date(file.mtimeMs).toISOString() : null
}

/** Names of those that are not whole: they push out none that is. */
const PARTIAL_KEY = 'partial_daily_backups'

async function listPartial() {
  const stored = await getAppStorage(PARTIAL_KEY)
  return Array.isArray(stored) ? (stored as string[]) : []
}

/** Only the daily ones go, whatever else lies beside them. */
export async function pruneDailyAutoBackups(keep: number) {
  if (keep <= 0) return
  const partial = await listPartial()
  const daily = (await listVaultDirectory(VAULT_BACKUPS_DIR))
    .filter(({ isFile, relativePath }) => isFile && relativePath.endsWith(AUTO_BACKUP_SUFFIX))
    .map(({ relativePath }) => relativePath)
    .sort((a, b) => ascending(b, a))
  const isPartial = (path: string) => partial.some((name) => path.endsWith(`/${name}`))
  const surplus = [true, false].flatMap((isWanted) =>
    daily.filter((path) => isPartial(path) === isWanted).slice(keep),
  )
  for (const path of surplus) await removeVaultPath(path)
  const left = partial.filter((name) => !surplus.some((path) => path.endsWith(`/${name}`)))
  await setAppStorage(PARTIAL_KEY, left)
}

export async function tierInWorkFolder(settings: AppSettings) {
  const hasPhotos = isPhotoFolderModeActive(settings, await getStoredDirectoryPath())
  return hasPhotos ? 'ohne-fotos' : 'vollstaendig'
}

/** When the backup of today was made, to be stored; null where none was due or possible. */
export async function runDailyAutoBackup(now = new Date()) {
  const settings = readStoredSettings()
  const { autoBackupEnabled, autoBackupKeepCount = KEPT_DAYS } = settings
  if (autoBackupEnabled === false || !isDailyBackupDue(settings.lastAutoBackupAt, now)) return null
  if (!(await backsUpByItself())) return null
  const present = await findTodaysAutoBackup(now)
  if (present) return present
  const filename = dailyBackupFileName(now)
  const tier = await tierInWorkFolder(settings)
  const result = await followBackup('daily', () => runBackup({ tier, filename }))
  if (!result.ok) return null
  if (result.missingPhotos + result.unreadableRows > 0) {
    await setAppStorage(PARTIAL_KEY, [...new Set([...(await listPartial()), filename])])
  }
  await pruneDailyAutoBackups(autoBackupKeepCount)
  return new Date().toISOString()
}
