/*
 * Prepares a photo session in two steps around the start of its server. planSession checks the
 * request and draws the token; describeSession adds the port, known only afterwards. The ranking
 * of the addresses carries through to the URLs, so the primary one is the likeliest.
 */
import { bytesToHex } from '@noble/hashes/utils.js'
import { host as german } from '../../locales/de/host'
import type { CompanionOptions, CompanionSession } from './companion'
import { type LanCandidate, rankLanCandidates } from './lanCandidates'

export const COMPANION_SESSION_TTL_MS = 15 * 60 * 1000
export const COMPANION_MAX_PHOTO_BYTES = 25 * 1024 * 1024
export const COMPANION_PREFERRED_PORT = 47_843
const COMPANION_MAX_PHOTOS = 50

export type SessionPlan = {
  /** Whoever knows it can send photos. */
  token: string
  maxPhotos: number
  /** Where phones find this device, the likeliest first. */
  ips: string[]
}

export function planSession(
  { jobId, maxPhotos }: CompanionOptions,
  candidates: readonly LanCandidate[],
): SessionPlan {
  if (!jobId) throw new Error('jobId required')
  const ips = rankLanCandidates(candidates).map(({ ip }) => ip)
  if (ips.length === 0) {
    throw new Error(german.hostPhoneNoNetwork)
  }
  // The token is 32 hex digits, which need no escaping in a URL. The limit is rounded down and
  // kept within 1 to 50: 5.9 gives 5, 80 gives 50, and 0 or NaN gives 1.
  return {
    token: bytesToHex(crypto.getRandomValues(new Uint8Array(16))),
    maxPhotos: Math.min(COMPANION_MAX_PHOTOS, Math.max(1, Math.floor(maxPhotos) || 0)),
    ips,
  }
}

export const listPhoneUrls = (ips: readonly string[], port: number, token: string) =>
  ips.map((ip) => `https://${ip}:${port}/j/${token}`)

/** Once its server listens. */
export function describeSession(
  { token, maxPhotos, ips }: SessionPlan,
  port: number,
): CompanionSession {
  // The 15 minutes count from this call, not from the planning.
  const urls = listPhoneUrls(ips, port, token)
  return {
    token,
    port,
    urls,
    primaryUrl: urls[0] ?? '',
    expiresAt: Date.now() + COMPANION_SESSION_TTL_MS,
    maxPhotos,
    receivedCount: 0,
  }
}
