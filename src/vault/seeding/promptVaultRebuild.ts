import { showConfirm } from '../../dialogs/confirm'
import { isDesktopHost } from '../../host/detect'
import { numberOfRecord } from '../../records/recordFacts'
import { db } from '../../storage/database'
import { readWaitingFile } from '../../storage/repository/waitingFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import type { RecordRows } from '../records/recordKinds'
import { readOwnFile } from '../scan/readOwnFile'
import { useWorkFolder } from '../useWorkFolder'
import { fillWorkFolder } from './fillWorkFolder'

/** What was saved lately still waits for its file, or has just got it. */
async function isMissing(table: 'estimates' | 'invoices') {
  const newest = await db
    .table<RecordRows[typeof table], string>(table)
    .orderBy('updatedAt')
    .reverse()
    .filter((row) => numberOfRecord(table, row) !== '')
    .first()
  if (!newest || (await readWaitingFile(table, newest.id))) return false
  return (await readOwnFile(table, newest)) === undefined
}

const isAnythingMissing = async () =>
  (await Promise.all([isMissing('estimates'), isMissing('invoices')])).some(Boolean)

/**
 * Offers once to fill a folder without records from what is stored here: it may have been emptied or
 * set up anew. Comes after the first reading of the folder, which tells whether it holds any.
 */
export async function promptVaultRebuild() {
  if (useSettings.getState().vaultRebuildPromptShown) return
  const { hasRecords } = useWorkFolder.getState()
  // A folder that wasn't read may hold everything.
  if (isDesktopHost() && hasRecords === undefined) return
  const isOffered = isDesktopHost() && !hasRecords && (await isAnythingMissing())
  const texts = currentTexts()
  const isWanted =
    isOffered &&
    (await showConfirm({
      title: texts.vaultRebuildPromptTitle,
      message: texts.vaultRebuildPromptMessage,
      variant: 'info',
      confirmLabel: texts.vaultRebuildConfirmButton,
      cancelLabel: texts.notNow,
    }))
  storeSettings((settings) => ({ ...settings, vaultRebuildPromptShown: true }))
  if (isWanted) await fillWorkFolder()
}
