import { beginAnew } from '../../data/runningWindows'
import { isChoiceKept, markFolderSettled } from '../../host/workFolder/unsettledFolder'
import { runLaunchVaultScan } from '../running/runLaunchVaultScan'
import { fillWorkFolder } from '../seeding/fillWorkFolder'
import { startWorkFolder } from '../startWorkFolder'
import type { FolderChoice, FolderPlan } from './decideOnFolder'
import { requestDiscard } from './discardRequest'
import { moveFolder } from './moveFolder'

/** From now on the folder is read and written. Nothing when it isn't used after all. */
export async function takeUpFolder(choice: FolderChoice, plan: FolderPlan) {
  if (plan === 'discard') {
    requestDiscard()
    return beginAnew()
  }
  if (plan === 'move' && !(await moveFolder(choice.before ?? '', choice.path))) return undefined
  markFolderSettled()
  await isChoiceKept()
  return plan === 'move' ? 'fill' : plan
}

/** What other devices wrote comes in first; only then is written what they lack. */
export async function beginUsing(plan: FolderPlan) {
  await startWorkFolder()
  await runLaunchVaultScan()
  if (plan === 'fill') await fillWorkFolder()
}
