import { isDesktopHost } from '../detect'
import {
  type AcceptsFolder,
  type BrowserFolder,
  browserFolderPermission,
  forgetBrowserFolder,
  hasDirectoryPicker,
  openBrowserFolder,
  pickBrowserFolder,
  storedBrowserFolderName,
} from './browserFolder'
import { clearVaultUnconfiguredLatch } from './unconfiguredLatch'
import { getVaultAdapter, notifyVaultRootChanged } from './vaultAdapter'
import { isDone } from './vaultFiles'

/** Which folder is the work folder, and whether it can be used. */

export const isFileSystemAccessSupported = () => isDesktopHost() || hasDirectoryPicker()

type PickedFolder = {
  success: boolean
  path: string
  /** Why the host refused it, to be told as it stands. */
  error?: string
}

/**
 * The choice holds from now on. Not successful when the user gave up. Hosts take any folder; whoever uses
 * one looks into it himself.
 */
export async function pickBaseDirectory(accepts?: AcceptsFolder): Promise<PickedFolder> {
  const vault = getVaultAdapter()
  if (!vault) {
    const path = await pickBrowserFolder(accepts)
    if (path) void notifyVaultRootChanged()
    return { success: path !== '', path }
  }
  const { body } = await vault.pickDirectory()
  void notifyVaultRootChanged()
  return { success: false, path: '', ...body }
}

/** A folder that the host holds cannot be walked through its handle. */
export type HostFolder = { name: string; isHostFolder: true }

export async function getBaseDirectoryHandle(): Promise<HostFolder | BrowserFolder | null> {
  const vault = getVaultAdapter()
  if (!vault) return openBrowserFolder().catch(() => null)
  const { state, path } = (await vault.queryState()).body
  return state === 'granted' && path ? { name: path, isHostFolder: true } : null
}

/** "denied" when the folder is known but out of reach. */
export async function queryFsPermissionState() {
  const vault = getVaultAdapter()
  if (vault) return (await vault.queryState()).body.state ?? 'none'
  return browserFolderPermission().catch(() => 'none' as const)
}

export async function reclaimFsPermission() {
  try {
    if (getVaultAdapter()) return (await queryFsPermissionState()) === 'granted'
    return (await openBrowserFolder()) !== null
  } catch {
    return false
  }
}

export async function getStoredDirectoryPath() {
  const vault = getVaultAdapter()
  return vault ? ((await vault.getStoredPath()).body.path ?? null) : storedBrowserFolderName()
}

export async function setStoredDirectoryPath(path: string) {
  const vault = getVaultAdapter()
  try {
    if (!vault || !isDone(await vault.setStoredPath({ path }))) return false
    clearVaultUnconfiguredLatch()
    void notifyVaultRootChanged()
    return true
  } catch {
    return false
  }
}

/** The files stay where they are. */
export async function clearBaseDirectory() {
  void notifyVaultRootChanged()
  const vault = getVaultAdapter()
  await (vault ? vault.clearStoredPath() : forgetBrowserFolder())
}
