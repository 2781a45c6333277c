import { errorText } from '../utils/errorText'
import { RELEASE_REPOSITORY } from '../utils/updateFeed'
import {
  checkAndroidUpdate,
  downloadAndroidUpdate,
  FALLBACK_FEED_URL,
  getAndroidUpdaterStatus,
  installAndroidUpdate,
  onAndroidUpdaterStatus,
} from './android/androidUpdater'
import { phoneApp } from './android/phoneBridge'
import { getHostBridge, isAndroid } from './detect'
import { type HostReply, isSuccess } from './hostReply'
import { UPDATER_IDLE_STATUS, type UpdaterStatus } from './updaterStatus'

export const getUpdaterBridge = () => getHostBridge()?.updater ?? null

/** Not in a browser, nor in a build that knows nobody to ask. */
export const isUpdaterAvailable = () =>
  isAndroid() ? Boolean(RELEASE_REPOSITORY || FALLBACK_FEED_URL) : getUpdaterBridge() !== null

export function unwrapUpdaterReply({ status, body }: HostReply<UpdaterStatus>) {
  if (isSuccess({ status })) return body as UpdaterStatus
  throw new Error(body.error || `updater error ${status}`)
}

/** Idle where there is no updater. */
async function askDesktop(operation: 'getStatus' | 'check' | 'download'): Promise<UpdaterStatus> {
  const bridge = getUpdaterBridge()
  if (!bridge) return UPDATER_IDLE_STATUS
  try {
    return unwrapUpdaterReply(await bridge[operation]())
  } catch (failure) {
    return { phase: 'error', message: errorText(failure) }
  }
}

/** None of these fails: a failure is a status. */
export const getUpdateStatus = async () =>
  isAndroid() ? getAndroidUpdaterStatus() : askDesktop('getStatus')

export const checkForUpdate = () => (isAndroid() ? checkAndroidUpdate() : askDesktop('check'))

export const downloadUpdate = () => (isAndroid() ? downloadAndroidUpdate() : askDesktop('download'))

/** Returns the removal of the listener. */
export function onUpdaterEvent(listener: (status: UpdaterStatus) => void) {
  if (isAndroid()) return onAndroidUpdaterStatus(listener)
  return getUpdaterBridge()?.onEvent?.(listener) ?? (() => {})
}

/** Answers whether the installation may go on. */
export type PreInstallHook = () => Promise<boolean>

let preInstallHook: PreInstallHook | null = null

/** For the backup before an update; null takes it away. */
export function registerPreInstallHook(hook: PreInstallHook | null) {
  preInstallHook = hook
}

async function mayInstall() {
  try {
    return preInstallHook ? await preInstallHook() : true
  } catch (failure) {
    console.warn('[updater] the step before the installation failed', failure)
    return true
  }
}

let isInstalling = false

export async function installUpdate() {
  if (isInstalling) return
  isInstalling = true
  try {
    if (!(await mayInstall())) return
    await (isAndroid() ? installAndroidUpdate() : getUpdaterBridge()?.install())
  } catch (failure) {
    console.warn('[updater] the host did not install', failure)
  } finally {
    isInstalling = false
  }
}

export const UPDATE_CHECK_MIN_INTERVAL_MS = 4 * 60 * 60 * 1000
const FIRST_CHECK_DELAY_MS = 5_000

let lastCheckAt = 0

/** The result reaches the screens through their listeners. */
export async function checkForUpdateThrottled() {
  if (Date.now() - lastCheckAt < UPDATE_CHECK_MIN_INTERVAL_MS) return
  lastCheckAt = Date.now()
  await checkForUpdate().catch(() => {})
}

let isChecking = false

/** Soon after the start and whenever the app comes back to the front. */
export function startAndroidUpdateChecks() {
  if (isChecking || !isAndroid()) return
  isChecking = true
  setTimeout(() => void checkForUpdateThrottled(), FIRST_CHECK_DELAY_MS)
  const onStateChange = ({ isActive }: { isActive: boolean }) => {
    if (isActive) void checkForUpdateThrottled()
  }
  phoneApp.onStateChange(onStateChange).catch(() => {
    isChecking = false
  })
}
