import { afterEach, expect, test, vi } from 'vitest'
import {
  isCompanionAvailable,
  onCompanionEvent,
  setAndroidCompanion,
  startCompanion,
  stopCompanion,
} from './companion'

const OPTIONS = { jobId: 'a', maxPhotos: 5 }
const PHONE = { Capacitor: { isNativePlatform: () => true, getPlatform: () => 'android' } }

afterEach(() => {
  setAndroidCompanion(null)
  vi.unstubAllGlobals()
})

test.each([
  ['a browser', {}],
  ['a desktop host without it', { zelvanoHost: {} }],
  ['Android while its module is not set', PHONE],
])('%s has no companion', async (_host, host) => {
  vi.stubGlobal('window', host)
  expect(isCompanionAvailable()).toBe(false)
  await expect(startCompanion(OPTIONS)).rejects.toThrow('Companion not available')
  await stopCompanion('t')
  onCompanionEvent(() => {})()
})

test('the desktop host answers with a session or says why not', async () => {
  const start = vi
    .fn()
    .mockResolvedValueOnce({ status: 200, body: { token: 't' } })
    .mockResolvedValueOnce({ status: 500, body: {} })
  const stop = () => Promise.reject(new Error('gone'))
  vi.stubGlobal('window', { zelvanoHost: { companion: { start, stop } } })
  expect(isCompanionAvailable()).toBe(true)
  expect(await startCompanion(OPTIONS)).toEqual({ token: 't' })
  expect(start).toHaveBeenCalledWith(OPTIONS)
  await expect(startCompanion(OPTIONS)).rejects.toThrow('companion error 500')
  await stopCompanion('t')
})

test('on Android a listener that leaves before the module has come is never registered', async () => {
  vi.stubGlobal('window', PHONE)
  const listeners = new Set<object>()
  setAndroidCompanion(async () => ({
    startCompanionAndroid: () => Promise.reject(new Error('no WLAN')),
    stopCompanionAndroid: async () => {},
    answerPhotoAndroid: async () => {},
    onCompanionEventAndroid(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }))
  expect(isCompanionAvailable()).toBe(true)
  onCompanionEvent(() => {})()
  const end = onCompanionEvent(() => {})
  await expect(startCompanion(OPTIONS)).rejects.toThrow('no WLAN')
  expect(listeners.size).toBe(1)
  end()
  expect(listeners.size).toBe(0)
})
