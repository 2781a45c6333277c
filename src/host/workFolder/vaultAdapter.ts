import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../../storage/safeLocalStorage'
import { getHostBridge, getHostPlatform } from '../detect'
import { withCheckedPaths } from './checkedVaultFs'
import { createLazyVaultFs } from './lazyVaultFs'
import { restWhileUnsettled } from './unsettledFolder'
import type { VaultFs } from './vaultFs'
import { workFolderMirror } from './workFolderMirror'

/** On a phone the work folder is either its own or the share of the workshop. */
export const KEY_USE_CLOUD_SYNC = 'xqb_pdr_use_cloud_sync'

export const getUseCloudSync = () => readLocalStorage(KEY_USE_CLOUD_SYNC) === 'true'

/** What is known of the files of one folder is wrong for another. */
export async function notifyVaultRootChanged() {
  try {
    const mirror = await workFolderMirror()
    mirror.clearContentHashCache()
  } catch {
    // The next check of the mirror finds out by itself.
  }
}

/** Takes effect at the next operation. */
export function setUseCloudSync(isOn: boolean) {
  if (isOn) setLocalStorageSafe(KEY_USE_CLOUD_SYNC, 'true')
  else removeFromLocalStorage(KEY_USE_CLOUD_SYNC)
  void notifyVaultRootChanged()
}

export type VaultAdapterLabel = 'desktop' | 'android-webdav' | 'android-local' | 'none'

export function getActiveAdapterLabel(): VaultAdapterLabel {
  const platform = getHostPlatform()
  if (platform === 'browser') return 'none'
  if (platform === 'desktop') return platform
  return getUseCloudSync() ? 'android-webdav' : 'android-local'
}

const phoneFolder = createLazyVaultFs(async () =>
  (await import('./androidVault/androidVaultFs')).buildAndroidLocalVaultAdapter(),
)
const sharedFolder = createLazyVaultFs(async () =>
  (await import('./webDav/webDavVaultFs')).buildWebDavVaultAdapter(),
)

function getDesktopFsBridge() {
  const fs = getHostBridge()?.fs
  return fs ? withCheckedPaths(fs) : null
}

/**
 * The folder that the user has chosen, also while nobody may use it yet. Only for looking into it
 * before he is asked what is to happen with it.
 */
export function getChosenFolder(): VaultFs | null {
  const adapters = {
    desktop: getDesktopFsBridge,
    'android-webdav': () => sharedFolder,
    'android-local': () => phoneFolder,
    none: () => null,
  }
  return adapters[getActiveAdapterLabel()]()
}

/** The work folder of this host, chosen anew at every call; nothing in a plain browser. */
export function getVaultAdapter(): VaultFs | null {
  const folder = getChosenFolder()
  return folder && restWhileUnsettled(folder)
}
