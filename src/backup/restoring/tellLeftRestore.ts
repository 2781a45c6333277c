/*
 * Settles what an interrupted restore left and then tells the user: a toast if it was finished, an
 * alert if it was removed, otherwise nothing. The lock covers only the settling, so no message
 * holds it.
 */
import { addAlert } from '../../dialogs/notice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { whenAtRest } from '../../ui/whenAtRest'
import { withFreeLock } from '../../utils/keyedLock'
import { RESTORE_LOCK } from './restoreLock'
import { settleLeftRestore } from './settleLeftRestore'

/** Not while another window restores: then nothing was left. */
export async function tellLeftRestore() {
  // Stays undefined when the lock is taken, and then both checks below fall through.
  let outcome: Awaited<ReturnType<typeof settleLeftRestore>> | undefined
  await withFreeLock(RESTORE_LOCK, async () => {
    outcome = await settleLeftRestore()
  })
  const { restoreBrokenOff, restoreFinishedLater } = currentTexts()
  if (outcome === 'finished') showToast({ text: restoreFinishedLater, tone: 'success' })
  if (outcome !== 'removed') return
  await whenAtRest()
  addAlert(restoreBrokenOff)
}
