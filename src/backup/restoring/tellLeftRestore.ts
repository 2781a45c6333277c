import { addAlert } from '../../dialogs/notice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { withFreeLock } from '../../utils/keyedLock'
import { RESTORE_LOCK } from './restoreLock'
import { settleLeftRestore } from './settleLeftRestore'

/** Not while another window restores: then nothing was left. */
export const tellLeftRestore = () =>
  withFreeLock(RESTORE_LOCK, async () => {
    const outcome = await settleLeftRestore()
    const { restoreBrokenOff, restoreFinishedLater } = currentTexts()
    if (outcome === 'removed') addAlert(restoreBrokenOff)
    if (outcome === 'finished') showToast({ text: restoreFinishedLater, tone: 'success' })
  })
