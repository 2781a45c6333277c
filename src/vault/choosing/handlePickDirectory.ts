import { showAlert } from '../../dialogs/notice'
import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath, pickBaseDirectory } from '../../host/workFolder/baseDirectory'
import {
  isChoiceKept,
  isFolderMoving,
  isFolderUnsettled,
  markFolderUnsettled,
} from '../../host/workFolder/unsettledFolder'
import { currentTexts } from '../../storage/stores/currentTexts'
import { withinTime } from '../../utils/withinTime'
import { removeOwnPresenceBeacon } from '../presence/ownBeacon'
import { devicePlaceholderName } from '../presence/peerTexts'
import { readPeerPresence } from '../presence/readPeerPresence'
import { fillBrowserFolder } from '../seeding/fillBrowserFolder'
import { readWorkFolderState } from '../useWorkFolder'
import { fitsStoredBusiness } from './browserDemoFolder'
import { decideOnFolder } from './decideOnFolder'
import { restoreFolder, whileChoosing } from './restoreFolder'
import { beginUsing, takeUpFolder } from './takeUpFolder'

/** A drive that was switched off may never answer. */
const LONGEST_ANSWER_MS = 3000

async function listOtherDevices() {
  const t = currentTexts()
  const reading = await withinTime(readPeerPresence(), LONGEST_ANSWER_MS, undefined)
  return (reading?.peers ?? []).map(
    ({ deviceId, deviceName }) => deviceName || devicePlaceholderName(deviceId, t),
  )
}

async function pick() {
  const before = await getStoredDirectoryPath()
  const others = before ? await listOtherDevices() : []
  // Else the others would wait for news of a device that works elsewhere. It tells of itself again.
  if (before) await removeOwnPresenceBeacon()
  const isMarked = markFolderUnsettled(before)
  try {
    if (!isMarked || !(await isChoiceKept())) throw new Error(currentTexts().errorSaving)
    const { success, path, error } = await pickBaseDirectory()
    if (error) showAlert(error)
    if (!success) return undefined
    const choice = { path, before, others }
    const plan = await decideOnFolder(choice)
    return plan && (await takeUpFolder(choice, plan))
  } finally {
    if (isFolderUnsettled() && !isFolderMoving()) await restoreFolder()
  }
}

/**
 * Lets the user choose the work folder, for the first time or another one. Until he has said what is
 * to happen with it, nothing is read or written there, and what is saved meanwhile waits. False when
 * all stays as it was.
 */
export async function handlePickDirectory() {
  if (!hasHostFileSystem()) {
    // A plain browser keeps no records in its folder, so there is nothing to decide.
    const { success } = await pickBaseDirectory(fitsStoredBusiness)
    await readWorkFolderState()
    if (success) void fillBrowserFolder()
    return success
  }
  const plan = await whileChoosing(pick)
  if (plan) void beginUsing(plan)
  return plan !== undefined
}
