/*
 * Works out which settings of the business this device takes over from the work folder.
 * scanSettings first reads who the primary device is. The primary device itself gathers forgotten
 * settings and what its peers have changed, while another device passes the shared settings
 * through adoptVaultSettings. The answer is a part of the scan result, and a file that can't be
 * read is thrown for the caller to handle.
 */
import { removeOwnPeerSettingsFile } from '../../host/sharedFiles/peerSettings'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import type { AppSettings } from '../../records/types/settings'
import { getDeviceId } from '../../storage/deviceIdentity'
import { readPeerSettingsFiles, selectPeerSettingsToAdopt } from '../shared/peerSettings'
import { readForgottenSettings, readVaultSettings } from '../shared/sharedSettings'
import type { VaultScanRequest, VaultScanResult } from './scanResult'

type Adoption = {
  vaultSettings: Partial<AppSettings> | null
  localSettingsUpdatedAt: number | undefined
  lastImportedPrimaryDeviceId: string | undefined
  primaryDeviceId: string
}

/** Those of the primary device, unless this one has them; null then. */
export function adoptVaultSettings({
  vaultSettings,
  localSettingsUpdatedAt,
  lastImportedPrimaryDeviceId,
  primaryDeviceId,
}: Adoption) {
  if (!vaultSettings) return null
  const { settingsUpdatedAt = 0, ...nextSettings } = vaultSettings
  // Before the first import the last id is undefined, which differs from any id, so that case
  // counts as a new device too.
  const isNewDevice = primaryDeviceId !== lastImportedPrimaryDeviceId
  // Without a local time this stays false. Equal times are no news: 5 in the folder beats 4 here,
  // but not 5.
  const isNewer = localSettingsUpdatedAt !== undefined && settingsUpdatedAt > localSettingsUpdatedAt
  return isNewDevice || isNewer ? { nextSettings, nextSettingsTimestamp: settingsUpdatedAt } : null
}

/** A business that nobody has entered yet has nothing to share. */
export const hasCompanyData = ({ firstName, company, iban, qrIban, logo }: AppSettings) =>
  [firstName, company, iban, qrIban].some((text) => text?.trim()) || (logo?.length ?? 0) > 100

type Request = Pick<VaultScanRequest, 'currentUserSettings' | 'peerSettingsLedger'>

async function readPeerAdoptions({ currentUserSettings, peerSettingsLedger }: Request) {
  await removeOwnPeerSettingsFile()
  const peerFiles = await readPeerSettingsFiles()
  return selectPeerSettingsToAdopt({
    peerFiles,
    myDeviceId: getDeviceId(),
    currentSettings: currentUserSettings,
    ledger: peerSettingsLedger,
  })
}

/** Which device sets the settings of the business, and what this one is to take over of them. */
export async function scanSettings(
  request: Request,
  isPublished: boolean,
): Promise<Partial<VaultScanResult>> {
  const settings = request.currentUserSettings
  const primaryDevice = await readPrimaryDevice()
  // Undefined is a failed read and has to throw, so that the caller keeps the file as news. Null
  // goes on to the next line and takes nothing over.
  if (primaryDevice === undefined) throw new Error('not readable')
  if (!primaryDevice) return {}
  if (primaryDevice.deviceId === getDeviceId()) {
    const forgotten = isPublished ? await readForgottenSettings(settings) : null
    const { settingsUpdatedAt: nextSettingsTimestamp = 0, ...nextSettings } = forgotten ?? {}
    return {
      primaryDevice,
      peerSettingsAdoptions: await readPeerAdoptions(request),
      ...(forgotten && { nextSettings, nextSettingsTimestamp }),
    }
  }
  const vaultSettings = isPublished ? await readVaultSettings() : null
  // The file was listed, so null means a failed read here. Where it was not listed, null passes
  // through adoptVaultSettings and the primary device is still reported.
  if (isPublished && !vaultSettings) throw new Error('not readable')
  const adopted = adoptVaultSettings({
    vaultSettings,
    localSettingsUpdatedAt: settings.settingsUpdatedAt,
    lastImportedPrimaryDeviceId: settings.lastImportedPrimaryDeviceId,
    primaryDeviceId: primaryDevice.deviceId,
  })
  return { primaryDevice, ...adopted }
}
