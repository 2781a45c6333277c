import { showAlert } from '../../dialogs/notice'
import { hasHostFileSystem } from '../../host/detect'
import {
  type AcceptsFolder,
  type BrowserFolder,
  listBrowserFolder,
  openBrowserFolder,
  removeBrowserFiles,
  writeBrowserFile,
} from '../../host/workFolder/browserFolder'
import { DEMO_FILE, isOfApplication } from '../../host/workFolder/workFolderLayout'
import { hasRecords } from '../../storage/countRecords'
import { db } from '../../storage/database'
import { isDemo } from '../../storage/demoMark'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { holdsBusiness, isDemoFolder } from './lookIntoFolder'

/** A plain browser keeps only papers in its folder. Those of a demo never lie among real ones. */

export const isBrowserFolderFree: AcceptsFolder = async (folder) => {
  const entries = await listBrowserFolder(folder)
  if (isDemoFolder(entries) || !holdsBusiness(entries)) return true
  const text = currentTexts().demoFolderHoldsBusiness
  showAlert(fillPlaceholders(text, { path: folder.name }))
  return false
}

export async function eraseBrowserFolder(folder: FileSystemDirectoryHandle) {
  const names = (await listBrowserFolder(folder)).map(({ relativePath }) => relativePath)
  for (const name of names.filter(isOfApplication))
    await folder.removeEntry(name, { recursive: true })
  return true
}

const isOfDemo = async (folder: FileSystemDirectoryHandle) =>
  isDemoFolder(await listBrowserFolder(folder))

/** Nothing where a host keeps the files, or a real business has its papers. */
export async function findDemoPapers() {
  const folder = hasHostFileSystem() ? null : await openBrowserFolder()
  return folder && (await isOfDemo(folder)) ? folder : undefined
}

const CHOSEN_KEY = 'demoFolder'

/** Throws away what a demo before has left there. The folder before stays in use until the demo is loaded. */
export async function claimBrowserFolder(folder: BrowserFolder) {
  if (await isOfDemo(folder)) await eraseBrowserFolder(folder)
  await writeBrowserFile(folder, DEMO_FILE, '{}')
  await db.appStorage.put({ key: CHOSEN_KEY, value: folder })
}

export const readClaimedFolder = async () =>
  (await db.appStorage.get(CHOSEN_KEY))?.value as BrowserFolder | undefined

/** The demo did not come, so nobody is to take for one what the user keeps there. */
export async function releaseBrowserFolder() {
  const folder = await readClaimedFolder()
  if (!folder || (await isDemo())) return
  await db.appStorage.delete(CHOSEN_KEY)
  await removeBrowserFiles(folder, [DEMO_FILE])
}

/** For whoever chooses a folder by himself. */
export const fitsStoredBusiness: AcceptsFolder = async (folder) => {
  if (await isDemo()) {
    if (!(await isBrowserFolderFree(folder))) return false
    await writeBrowserFile(folder, DEMO_FILE, '{}')
    return true
  }
  const isRefused = (await isOfDemo(folder)) && (await hasRecords())
  if (isRefused) showAlert(currentTexts().demoFolderNotJoined)
  return !isRefused
}
