import { hasHostFileSystem } from '../../host/detect'
import { readPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import { heartbeatPath } from '../../host/workFolder/workFolderLayout'
import type { MultiDeviceWarning } from '../../host/workFolder/workFolderMirror'
import { getDeviceId } from '../../storage/deviceIdentity'
import { withinTime } from '../../utils/withinTime'
import { readVaultCounters } from '../shared/counters'
import { detectForeignDeviceEvidence } from './foreignDevices'
import type { PeerPresence } from './presenceBeacon'
import { type PeerPresenceReading, readPeerPresence } from './readPeerPresence'

const VAULT_STALE_WARN_MS = 30 * 60_000

/** An invoice waits for it: no answer counts as a folder out of reach. */
const LONGEST_READ_MS = 3000

/** Null for what is no time. */
function ageOf(time: string | undefined) {
  const ageMs = Date.now() - Date.parse(time ?? '')
  return Number.isNaN(ageMs) ? null : Math.max(0, ageMs)
}

/** How long the folder has seen no write of any device. */
async function readHeartbeatAgeMs() {
  const bytes = await readVaultFile(heartbeatPath)
  return bytes && ageOf(new TextDecoder().decode(bytes).trim().replace(/^"|"$/g, ''))
}

/** The device that was heard of last, but not lately: its synchronisation may hang. */
export const pickSilentPeer = (peers: readonly PeerPresence[]) =>
  peers
    .filter(({ state }) => state === 'silent')
    .reduce<PeerPresence | null>(
      (first, peer) => (first && first.ageMs <= peer.ageMs ? first : peer),
      null,
    )

type Warning = MultiDeviceWarning & {
  peers: PeerPresence[]
  silentPeer: PeerPresence | null
  peerListing: PeerPresenceReading['status'] | 'skipped'
}

const NO_WARNING: Warning = {
  shouldWarn: false,
  multiDevice: false,
  heartbeatAgeMs: null,
  countersAgeMs: null,
  peers: [],
  silentPeer: null,
  peerListing: 'skipped',
}

const orNull = <Value>(reading: Promise<Value>) =>
  withinTime<Value | null>(reading, LONGEST_READ_MS, null).catch(() => null)

async function check(): Promise<Warning> {
  const deviceId = getDeviceId()
  const [heartbeatAgeMs, counters, primary, presence] = await Promise.all([
    orNull(readHeartbeatAgeMs()),
    orNull(readVaultCounters()),
    orNull(readPrimaryDevice()),
    orNull(readPeerPresence(deviceId)),
  ])
  const peers = presence?.peers ?? []
  const countersAgeMs = ageOf(counters?.updatedAt)
  const multiDevice = Boolean(
    (primary && primary.deviceId !== deviceId) ||
      peers.length > 0 ||
      ((await orNull(detectForeignDeviceEvidence(deviceId))) ?? false),
  )
  const lastSignMs = Math.min(heartbeatAgeMs ?? Infinity, countersAgeMs ?? Infinity)
  return {
    shouldWarn: multiDevice && lastSignMs > VAULT_STALE_WARN_MS,
    multiDevice,
    heartbeatAgeMs,
    countersAgeMs,
    peers,
    silentPeer: pickSilentPeer(peers),
    peerListing: presence?.status ?? 'skipped',
  }
}

/** Whether a number might be given out twice, because the devices don't hear of each other. */
export async function checkMultiDeviceWarning(): Promise<Warning> {
  if (!hasHostFileSystem()) return NO_WARNING
  return check().catch(() => NO_WARNING)
}
