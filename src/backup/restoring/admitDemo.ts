import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import {
  listBrowserFolder,
  openBrowserFolder,
  removeBrowserFiles,
  storedBrowserFolderName,
  writeBrowserFile,
} from '../../host/workFolder/browserFolder'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { DEMO_FILE } from '../../host/workFolder/workFolderLayout'
import { hasRecords } from '../../storage/countRecords'
import { type DemoMark, isDemo } from '../../storage/demoMark'
import { currentTexts } from '../../storage/stores/currentTexts'
import { hasOwnSettings } from '../../storage/stores/setHere'
import { readStoredSettings } from '../../storage/stores/settings'
import { isFreeForDemo, markDemoFolder } from '../../vault/choosing/demoFolder'
import { holdsBusiness } from '../../vault/choosing/lookIntoFolder'
import { hasCompanyData } from '../../vault/scan/scanSettings'

/** The file is fine: its message tells why it doesn't come in here. */
export class DemoBackupError extends Error {}

type Release = () => Promise<unknown>

const nothing: Release = async () => undefined

/** Gives how to take the mark back; null for a folder that is somebody's, or that can't be looked into. */
async function markHostFolder(mark: DemoMark): Promise<Release | null> {
  if (!(await getStoredDirectoryPath())) return nothing
  if (!(await isFreeForDemo()) || !(await markDemoFolder(mark))) return null
  return () => removeVaultPath(DEMO_FILE)
}

async function markBrowserFolder(): Promise<Release | null> {
  if (!(await storedBrowserFolderName())) return nothing
  const folder = await openBrowserFolder()
  if (!folder || holdsBusiness(await listBrowserFolder(folder))) return null
  await writeBrowserFile(folder, DEMO_FILE, '{}')
  return () => removeBrowserFiles(folder, [DEMO_FILE])
}

/** Throws what to tell the user. */
export async function refuseBesideOwn() {
  if (await isDemo()) return
  const hasBusiness = hasOwnSettings() || hasCompanyData(readStoredSettings())
  if (hasBusiness || (await hasRecords())) {
    throw new DemoBackupError(currentTexts().demoBackupNotJoined)
  }
}

/**
 * A demo business comes back as one, and never beside own records. Throws why it doesn't, and gives what
 * to do when the restore fails.
 */
export async function admitDemo(mark: DemoMark | undefined): Promise<Release> {
  if (!mark || (await isDemo())) return nothing
  await refuseBesideOwn()
  const marking = hasHostFileSystem() ? markHostFolder(mark) : markBrowserFolder()
  const release = await marking.catch(() => null)
  if (!release) throw new DemoBackupError(currentTexts().demoBackupNotJoined)
  return release
}
