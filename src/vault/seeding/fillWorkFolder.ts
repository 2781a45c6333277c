import { writeCount } from '../../locales/writeCount'
import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { wait } from '../../utils/wait'
import { fillLogs } from '../logs/fillLogs'
import { useWorkFolder } from '../useWorkFolder'
import { fillingTarget } from './fillingTarget'
import { seedWorkFolder } from './seedWorkFolder'

const LOOK_EVERY_MS = 500

/** Until everything is there, or what is left has been tried. Gives how much that is. */
async function watch(beganAt: number) {
  const total = await countWaitingFiles()
  for (let look = 0; ; look += 1) {
    const left = await countWaitingFiles()
    if (left <= useWorkFolder.getState().failed) return left
    // What is done in a moment needs no dialog, and whoever has closed it works on.
    if (look === 2 || fillingTarget.get()) {
      fillingTarget.open({ done: Math.max(0, total - left), total, beganAt })
    }
    await wait(LOOK_EVERY_MS)
  }
}

/** Brings everything into the folder that it lacks, and tells when it is there. */
export async function fillWorkFolder() {
  // What failed before is tried again.
  useWorkFolder.setState({ failed: 0 })
  const { estimates, invoices, isShared } = await seedWorkFolder()
  const errors = (await watch(Date.now())) + (isShared ? 0 : 1)
  fillingTarget.close()
  void fillLogs()
  if (estimates + invoices === 0 && errors === 0) return
  const texts = currentTexts()
  const text = errors > 0 ? texts.vaultBackfillDoneWithErrors : texts.vaultBackfillDone
  const rapporte = writeCount(texts, 'arrivedJobs', estimates)
  const rechnungen = writeCount(texts, 'arrivedInvoices', invoices)
  showToast({
    text: fillPlaceholders(text, { rapporte, rechnungen, errors }),
    tone: errors > 0 ? 'error' : 'success',
  })
}
