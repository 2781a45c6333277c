import { showConfirm } from '../../app/dialogs/confirm'
import { db } from '../../data/database'
import type { StampedRecord } from '../../data/repository/stampedPut'
import { listWaitingFiles } from '../../data/repository/waitingFiles'
import { currentTexts } from '../../data/state/currentTexts'
import { storeSettings, useSettings } from '../../data/state/settings'
import { isDesktopHost } from '../../host/detect'
import { useWorkFolder } from '../useWorkFolder'
import { fillWorkFolder } from './fillWorkFolder'

/** What was saved since this window began, or still waits, reaches the folder by itself. */
async function isAnythingMissing() {
  const began = new Date(performance.timeOrigin).toISOString()
  const isLeft = async (table: 'estimates' | 'invoices') => {
    const waiting = new Set((await listWaitingFiles(table)).map(({ id }) => id))
    const isMissing = ({ id, updatedAt = '' }: StampedRecord) =>
      updatedAt < began && !waiting.has(id)
    return Boolean(await db.table(table).filter(isMissing).first())
  }
  return (await isLeft('estimates')) || (await isLeft('invoices'))
}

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
