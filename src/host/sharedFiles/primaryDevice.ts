import { isRecord } from '../../engine/values'
import { getDeviceId } from '../../storage/deviceIdentity'
import { readIndexFile } from './readIndexFile'

/** The one device that publishes the settings of the business. */
export type PrimaryDeviceFile = {
  deviceId: string
  deviceName?: string
  claimedAt?: string
  schemaVersion?: number
}

const isClaim = (content: unknown): content is PrimaryDeviceFile =>
  isRecord(content) && typeof content.deviceId === 'string' && content.deviceId !== ''

/** Read anew each time: another device may have taken over. */
export async function readPrimaryDevice() {
  const content = await readIndexFile('primary-device')
  return isClaim(content) ? content : null
}

export const isPrimaryDevice = async () => (await readPrimaryDevice())?.deviceId === getDeviceId()
