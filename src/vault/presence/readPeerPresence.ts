/*
 * Lists the other devices from the beacon files in the devices folder. The way leads from a probe
 * of the root over the listing to the newest files, which are parsed, rid of the own device and of
 * those given up, and sorted by age. A failure on this way becomes the status «unreachable», so
 * that an empty list with «ok» can be told from a folder that did not answer.
 */
import { hasHostFileSystem } from '../../host/detect'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { deviceFilePath, VAULT_DEVICES_DIR } from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { ascending } from '../../utils/ascending'
import { parseJsonOrNull } from '../../utils/json'
import { noteForeignBeaconSeen } from './foreignDevices'
import { classifyPeer, type PeerPresence, parsePresenceBeacon } from './presenceBeacon'
import { probeVaultRoot } from './probeVaultRoot'

export const PRESENCE_READ_MAX = 20

export type PeerPresenceReading = {
  status: 'ok' | 'unreachable'
  /** Nothing lies there yet, unless its drive is missing. */
  isEmpty?: boolean
  /** The one that was seen last comes first. */
  peers: PeerPresence[]
  /** Files that name no device. */
  unreadable: number
}

const nobody = (status: PeerPresenceReading['status']): PeerPresenceReading => ({
  status,
  peers: [],
  unreadable: 0,
})

/** Old installations never leave the folder, and must not hide who is active. */
const newest = (files: readonly VaultDirEntry[]) =>
  [...files].sort((a, b) => b.mtimeMs - a.mtimeMs).slice(0, PRESENCE_READ_MAX)

async function readBeacon({ relativePath }: VaultDirEntry) {
  const bytes = await readVaultFile(relativePath)
  return bytes && parsePresenceBeacon(parseJsonOrNull(new TextDecoder().decode(bytes)))
}

async function read(ownDeviceId: string, nowMs: number): Promise<PeerPresenceReading> {
  const { reachable, isEmpty, hasDevicesDir } = await probeVaultRoot()
  if (!reachable) return { ...nobody('unreachable'), isEmpty }
  // No device has left a beacon yet, which is no failure.
  if (!hasDevicesDir) return nobody('ok')
  const { entries, failed } = await listVaultDirectoryDelta(VAULT_DEVICES_DIR)
  if (failed) return nobody('unreachable')
  const isOfPeer = ({ isFile, relativePath }: VaultDirEntry) =>
    isFile && relativePath.endsWith('.json') && relativePath !== deviceFilePath(ownDeviceId)
  // The limit counts files, not peers: if 3 of 20 are unreadable, at most 17 peers remain. A
  // single read that throws fails the whole reading.
  const beacons = await Promise.all(newest(entries.filter(isOfPeer)).map(readBeacon))
  const peers = beacons
    .filter((beacon) => beacon !== null)
    .filter(({ deviceId }) => deviceId !== ownDeviceId)
    .map((beacon) => classifyPeer(beacon, nowMs))
    .filter((peer) => peer !== null)
    .sort((a, b) => ascending(a.ageMs, b.ageMs))
  // Not awaited, so that the list need not wait for the storage; a failed write is swallowed over
  // there. A peer that is old or has a wrong clock is evidence too.
  if (peers[0]) void noteForeignBeaconSeen(peers[0])
  // Counted before the own device and those given up are filtered out, so neither adds to it.
  return { status: 'ok', peers, unreadable: beacons.filter((beacon) => beacon === null).length }
}

/** The other devices on the work folder. Never throws. */
export async function readPeerPresence(
  ownDeviceId = getDeviceId(),
  nowMs = Date.now(),
): Promise<PeerPresenceReading> {
  if (!hasHostFileSystem()) return nobody('ok')
  try {
    return await read(ownDeviceId, nowMs)
  } catch (failure) {
    console.warn('[vault:presence] read failed:', failure)
    return nobody('unreachable')
  }
}
