import {
  type AndroidUpdates,
  checkFallbackFeed,
  type FeedReply,
  getAndroidUpdaterStatus,
  getInstalledAndroidVersion,
  setAndroidUpdaterStatus,
  setDownloadedApkPath,
  type UpdateCandidate,
  ZelvanoUpdater,
} from '../../host/android/androidUpdater'
import type { UpdaterStatus } from '../../host/updaterStatus'
import { errorText } from '../../utils/errorText'
import { compareVersions, fetchReleaseListCandidate } from './releaseList'

let pending: UpdateCandidate | undefined

function show(status: UpdaterStatus) {
  setAndroidUpdaterStatus(status)
  return status
}

/** One feed is enough, unless the list of releases failed and the other knows nothing. */
async function resolveNewestAndroidUpdate() {
  const [listed, fallback] = await Promise.allSettled([
    fetchReleaseListCandidate(),
    checkFallbackFeed(),
  ])
  if (fallback.status === 'rejected') {
    console.warn('[updater] fallback update feed unreachable:', fallback.reason)
  }
  const other = fallback.status === 'fulfilled' ? fallback.value : null
  if (listed.status === 'rejected') {
    if (other) return other
    throw listed.reason
  }
  const newest = listed.value
  return newest && !(other && compareVersions(other.version, newest.version) > 0) ? newest : other
}

/**
 * The app also looks by itself whenever it comes back to the front. What is offered then, or lies
 * there ready, stays until something newer is found.
 */
async function check() {
  const before = getAndroidUpdaterStatus()
  if (before.phase === 'downloading') return before
  const isKnown = before.phase === 'available' || before.phase === 'ready'
  if (!isKnown) show({ phase: 'checking' })
  try {
    const [installed, newest] = await Promise.all([
      getInstalledAndroidVersion(),
      resolveNewestAndroidUpdate(),
    ])
    // A download may have begun or ended meanwhile.
    const now = getAndroidUpdaterStatus()
    if (now.phase === 'downloading') return now
    const present = now.phase === 'ready' ? now.version : installed
    if (newest && compareVersions(newest.version, present) > 0) {
      pending = newest
      const { version, releaseNotes } = newest
      return show({ phase: 'available', version, releaseNotes })
    }
    if (now.phase === 'ready') return now
    pending = undefined
    return show({ phase: 'not-available', currentVersion: installed })
  } catch (failure) {
    return isKnown
      ? getAndroidUpdaterStatus()
      : show({ phase: 'error', message: errorText(failure) })
  }
}

const WITHOUT_CHECK = 'downloading without checksum verification'

/** Android itself refuses a package that somebody else has signed, so a missing checksum stops nothing. */
async function fetchReleaseChecksum({ metadataUrl, version }: UpdateCandidate) {
  if (!metadataUrl) {
    console.warn(`[updater] release has no latest-android.json asset — ${WITHOUT_CHECK}`)
    return undefined
  }
  try {
    const reply = await ZelvanoUpdater.checkForUpdate({ metadataUrl })
    if (reply.success !== true) throw new Error(reply.error || 'native metadata fetch failed')
    return acceptReleaseChecksum(reply, version)
  } catch (failure) {
    console.warn(`[updater] latest-android.json fetch failed — ${WITHOUT_CHECK}:`, failure)
    return undefined
  }
}

function acceptReleaseChecksum({ sha256, latestVersion }: FeedReply, version: string) {
  const digest = String(sha256 ?? '')
    .trim()
    .toLowerCase()
  if (!/^[0-9a-f]{64}$/.test(digest)) {
    console.warn(`[updater] latest-android.json sha256 missing/malformed — ${WITHOUT_CHECK}`)
    return undefined
  }
  if (latestVersion && latestVersion !== version) {
    console.warn(
      `[updater] latest-android.json is for ${latestVersion}, release is ${version} — ignoring its checksum`,
    )
    return undefined
  }
  return digest
}

let progress: Promise<unknown> | undefined

function followProgress() {
  progress ??= ZelvanoUpdater.onProgress(({ percent = 0, ...amounts }) => {
    // The last news may come after the end.
    if (getAndroidUpdaterStatus().phase !== 'downloading') return
    show({ phase: 'downloading', percent: Math.round(percent), ...amounts })
  })
  return progress
}

async function download() {
  if (getAndroidUpdaterStatus().phase === 'downloading') return getAndroidUpdaterStatus()
  if (!pending) await check()
  const candidate = pending
  if (!candidate) return getAndroidUpdaterStatus()
  show({ phase: 'downloading', percent: 0 })
  try {
    await followProgress()
    const expectedSha256 = await fetchReleaseChecksum(candidate)
    const { success, apkPath, error } = await ZelvanoUpdater.downloadUpdate({
      apkUrl: candidate.apkUrl,
      ...(expectedSha256 && { expectedSha256 }),
    })
    if (!success || !apkPath) throw new Error(error || 'Download fehlgeschlagen.')
    setDownloadedApkPath(apkPath)
    return show({ phase: 'ready', version: candidate.version })
  } catch (failure) {
    return show({ phase: 'error', message: errorText(failure) })
  }
}

export const androidUpdates: AndroidUpdates = { check, download }
