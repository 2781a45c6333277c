import { hasHostFileSystem, isAndroid, isDesktopHost } from '../../host/detect'
import { readStoredSettings, useSettings } from '../../storage/stores/settings'
import { tellWrongClock } from '../running/tellWrongClock'
import { hasMultiDeviceEvidence } from './foreignDevices'
import { PRESENCE_MIN_INTERVAL_MS, publishPresenceBeacon } from './ownBeacon'
import type { PresenceReason } from './presenceBeacon'

const PRESENCE_LAUNCH_DELAY_MS = 15_000

/** So that devices that were switched on together don't all write in the same moment. */
const PRESENCE_TICK_JITTER_MS = 30_000

/** A phone saves its battery while nobody would read it. */
const isTickWanted = async () =>
  isDesktopHost() || (document.visibilityState === 'visible' && (await hasMultiDeviceEvidence()))

/** Lets the other devices see this one, as long as it uses a folder. Gives how to stop. */
export function startPresence() {
  if (!hasHostFileSystem()) return () => undefined
  let isTold = false
  let isClockChecked = false
  async function tell(reason: PresenceReason) {
    const { lastVaultScanAt } = readStoredSettings()
    if (!(await publishPresenceBeacon(reason, lastVaultScanAt))) return
    isTold = true
    if (isClockChecked) return
    isClockChecked = await tellWrongClock(Date.now()).catch(() => false)
  }
  if (readStoredSettings().lastVaultScanAt) void tell('scan')
  const launch = setTimeout(() => {
    if (!isTold) void tell('launch')
  }, PRESENCE_LAUNCH_DELAY_MS)
  const tellIfWanted = async () => {
    if (await isTickWanted()) await tell('tick')
  }
  const pauseMs = PRESENCE_MIN_INTERVAL_MS + Math.floor(Math.random() * PRESENCE_TICK_JITTER_MS)
  const tick = setInterval(() => void tellIfWanted(), pauseMs)
  const stopListening = useSettings.subscribe(({ lastVaultScanAt }, before) => {
    if (lastVaultScanAt && lastVaultScanAt !== before.lastVaultScanAt) void tell('scan')
  })
  const seen = () => {
    if (isAndroid() && document.visibilityState === 'visible') void tell('visible')
  }
  document.addEventListener('visibilitychange', seen)
  return () => {
    clearTimeout(launch)
    clearInterval(tick)
    stopListening()
    document.removeEventListener('visibilitychange', seen)
  }
}
