import { errorText } from '../../utils/errorText'
import { stringOrEmpty } from '../../utils/texts'
import { feedAddress } from '../../utils/updateFeed'
import { createLazyPort } from '../lazyPort'
import { UPDATER_IDLE_STATUS, type UpdaterStatus } from '../updaterStatus'
import { phoneEvent, phoneOperation, phoneQuery } from './phoneBridge'

type Outcome = { success?: boolean; error?: string }

/** The answer to a reading of a feed file. */
export type FeedReply = Outcome & {
  latestVersion?: string
  apkUrl?: string
  releaseNotes?: string
  sha256?: string
}

const operation = <Request extends object, Answer>(name: string) =>
  phoneOperation<Request, Answer>('ZelvanoUpdater', name)

export const ZelvanoUpdater = {
  getStatus: phoneQuery<{ versionName?: string }>('ZelvanoUpdater', 'getStatus'),
  checkForUpdate: operation<{ metadataUrl: string }, FeedReply>('checkForUpdate'),
  downloadUpdate: operation<
    { apkUrl: string; expectedSha256?: string },
    Outcome & { apkPath?: string }
  >('downloadUpdate'),
  installUpdate: operation<{ apkPath: string }, Outcome & { needsPermission?: boolean }>(
    'installUpdate',
  ),
  requestInstallPermission: phoneQuery<void>('ZelvanoUpdater', 'requestInstallPermission'),
  onProgress: phoneEvent<{ percent?: number; transferred?: number; total?: number }>(
    'ZelvanoUpdater',
    'progress',
  ),
}

type Listener = (status: UpdaterStatus) => void

let status = UPDATER_IDLE_STATUS
const listeners = new Set<Listener>()

export const getAndroidUpdaterStatus = () => status

export function setAndroidUpdaterStatus(next: UpdaterStatus) {
  status = next
  for (const listener of listeners) {
    try {
      listener(next)
    } catch (failure) {
      console.error('[updater] a listener failed', failure)
    }
  }
}

export function onAndroidUpdaterStatus(listener: Listener) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/** Looks for a new version and fetches it; both answer the status that they set last. */
export type AndroidUpdates = {
  check: () => Promise<UpdaterStatus>
  download: () => Promise<UpdaterStatus>
}

const unchanged = async () => status
const updates = createLazyPort<AndroidUpdates>({ check: unchanged, download: unchanged })

/** While nothing is set, the status stays as it is. */
export const setAndroidUpdates = updates.attach

export const checkAndroidUpdate = async () => (await updates.use()).check()
export const downloadAndroidUpdate = async () => (await updates.use()).download()

/** Any offered version is newer than an unknown one. */
export async function getInstalledAndroidVersion() {
  try {
    return (await ZelvanoUpdater.getStatus()).versionName || '0.0.0'
  } catch {
    return '0.0.0'
  }
}

/** A version that a feed offers. */
export type UpdateCandidate = {
  version: string
  apkUrl: string
  releaseNotes: string
  /** The file with the checksum of the package. */
  metadataUrl?: string
}

/** The maker's own update server; without one it is not asked. */
export const FALLBACK_FEED_URL = feedAddress('latest-android.json')

export function parseFallbackFeedReply(reply: FeedReply, metadataUrl: string) {
  const version = stringOrEmpty(reply.latestVersion).trim()
  const apkUrl = stringOrEmpty(reply.apkUrl).trim()
  if (reply.success !== true || !version || !apkUrl) return null
  return { version, apkUrl, releaseNotes: stringOrEmpty(reply.releaseNotes), metadataUrl }
}

export async function checkFallbackFeed(): Promise<UpdateCandidate | null> {
  if (!FALLBACK_FEED_URL) return null
  const reply = await ZelvanoUpdater.checkForUpdate({ metadataUrl: FALLBACK_FEED_URL })
  return parseFallbackFeedReply(reply, FALLBACK_FEED_URL)
}

let downloadedApkPath: string | undefined

/** Told by the download once the package is complete. */
export function setDownloadedApkPath(path: string) {
  downloadedApkPath = path
}

/** When the permission is missing the user gives it and starts the installation again. */
export async function installAndroidUpdate() {
  if (!downloadedApkPath) return
  try {
    const reply = await ZelvanoUpdater.installUpdate({ apkPath: downloadedApkPath })
    if (!reply.success && reply.needsPermission) await ZelvanoUpdater.requestInstallPermission()
  } catch (failure) {
    setAndroidUpdaterStatus({ phase: 'error', message: errorText(failure) })
  }
}
