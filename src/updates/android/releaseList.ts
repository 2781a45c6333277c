import { isRecord } from '../../engine/values'
import type { UpdateCandidate } from '../../host/android/androidUpdater'
import { stringOrEmpty } from '../../utils/texts'
import { RELEASE_REPOSITORY } from '../../utils/updateFeed'
import { compareVersionParts, parseVersionParts } from '../../utils/versions'

const PAGE_LENGTH = 100
const RELEASE_LIST_URL = `https://api.github.com/repos/${RELEASE_REPOSITORY}/releases?per_page=${PAGE_LENGTH}`
const RELEASE_TAG_PREFIX = 'android-v'
const APK_ASSET_PREFIX = 'zelvano-android-'
const CHECKSUM_ASSET_NAME = 'latest-android.json'

/** Above 0 where the first is newer. */
export const compareVersions = (a: string, b: string) =>
  compareVersionParts(parseVersionParts(a), parseVersionParts(b))

function toCandidate(release: unknown): UpdateCandidate | null {
  if (!isRecord(release) || release.draft || release.prerelease) return null
  const tag = stringOrEmpty(release.tag_name)
  const assets = Array.isArray(release.assets) ? release.assets.filter(isRecord) : []
  const addressOf = (isMeant: (name: string) => boolean) =>
    assets
      .filter(({ name }) => isMeant(stringOrEmpty(name)))
      .map((asset) => stringOrEmpty(asset.browser_download_url))
      .find(Boolean)
  const apkUrl = addressOf((name) => name.startsWith(APK_ASSET_PREFIX) && name.endsWith('.apk'))
  if (!tag.startsWith(RELEASE_TAG_PREFIX) || !apkUrl) return null
  const metadataUrl = addressOf((name) => name === CHECKSUM_ASSET_NAME)
  return {
    version: tag.slice(RELEASE_TAG_PREFIX.length),
    apkUrl,
    releaseNotes: stringOrEmpty(release.body),
    ...(metadataUrl && { metadataUrl }),
  }
}

/** Of two with the same version the one that is listed first. */
export function pickNewestAndroidRelease(releases: unknown) {
  if (!Array.isArray(releases)) return null
  const candidates = releases.map(toCandidate).filter((candidate) => candidate !== null)
  return candidates.sort((a, b) => compareVersions(b.version, a.version))[0] ?? null
}

async function readPage(address: string): Promise<unknown[]> {
  const response = await fetch(address, { headers: { Accept: 'application/vnd.github+json' } })
  if (!response.ok) throw new Error(`GitHub API returned HTTP ${response.status}`)
  const releases: unknown = await response.json()
  if (!Array.isArray(releases)) throw new Error('GitHub API returned unexpected shape')
  return releases
}

/** Releases for the desktop may fill the first page. */
export async function fetchReleaseListCandidate() {
  if (!RELEASE_REPOSITORY) return null
  const releases = await readPage(RELEASE_LIST_URL)
  const newest = pickNewestAndroidRelease(releases)
  if (newest || releases.length < PAGE_LENGTH) return newest
  return readPage(`${RELEASE_LIST_URL}&page=2`).then(pickNewestAndroidRelease, () => null)
}
