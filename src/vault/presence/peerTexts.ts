/*
 * Turns what is known of a peer into short texts from the given language table, and tells whether
 * its release is behind another. The functions work from their arguments alone; the chip for a
 * state takes its wording of the age from formatAgo.
 */
import type { TextTable } from '../../locales/types'
import type { Tone } from '../../ui/Badge'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { PeerPresence } from './presenceBeacon'

const MINUTE_MS = 60_000
const HOUR_MS = 60 * MINUTE_MS
const DAY_MS = 24 * HOUR_MS

export function formatAgo(ageMs: number, t: TextTable) {
  const age = Number.isFinite(ageMs) ? ageMs : 0
  if (age < MINUTE_MS) return t.agoJustNow
  if (age < HOUR_MS) return fillPlaceholders(t.agoMinutes, { n: Math.floor(age / MINUTE_MS) })
  // Parts of a unit are dropped: 90 minutes give 1 hour.
  if (age < DAY_MS) return fillPlaceholders(t.agoHours, { n: Math.floor(age / HOUR_MS) })
  const days = Math.floor(age / DAY_MS)
  return days === 1 ? t.agoDay : fillPlaceholders(t.agoDays, { n: days })
}

export function peerStateChip(
  { state, ageMs }: Pick<PeerPresence, 'state' | 'ageMs'>,
  t: TextTable,
): { tone: Tone; label: string } {
  const ago = formatAgo(ageMs, t)
  if (state === 'active') return { tone: 'green', label: `${t.peerPresenceActive} · ${ago}` }
  // classifyPeer sets such an age to 0, which would read as just now, so the label leaves it out.
  if (state === 'skew') return { tone: 'slate', label: t.peerPresenceClockSkew }
  const isSilent = state === 'silent'
  const label = isSilent ? t.peerPresenceQuiet : t.peerPresenceLastSeen
  return { tone: isSilent ? 'amber' : 'slate', label: fillPlaceholders(label, { ago }) }
}

export const devicePlaceholderName = (deviceId: string, t: TextTable) =>
  fillPlaceholders(t.deviceNamePlaceholder, { tail: deviceId.slice(-4) })

export function platformLabel(platform: string, t: TextTable) {
  if (platform === 'electron') return t.peerPresencePlatformDesktop
  // A name not known here, such as the parser's «unknown», is shown as it came.
  return platform === 'android' ? t.peerPresencePlatformAndroid : platform
}

/** Such a release replaces whole records, also what this device has changed in them. */
export function isOlderVersion(version: string, than: string) {
  // Anything but digits and dots counts as not older, so 4.26.9-beta gives false.
  const isNumbered = /^\d+(\.\d+)*$/.test(version)
  // Numeric collation compares 9 with 63 as numbers and puts 4.26.9 first.
  return isNumbered && version.localeCompare(than, 'en', { numeric: true }) < 0
}
