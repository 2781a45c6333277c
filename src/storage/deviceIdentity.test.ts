/*
 * Checks how a device gets and keeps its id and name, against a Map that stands in for the local
 * storage and a navigator that reports Windows. The Map is emptied before each test, and the
 * globals are restored after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { deviceIdTail, getDeviceId, getDeviceName, setDeviceName } from './deviceIdentity'

const stored = new Map<string, string>()

beforeEach(() => {
  stored.clear()
  vi.stubGlobal('navigator', { platform: 'Win32' })
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  })
})
afterEach(() => vi.unstubAllGlobals())

test('a device gets its id once', () => {
  // Blanks are trimmed to nothing and count as no id.
  stored.set('xqb_pdr_device_id', '  ')
  const id = getDeviceId()
  expect(id).toMatch(/^pdr-[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/)
  expect(getDeviceId()).toBe(id)
  stored.set('xqb_pdr_device_id', ' pdr-1 ')
  expect(getDeviceId()).toBe('pdr-1')
})

test('without UUIDs the id is made of time and chance', () => {
  // Without randomUUID the call throws, which leads to the fallback.
  vi.stubGlobal('crypto', {})
  expect(getDeviceId()).toMatch(/^pdr-[0-9a-z]+-[0-9a-z]{8}$/)
})

test.each([
  ['Zelvano auf Büro', 'Windows-4BED'],
  ['Zelvano Gerät', 'Windows-4BED'],
  ['  ', 'Windows-4BED'],
  ['Zelvano', 'Zelvano'],
  ['Mein Zelvano Gerät', 'Mein Zelvano Gerät'],
])('the stored name "%s" reads as %s', (name, shown) => {
  // Stripped to pdr124bed, the id ends in 4bed, hence Windows-4BED.
  stored.set('xqb_pdr_device_id', 'pdr-12-4bed')
  stored.set('xqb_pdr_device_name', name)
  expect(getDeviceName()).toBe(shown)
  setDeviceName(' ')
  // Reading has written the default back, and the blank name did not replace it.
  expect(stored.get('xqb_pdr_device_name')).toBe(shown)
})

test('an id without letters and digits has a tail too', () => {
  expect(deviceIdTail('--')).toBe('XXXX')
})
