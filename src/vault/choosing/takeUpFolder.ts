import { isAndroid } from '../../host/detect'
import { isChoiceKept, markFolderSettled } from '../../host/workFolder/unsettledFolder'
import { putDemoMark, readDemoMark } from '../../storage/demoMark'
import { beginAnew } from '../../storage/runningWindows'
import { currentTexts } from '../../storage/stores/currentTexts'
import { requestVaultRescan } from '../running/requestVaultRescan'
import { runLaunchVaultScan } from '../running/runLaunchVaultScan'
import { fillWorkFolder } from '../seeding/fillWorkFolder'
import { startWorkFolder } from '../startWorkFolder'
import type { FolderChoice, FolderPlan } from './decideOnFolder'
import { holdsDemo, markDemoFolder, readDemoFolder } from './demoFolder'
import { requestDiscard } from './discardRequest'
import { bringFilesOfBefore, noteFolderBefore } from './filesOfBefore'
import { leaveDemo } from './leaveDemo'
import { moveFolder } from './moveFolder'
import { acceptFolder } from './recognizeFolder'
import { restoreFolder } from './restoreFolder'

/** A demo business stays one in another folder, and on every device that joins it. */
async function keepDemoApart() {
  const mark = await readDemoMark()
  if (mark) await markDemoFolder(mark)
  else if (await holdsDemo()) await putDemoMark(await readDemoFolder())
}

/** From now on the folder is read and written. Nothing when it isn't used after all. */
export async function takeUpFolder(choice: FolderChoice, plan: FolderPlan) {
  if (plan === 'discard') {
    requestDiscard()
    return beginAnew()
  }
  if (plan === 'leaveDemo') {
    // What is erased is the folder of the demo, and no other one.
    if (!(await restoreFolder())) throw new Error(currentTexts().errorSaving)
    return leaveDemo(isAndroid() ? { kind: 'server' } : { kind: 'folder', path: choice.path })
  }
  if (plan === 'move' && !(await moveFolder(choice.before ?? '', choice.path))) return undefined
  const { before } = choice
  if (plan === 'fill' && before && before !== choice.path) await noteFolderBefore(before)
  await keepDemoApart()
  acceptFolder(choice.path)
  markFolderSettled()
  await isChoiceKept()
  return plan === 'move' ? 'fill' : plan
}

/** What other devices wrote comes in first; only then is written what they lack. */
export async function beginUsing(plan: FolderPlan) {
  await startWorkFolder({ isNew: true })
  await runLaunchVaultScan()
  // That reading may have begun before, and then it has met a folder that rested.
  requestVaultRescan('chosen')
  if (plan !== 'fill') return
  await fillWorkFolder()
  // By then the folder of each job has its name of today.
  await bringFilesOfBefore()
}
