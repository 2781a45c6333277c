import { isAndroid } from '../../host/detect'
import {
  clearBaseDirectory,
  getStoredDirectoryPath,
  setStoredDirectoryPath,
} from '../../host/workFolder/baseDirectory'
import {
  folderBeforeChoice,
  isFolderMoving,
  isFolderUnsettled,
  markFolderSettled,
} from '../../host/workFolder/unsettledFolder'
import { setUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { withKeyedLock } from '../../utils/keyedLock'
import { moveFolder } from './moveFolder'
import { acceptFolder } from './recognizeFolder'

/** While a window asks about a folder, no other one decides on it. */
export const whileChoosing = <Result>(choose: () => Promise<Result>) =>
  withKeyedLock('folder choice', choose)

/** The folder before is the work folder again. Where that fails, none is used. */
export async function restoreFolder() {
  const before = folderBeforeChoice()
  if (before) {
    if (!(await setStoredDirectoryPath(before))) return false
  } else await clearBaseDirectory()
  markFolderSettled()
  return true
}

/** Files lie in both folders until it is through. */
async function resumeMove() {
  const path = await getStoredDirectoryPath()
  const isDone = path && (await moveFolder(folderBeforeChoice() ?? '', path, { isResumed: true }))
  if (!isDone) return
  acceptFolder(path)
  markFolderSettled()
}

/** A window that ended while it asked has left a folder that nobody agreed to. */
export const settleLeftChoice = () =>
  whileChoosing(async () => {
    if (!isFolderUnsettled()) return
    if (isFolderMoving()) await resumeMove()
    else if (!isAndroid()) await restoreFolder()
    // Only its own storage can be used again by itself: nobody knows the password of a server.
    else if (folderBeforeChoice() === null) {
      setUseCloudSync(false)
      markFolderSettled()
    }
  })
