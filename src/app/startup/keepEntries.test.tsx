/*
 * Lets the writes of `keepEntries` fail and checks when the user hears of it: not after a single
 * failure, once after two in a row, and not again while they go on.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import { changeEstimate } from '../../state/openJob'
import { db } from '../../storage/database'

vi.mock('../../ui/whenAtRest', () => ({ whenAtRest: async () => undefined }))

/**
 * Imported only here, after the mock above has been set up.
 */
const { keepEntries } = await import('./keepEntries')

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test('whoever works on a full device is told once, until entries are kept again', async () => {
  vi.stubGlobal('navigator', { ...navigator, locks: { request: async () => undefined } })
  vi.spyOn(console, 'warn').mockReturnValue()
  await keepEntries()
  const write = vi.spyOn(db.appStorage, 'bulkPut')
  const isTold = () => noticeTarget.get() !== null
  const type = (notiz: string) => changeEstimate((job) => ({ ...job, notiz }))

  // A page that goes to sleep breaks off a single one.
  write.mockRejectedValueOnce(new Error('aborted'))
  // The first failure plans another try about a second later. That one succeeds and sets the count
  // back to zero.
  type('one')
  await vi.waitFor(() => expect(write).toHaveBeenCalledTimes(2), { timeout: 5000 })
  expect(isTold()).toBe(false)

  write.mockRejectedValue(new Error('full'))
  type('two')
  await vi.waitFor(() => expect(isTold()).toBe(true), { timeout: 5000 })
  noticeTarget.close()
  const calls = write.mock.calls.length
  // The count is past two by now, so further failures stay silent.
  type('three')
  await vi.waitFor(() => expect(write.mock.calls.length).toBeGreaterThan(calls), { timeout: 5000 })
  expect(isTold()).toBe(false)
})
