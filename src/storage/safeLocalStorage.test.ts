/*
 * Runs the local storage helpers against stubbed globals, which works because they look up
 * `window` and `localStorage` at each call. The time of the last quota event is kept in the module
 * and no hook resets it, so a further test that expects such an event has to move its clock on.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { shortSha256Hex } from '../utils/sha256'
import {
  QUOTA_EVENT_MIN_INTERVAL_MS,
  readLocalStorage,
  STORAGE_QUOTA_EVENT,
  setLocalStorageSafe,
} from './safeLocalStorage'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('a full storage costs the write, and the user hears of it once a minute', () => {
  // Must lie at least one interval above 0, where the last event starts: 1,000,000 - 0 exceeds
  // 60,000, so the first event passes.
  vi.useFakeTimers({ now: 1_000_000 })
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const page = new EventTarget()
  const heard: unknown[] = []
  page.addEventListener(STORAGE_QUOTA_EVENT, (event) => heard.push((event as CustomEvent).detail))
  // `setItem` reads this variable when called, so assigning another error later changes the kind
  // of failure.
  let failure: unknown = new DOMException('off', 'SecurityError')
  vi.stubGlobal('window', page)
  vi.stubGlobal('localStorage', {
    setItem: () => {
      throw failure
    },
  })

  expect(setLocalStorageSafe('a', 'value')).toBe(false)
  expect(heard).toEqual([])
  failure = new DOMException('full', 'QuotaExceededError')
  setLocalStorageSafe('a', 'value')
  setLocalStorageSafe('b', 'value')
  // The write of 'b' falls into the same minute and raises no event.
  expect(heard).toEqual([{ key: 'a', bytesAttempted: 5 }])
  vi.advanceTimersByTime(QUOTA_EVENT_MIN_INTERVAL_MS)
  setLocalStorageSafe('b', 'longer')
  expect(heard).toEqual([
    { key: 'a', bytesAttempted: 5 },
    { key: 'b', bytesAttempted: 6 },
  ])
  // Each of the four failed writes is logged, also the one that is no quota error and the one
  // whose event was held back.
  expect(log).toHaveBeenCalledTimes(4)
})

test('without storage a read finds nothing', () => {
  vi.stubGlobal('localStorage', undefined)
  expect(readLocalStorage('a')).toBeNull()
})

test('the short fingerprint is the head of the SHA-256 of the text', () => {
  expect(shortSha256Hex('')).toBe('e3b0c44298fc1c14')
  expect(shortSha256Hex('Tür')).toBe('1cff8a95c840c89a')
})
