import { hasHostFileSystem, isAndroid } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { isVaultUnconfiguredLatched } from '../../host/workFolder/unconfiguredLatch'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { deviceFilePath } from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { withinTime } from '../../utils/withinTime'
import { buildPresenceBeacon, type PresenceReason } from './presenceBeacon'
import { probeVaultRoot } from './probeVaultRoot'

export const PRESENCE_MIN_INTERVAL_MS = 5 * 60_000

/** A network drive that was switched off may never answer. */
const LONGEST_PUBLISH_MS = 60_000
const LONGEST_REMOVAL_MS = 5000

let publishing: Promise<boolean> | undefined

/** What this run of the application has told last. */
let last: { atMs: number; folder: string; wasLaunchTold: boolean } | undefined

/** A phone with a folder of its own has no peers. */
export const canHavePeers = () => hasHostFileSystem() && (!isAndroid() || getUseCloudSync())

/** A clock that was put back is no reason to be silent until it has caught up. */
const isTooSoon = (atMs: number) => Math.abs(Date.now() - atMs) < PRESENCE_MIN_INTERVAL_MS

async function publish(reason: PresenceReason, lastVaultScanAt?: string | null) {
  const folder = await getStoredDirectoryPath()
  if (!folder) return false
  if (last?.folder !== folder) last = undefined
  const isFirstLaunch = reason === 'launch' && !last?.wasLaunchTold
  const isUrgent = isFirstLaunch || reason === 'renamed'
  if (last && isTooSoon(last.atMs) && !isUrgent) return false
  if (!(await probeVaultRoot()).reachable) return false
  const beacon = buildPresenceBeacon(reason, lastVaultScanAt)
  const text = JSON.stringify(beacon, null, 2)
  if (!(await writeVaultRelative(deviceFilePath(beacon.deviceId), text))) return false
  const wasLaunchTold = reason === 'launch' || last?.wasLaunchTold === true
  last = { atMs: Date.now(), folder, wasLaunchTold }
  return true
}

async function publishSafely(...news: Parameters<typeof publish>) {
  try {
    return await withinTime(publish(...news), LONGEST_PUBLISH_MS, false)
  } catch (failure) {
    console.warn('[vault:presence] publish failed:', failure)
    return false
  }
}

/** True when the others can read it. Triggers that come together lead to one write. */
export async function publishPresenceBeacon(
  reason: PresenceReason,
  lastVaultScanAt?: string | null,
) {
  if (!canHavePeers() || isVaultUnconfiguredLatched()) return false
  publishing ??= publishSafely(reason, lastVaultScanAt).finally(() => {
    publishing = undefined
  })
  return publishing
}

async function removeBeacon() {
  await publishing
  last = undefined
  await removeVaultPath(deviceFilePath(getDeviceId()))
}

/** For a device that leaves the folder, whether it is within reach or not. */
export async function removeOwnPresenceBeacon() {
  if (hasHostFileSystem()) await withinTime(removeBeacon(), LONGEST_REMOVAL_MS, undefined)
}
