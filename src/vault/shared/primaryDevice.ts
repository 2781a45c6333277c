import type { PrimaryDeviceFile } from '../../host/sharedFiles/primaryDevice'
import { getDeviceId, getDeviceName } from '../../storage/deviceIdentity'
import { changeSharedFile } from './changeSharedFile'
import { mirrorSettings } from './sharedSettings'

/** Whatever lies there is a claim, also half a one. */
const CLAIM = {
  name: 'primary-device',
  operation: 'writePrimaryDevice',
  accept: (content: unknown) => ({ content }),
}

/** True only when this call has written the claim. */
export async function writePrimaryDevice(
  deviceId: string,
  deviceName: string,
  { onlyIfAbsent = false } = {},
) {
  if (!deviceId) return false
  const claim: PrimaryDeviceFile = {
    deviceId,
    deviceName: deviceName.trim() || 'Zelvano Gerät',
    claimedAt: new Date().toISOString(),
    schemaVersion: 1,
  }
  const outcome = await changeSharedFile(CLAIM, (stored) => (stored && onlyIfAbsent ? null : claim))
  return outcome === 'written'
}

/**
 * From now on the settings of this device are those of the business. False when not all of it has
 * reached the folder: then it has to be offered again.
 */
export const takeOverPrimaryRole = async (options?: { onlyIfAbsent?: boolean }) =>
  (await writePrimaryDevice(getDeviceId(), getDeviceName(), options)) &&
  (await mirrorSettings({ force: true }))
