import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import {
  listBrowserFolder,
  openBrowserFolder,
  writeBrowserFile,
} from '../../host/workFolder/browserFolder'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { DEMO_FILE } from '../../host/workFolder/workFolderLayout'
import { hasRecords } from '../../storage/countRecords'
import { type DemoMark, isDemo } from '../../storage/demoMark'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { RESTORE_PREFIX } from '../../storage/repository/restorePrefix'
import { currentTexts } from '../../storage/stores/currentTexts'
import { hasOwnSettings } from '../../storage/stores/setHere'
import { readStoredSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { isFreeForDemo, markDemoFolder } from '../../vault/choosing/demoFolder'
import { holdsBusiness } from '../../vault/choosing/lookIntoFolder'
import { hasCompanyData } from '../../vault/scan/scanSettings'

/** The file is fine: its message tells why it doesn't come in here. */
export class DemoBackupError extends Error {}

/** Stands here while the folder says that it is of a demo, and the demo has not come yet. */
export const MARKED_KEY = `${RESTORE_PREFIX}demo-folder`

async function isBrowserFolderFree() {
  const folder = await openBrowserFolder()
  if (!folder) throw new Error('The folder may not be read')
  return !holdsBusiness(await listBrowserFolder(folder))
}

/** After the demo has come: no later start of a browser may write there before it was asked. */
export async function markBrowserFolder() {
  const folder = hasHostFileSystem() ? null : await openBrowserFolder()
  if (folder) await writeBrowserFile(folder, DEMO_FILE, '{}')
}

const unmarkFolder = async () => !(await getStoredDirectoryPath()) || removeVaultPath(DEMO_FILE)

/** The demo did not come: nobody may take for one what the user keeps in the folder later. */
export async function releaseDemoFolder() {
  if (!(await getAppStorage(MARKED_KEY))) return
  if ((await isDemo()) || (await unmarkFolder())) await deleteAppStorage(MARKED_KEY)
}

async function refuseFolderOfOthers() {
  const t = currentTexts()
  const path = await getStoredDirectoryPath()
  if (!path) return
  const isFree = await (hasHostFileSystem() ? isFreeForDemo() : isBrowserFolderFree()).catch(() => {
    throw new DemoBackupError(t.peerPresenceUnreachable)
  })
  if (!isFree) throw new DemoBackupError(fillPlaceholders(t.demoFolderHoldsBusiness, { path }))
}

/** Throws what to tell the user. */
export async function refuseBesideOwn() {
  if (await isDemo()) return
  const hasBusiness = hasOwnSettings() || hasCompanyData(readStoredSettings())
  if (hasBusiness || (await hasRecords())) {
    throw new DemoBackupError(currentTexts().demoBackupNotJoined)
  }
  await refuseFolderOfOthers()
}

/** A demo business comes back as one, and never beside own records. Throws why it doesn't. */
export async function admitDemo(mark: DemoMark | undefined) {
  if (!mark || (await isDemo())) return
  await refuseBesideOwn()
  if (!hasHostFileSystem() || !(await getStoredDirectoryPath())) return
  await setAppStorage(MARKED_KEY, true)
  if (await markDemoFolder(mark)) return
  await deleteAppStorage(MARKED_KEY)
  throw new DemoBackupError(currentTexts().errorSaving)
}
