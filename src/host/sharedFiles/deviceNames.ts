import { isRecord, trimmedText } from '../../engine/values'
import { getDeviceId, getDeviceName } from '../../storage/deviceIdentity'
import { readVaultJson } from '../workFolder/vaultFiles'
import { deviceFilePath } from '../workFolder/workFolderLayout'
import { readPrimaryDevice } from './primaryDevice'

/** Each look costs a request, and a list of changes asks for each of them. */
const HOLDS_MS = 30_000

const known = new Map<string, { name: string; until: number }>()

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
  const last = known.get(id)
  if (last && Date.now() < last.until) return last.name
  // Out of reach it is still called as before.
  const name = (await readName(id).catch(() => '')) || last?.name
  if (name) known.set(id, { name, until: Date.now() + HOLDS_MS })
  return name
}
