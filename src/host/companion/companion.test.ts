/*
 * Checks the companion calls against a window with no bridge, an empty one and a working one, and
 * which failures reach the caller.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { isCompanionAvailable, onCompanionEvent, startCompanion, stopCompanion } from './companion'

const OPTIONS = { jobId: 'a', maxPhotos: 5 }

afterEach(() => {
  vi.unstubAllGlobals()
})

test.each([
  ['a browser', {}],
  ['a desktop host without it', { zelvanoHost: {} }],
])('%s has no companion', async (_host, host) => {
  vi.stubGlobal('window', host)
  expect(isCompanionAvailable()).toBe(false)
  await expect(startCompanion(OPTIONS)).rejects.toThrow('Companion not available')
  // Stopping and removing a listener do nothing here instead of throwing, so cleaning up needs no
  // check beforehand.
  await stopCompanion('t')
  onCompanionEvent(() => {})()
})

test('the desktop host answers with a session or says why not', async () => {
  const start = vi
    .fn()
    .mockResolvedValueOnce({ status: 200, body: { token: 't' } })
    .mockResolvedValueOnce({ status: 500, body: {} })
  // A failing stop is swallowed, so the last line of this test must not reject.
  const stop = () => Promise.reject(new Error('gone'))
  vi.stubGlobal('window', { zelvanoHost: { companion: { start, stop } } })
  expect(isCompanionAvailable()).toBe(true)
  expect(await startCompanion(OPTIONS)).toEqual({ token: 't' })
  expect(start).toHaveBeenCalledWith(OPTIONS)
  // The empty body has no error text, so the message falls back on the status.
  await expect(startCompanion(OPTIONS)).rejects.toThrow('companion error 500')
  await stopCompanion('t')
})
