import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { hasHostFileSystem, isAndroid } from '../../host/detect'
import {
  getStoredDirectoryPath,
  isFileSystemAccessSupported,
} from '../../host/workFolder/baseDirectory'
import {
  chooseBrowserFolder,
  listBrowserFolder,
  openBrowserFolder,
} from '../../host/workFolder/browserFolder'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { claimBrowserFolder, isBrowserFolderFree } from '../../vault/choosing/browserDemoFolder'
import { chooseEmptyFolder } from '../../vault/choosing/chooseEmptyFolder'
import { isFreeForDemo } from '../../vault/choosing/demoFolder'
import { holdsBusiness, isDemoFolder } from '../../vault/choosing/lookIntoFolder'

/** Says what is in the way of a demo where there is a folder already. */
function agreesToChoose(path: string | null) {
  const t = currentTexts()
  return showConfirm({
    title: t.demoNeedsFolderTitle,
    message: path ? fillPlaceholders(t.demoFolderHoldsBusiness, { path }) : t.demoNeedsFolderBody,
    variant: 'info',
    confirmLabel: t.pickFolderNow,
  })
}

async function ensureHostFolder() {
  const t = currentTexts()
  const path = await getStoredDirectoryPath()
  if (path || isAndroid()) {
    const isFree = await isFreeForDemo().catch(() => {
      throw new Error(t.peerPresenceUnreachable)
    })
    if (isFree) return true
  }
  if (isAndroid()) {
    showAlert(t.demoFolderOfPhone)
    return false
  }
  return (await agreesToChoose(path)) && chooseEmptyFolder()
}

async function ensureBrowserFolder() {
  if (!isFileSystemAccessSupported()) return true
  const before = await openBrowserFolder()
  const entries = before && (await listBrowserFolder(before))
  const isFree = entries && (isDemoFolder(entries) || !holdsBusiness(entries))
  if (!isFree && !(await agreesToChoose(before?.name ?? null))) return false
  const folder = isFree ? before : await chooseBrowserFolder(isBrowserFolderFree)
  if (folder) await claimBrowserFolder(folder)
  return Boolean(folder)
}

/**
 * Whether there is a folder for the files of a demo business. One in which a real business lives is
 * none: it stays as it is, and this device forgets it.
 */
export const ensureWorkFolderForDemo = () =>
  hasHostFileSystem() ? ensureHostFolder() : ensureBrowserFolder()
