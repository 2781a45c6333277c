import { isRecord, trimmedText } from '../../engine/values'
import { getDeviceId, getDeviceName } from '../../storage/deviceIdentity'
import { readVaultJson } from '../workFolder/vaultFiles'
import { deviceFilePath } from '../workFolder/workFolderLayout'
import { readPrimaryDevice } from './primaryDevice'

/** Devices seldom change their name, and each look costs a request. */
const known = new Map<string, string>()

async function readName(id: string) {
  const beacon = await readVaultJson(deviceFilePath(id))
  const name = isRecord(beacon) ? trimmedText(beacon.deviceName) : ''
  if (name) return name
  const primary = await readPrimaryDevice()
  return primary?.deviceId === id ? trimmedText(primary.deviceName) : ''
}

/** As its people call it; nothing when the folder doesn't tell. */
export async function nameOfDevice(id: string | undefined) {
  if (!id) return undefined
  if (id === getDeviceId()) return getDeviceName()
  const name = known.get(id) ?? (await readName(id).catch(() => ''))
  if (name) known.set(id, name)
  return name || undefined
}
