import { showAlert } from '../../dialogs/notice'
import { getStoredDirectoryPath, pickBaseDirectory } from '../../host/workFolder/baseDirectory'
import { isChoiceKept, markFolderUnsettled } from '../../host/workFolder/unsettledFolder'
import { db } from '../../storage/database'
import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { wait } from '../../utils/wait'
import { removeOwnPresenceBeacon } from '../presence/ownBeacon'
import { readableAddress } from '../webDav/joinWebDavUrl'
import { acceptsWriting } from './decideOnFolder'
import { isFreeForDemo } from './demoFolder'
import { restoreFolder, whileChoosing } from './restoreFolder'

/** Who has just saved something need not ask twice. */
const PATIENCE_MS = 5000
const LOOK_MS = 200

/** What is saved here exists nowhere else as long as it waits for the folder. */
async function isFolderBeforeWhole(before: string) {
  const countMissing = async () => (await countWaitingFiles()) + (await db.auditOutbox.count())
  const lastLook = Date.now() + PATIENCE_MS
  let missing = await countMissing()
  for (; missing > 0 && Date.now() < lastLook; missing = await countMissing()) await wait(LOOK_MS)
  if (missing === 0) return true
  const text = currentTexts().folderBeforeIncomplete
  showAlert(fillPlaceholders(text, { n: missing, old: before }))
  return false
}

async function pickFree() {
  const { success, path, error } = await pickBaseDirectory()
  if (error) showAlert(error)
  if (!success) return false
  if (await isFreeForDemo()) return acceptsWriting(path)
  const text = currentTexts().demoFolderHoldsBusiness
  showAlert(fillPlaceholders(text, { path: readableAddress(path) }))
  return false
}

/**
 * Lets the user choose a folder for a demo business. It rests until that is loaded; when it never is,
 * the next start goes back to the one before.
 */
export const chooseEmptyFolder = () =>
  whileChoosing(async () => {
    const before = await getStoredDirectoryPath()
    if (before && !(await isFolderBeforeWhole(before))) return false
    if (before) await removeOwnPresenceBeacon()
    let isChosen = false
    try {
      const isMarked = markFolderUnsettled(before)
      if (!isMarked || !(await isChoiceKept())) throw new Error(currentTexts().errorSaving)
      isChosen = await pickFree()
      return isChosen
    } finally {
      if (!isChosen) await restoreFolder()
    }
  })
