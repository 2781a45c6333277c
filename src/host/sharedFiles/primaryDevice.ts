import { isRecord } from '../../engine/values'
import { getDeviceId } from '../../storage/deviceIdentity'
import { parseJsonOrNull } from '../../utils/json'
import { readVaultFileWithEtagResult } from '../workFolder/vaultFiles'
import { vaultIndexPath } from '../workFolder/workFolderLayout'

/** The one device that publishes the settings of the business. */
export type PrimaryDeviceFile = {
  deviceId: string
  deviceName?: string
  claimedAt?: string
  schemaVersion?: number
}

const isClaim = (content: unknown): content is PrimaryDeviceFile =>
  isRecord(content) && typeof content.deviceId === 'string' && content.deviceId !== ''

/** Read anew each time: another device may have taken over. Nothing while nobody can tell. */
export async function readPrimaryDevice(): Promise<PrimaryDeviceFile | null | undefined> {
  const file = await readVaultFileWithEtagResult(vaultIndexPath('primary-device'))
  if (file.kind === 'error') return undefined
  const content = file.kind === 'ok' && parseJsonOrNull(new TextDecoder().decode(file.bytes))
  return isClaim(content) ? content : null
}

/** Nothing while the folder is away: then nobody knows yet who is to publish what. */
export async function isPrimaryDevice() {
  const primary = await readPrimaryDevice()
  return primary === undefined ? undefined : primary?.deviceId === getDeviceId()
}
