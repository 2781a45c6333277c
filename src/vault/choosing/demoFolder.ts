import { isAndroid } from '../../host/detect'
import { clearBaseDirectory, getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { getChosenFolder, getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { isDone } from '../../host/workFolder/vaultFiles'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { DEMO_FILE, isOfApplication } from '../../host/workFolder/workFolderLayout'
import { type DemoMark, readFiledMark } from '../../storage/demoMark'
import { isJustBegun } from './isJustBegun'
import { holdsBusiness, holdsRecords, isDemoFolder } from './lookIntoFolder'
import { listChosenFolder, readChosenJson } from './readChosenFolder'

/** No device shares the folder of a phone itself: without records it holds nothing of anybody. */
const isOwnOfPhone = () => isAndroid() && !getUseCloudSync()

/** Throws when the folder can't be listed. */
export const holdsDemo = async () => isDemoFolder(await listChosenFolder())

/** Whether a demo business may lie there. Throws when the folder can't be listed. */
export async function isFreeForDemo() {
  const entries = await listChosenFolder()
  if (isDemoFolder(entries)) return true
  if (isOwnOfPhone()) return !holdsRecords(entries)
  return !holdsBusiness(entries) || isJustBegun(entries)
}

/** So that nobody takes the business in the folder for a real one. */
export async function markDemoFolder({ region, jobIds }: DemoMark) {
  const content = JSON.stringify({ region, jobIds })
  const reply = await getChosenFolder()?.writeVaultFile({
    relativePath: DEMO_FILE,
    content,
    encoding: 'text',
  })
  return reply !== undefined && isDone(reply)
}

/** What the device has to know that joins the demo of another one. */
export const readDemoFolder = async () => readFiledMark(await readChosenJson(DEMO_FILE))

/**
 * Whatever else the user keeps in the folder stays. The mark goes last: as long as anything is left, it
 * is known whose it is.
 */
export async function eraseDemoFiles() {
  const names = (await listChosenFolder()).map(({ relativePath }) => relativePath)
  const own = names.filter((name) => name !== DEMO_FILE && isOfApplication(name))
  let isErased = true
  for (const name of own) if (!(await removeVaultPath(name))) isErased = false
  return isErased && removeVaultPath(DEMO_FILE)
}

async function claim(mark: DemoMark) {
  if (!(await isFreeForDemo())) return false
  const isOurs = (await holdsDemo()) || isOwnOfPhone()
  return (!isOurs || (await eraseDemoFiles())) && markDemoFolder(mark)
}

/**
 * Looks once more whether the folder is nobody's, right before the demo business uses it. If it isn't,
 * or can't be reached, the demo does without one.
 */
export async function claimDemoFolder(mark: DemoMark) {
  if (!(await getStoredDirectoryPath())) return
  const isClaimed = await claim(mark).catch((failure) => {
    console.warn('[demo] the folder was not reached', failure)
    return false
  })
  if (!isClaimed) await clearBaseDirectory()
}
