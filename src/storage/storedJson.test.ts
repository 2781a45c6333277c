/*
 * Checks that a text which cannot be read survives the next write, either as a copy under a key
 * made from its hash or, where the copy fails, by locking its own key. Locked keys stay locked in
 * the module, so each test uses a key of its own.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { setLocalStorageSafe } from './safeLocalStorage'
import { setAsideUnreadable } from './storedJson'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  vi.useRealTimers()
})

function stubStorage(stored: Map<string, string>, room = Number.POSITIVE_INFINITY) {
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem(key: string, value: string) {
      // Writing over an existing key succeeds even when full, so the refusal below comes from the
      // lock and not from the lack of room.
      if (!stored.has(key) && stored.size >= room) throw new Error('full')
      stored.set(key, value)
    },
  })
}

test('what cannot be read is kept beside its place, and only once', () => {
  vi.useFakeTimers({ now: 1000 })
  const stored = new Map([['customers', '{broken']])
  stubStorage(stored)
  setAsideUnreadable('customers')
  // A day later the copy must get the same name; one taken from the clock would leave a third
  // value.
  vi.advanceTimersByTime(86_400_000)
  setAsideUnreadable('customers')
  setLocalStorageSafe('customers', '[]')
  expect([...stored.values()].sort()).toEqual(['[]', '{broken'])
})

test('where there is no room for a copy, nothing writes over it', () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const stored = new Map([['subcontractors', '{broken']])
  stubStorage(stored, 1)
  setAsideUnreadable('subcontractors')
  expect(setLocalStorageSafe('subcontractors', '[]')).toBe(false)
  expect(stored.get('subcontractors')).toBe('{broken')
})
