import type { AppSettings } from '../../records/types/settings'
import { getDeviceId, getDeviceName } from '../../storage/deviceIdentity'
import { hasHostFileSystem, isAndroid } from '../detect'
import { getUseCloudSync } from '../workFolder/vaultAdapter'
import { writeVaultRelative } from '../workFolder/vaultFiles'
import { removeVaultPath } from '../workFolder/vaultMoving'
import { peerSettingsPath } from '../workFolder/workFolderLayout'
import { workFolderMirror } from '../workFolder/workFolderMirror'
import { isPrimaryDevice } from './primaryDevice'

/** The folder that a phone keeps for itself has no other readers. */
const hasPeers = () => hasHostFileSystem() && (!isAndroid() || getUseCloudSync())

/**
 * Publishes the lists of this device that the primary device takes over. The ledger holds when each
 * was last changed here, in milliseconds.
 */
export async function mirrorPeerSettings(
  settings: AppSettings | undefined,
  ledger: { [key: string]: number },
) {
  if (!hasPeers() || !settings) return false
  try {
    if ((await isPrimaryDevice()) !== false) return false
    const deviceId = getDeviceId()
    const { buildPeerSettingsFile } = await workFolderMirror()
    const file = buildPeerSettingsFile(settings, deviceId, getDeviceName(), ledger)
    if (!file) return false
    return await writeVaultRelative(peerSettingsPath(deviceId), JSON.stringify(file, null, 2))
  } catch (error) {
    console.warn('[vault:peerSettings] publish failed:', error)
    return false
  }
}

/** The primary device publishes everything itself. */
export async function removeOwnPeerSettingsFile() {
  if (hasHostFileSystem()) await removeVaultPath(peerSettingsPath(getDeviceId()))
}
