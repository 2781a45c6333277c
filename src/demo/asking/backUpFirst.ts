import { backupErrorMessage } from '../../backup/backupErrors'
import { cancelExport, makeExport, wasExportStopped } from '../../backup/menu/exportBackup'
import { isWholeBackup } from '../../backup/restoring/checkBackup'
import { showConfirm } from '../../dialogs/confirm'
import { currentTexts } from '../../storage/stores/currentTexts'
import { chooseFile } from '../../utils/chooseFiles'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { demoLoadProgress } from '../loading/demoProgress'

const SHOWN = { phase: 'backup', processed: 0, total: 0 } as const

/** Nobody can tell what became of a download but the user, who then also knows where it lies. */
async function isDownloaded(filename: string, since: string) {
  const t = currentTexts()
  const isReady = await showConfirm({
    variant: 'info',
    title: t.demoBackupCheckTitle,
    message: fillPlaceholders(t.demoBackupCheckBody, { name: filename }),
    confirmLabel: t.demoBackupCheckButton,
  })
  const file = isReady && (await chooseFile('.zip'))
  if (!file) return false
  demoLoadProgress.open(SHOWN)
  const isWhole = await isWholeBackup(file, since).finally(demoLoadProgress.close)
  if (!isWhole) throw new Error(t.demoBackupNotWhole)
  return true
}

/**
 * Saves everything and reads it back. Gives where it lies; nothing when the user gave up. Throws why
 * there is no backup.
 */
export async function backUpFirst() {
  const t = currentTexts()
  const since = new Date().toISOString()
  demoLoadProgress.open({ ...SHOWN, stop: cancelExport })
  const result = await makeExport('archiv', { isReadWhole: true }).finally(demoLoadProgress.close)
  if (!result.ok) {
    if (wasExportStopped()) return undefined
    throw new Error(`${t.demoBackupFailed}\n\n${backupErrorMessage(result.error, t)}`)
  }
  const { filename, filePath, isKept, missingPhotos, unreadableRows } = result
  // Nobody could read them again from a file that lacks them.
  if (unreadableRows > 0) throw new Error(t.demoBackupFailed)
  if (!isKept && !(await isDownloaded(filename, since))) return undefined
  return { place: filePath ?? filename, missingPhotos }
}
