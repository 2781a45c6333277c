import { isRecord } from '../../engine/values'
import { isAndroid } from '../../host/detect'
import { getDeviceId, getDeviceName } from '../../storage/deviceIdentity'
import { APP_BUILD_VERSION } from '../../utils/version'

/** Each device on a work folder tells the others in a small file that it is there. */

export const PRESENCE_SCHEMA_VERSION = 1
export const PRESENCE_ACTIVE_WITHIN_MS = 30 * 60_000
export const PRESENCE_RECENT_WINDOW_MS = 12 * 3_600_000
export const PRESENCE_MAX_AGE_MS = 30 * 86_400_000
export const PRESENCE_CLOCK_SKEW_MS = 10 * 60_000

export type PresenceReason = 'launch' | 'scan' | 'tick' | 'visible' | 'renamed'

export type PresenceBeacon = {
  schemaVersion: typeof PRESENCE_SCHEMA_VERSION
  deviceId: string
  deviceName: string
  platform: string
  /** How it reaches the folder. */
  transport: string
  appVersion: string
  lastSeenAt: string
  reason: string
  lastVaultScanAt: string | null
}

/** Its clock is wrong, or how long nobody has heard of it. */
export type PeerState = 'skew' | 'active' | 'silent' | 'old'

export type PeerPresence = Pick<
  PresenceBeacon,
  'deviceId' | 'deviceName' | 'platform' | 'transport' | 'appVersion' | 'lastSeenAt'
> & { ageMs: number; state: PeerState }

export function buildPresenceBeacon(
  reason: PresenceReason,
  lastVaultScanAt?: string | null,
  nowMs = Date.now(),
): PresenceBeacon {
  return {
    schemaVersion: PRESENCE_SCHEMA_VERSION,
    deviceId: getDeviceId(),
    deviceName: getDeviceName(),
    // Earlier releases know the desktop host by this name.
    platform: isAndroid() ? 'android' : 'electron',
    transport: isAndroid() ? 'webdav' : 'electron',
    appVersion: APP_BUILD_VERSION,
    lastSeenAt: new Date(nowMs).toISOString(),
    reason,
    lastVaultScanAt: lastVaultScanAt || null,
  }
}

const textOr = (value: unknown, other: string) => (typeof value === 'string' ? value : other)

const isTime = (value: unknown): value is string =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value))

/** Null for what names no device, or not when it was seen. */
export function parsePresenceBeacon(value: unknown): PresenceBeacon | null {
  if (!isRecord(value) || !isTime(value.lastSeenAt)) return null
  const deviceId = textOr(value.deviceId, '').trim()
  if (!deviceId) return null
  return {
    schemaVersion: PRESENCE_SCHEMA_VERSION,
    deviceId,
    deviceName: textOr(value.deviceName, ''),
    platform: textOr(value.platform, 'unknown'),
    transport: textOr(value.transport, 'unknown'),
    appVersion: textOr(value.appVersion, ''),
    lastSeenAt: value.lastSeenAt,
    reason: textOr(value.reason, 'unknown'),
    lastVaultScanAt: isTime(value.lastVaultScanAt) ? value.lastVaultScanAt : null,
  }
}

function stateAtAge(ageMs: number): PeerState | null {
  if (ageMs < -PRESENCE_CLOCK_SKEW_MS) return 'skew'
  if (ageMs <= PRESENCE_ACTIVE_WITHIN_MS) return 'active'
  if (ageMs <= PRESENCE_RECENT_WINDOW_MS) return 'silent'
  return ageMs <= PRESENCE_MAX_AGE_MS ? 'old' : null
}

/** Null for a device that was given up long ago. */
export function classifyPeer(beacon: PresenceBeacon, nowMs = Date.now()): PeerPresence | null {
  const ageMs = nowMs - Date.parse(beacon.lastSeenAt)
  const state = stateAtAge(ageMs)
  if (!state) return null
  const { deviceId, deviceName, platform, transport, appVersion, lastSeenAt } = beacon
  const peer = { deviceId, deviceName, platform, transport, appVersion, lastSeenAt }
  return { ...peer, ageMs: Math.max(0, ageMs), state }
}
