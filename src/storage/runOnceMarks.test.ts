/*
 * Checks run-once marks against an in-memory IndexedDB: set, read back, and taken back by a
 * restore. Rows stay in the database from one test to the next, as only mocks and globals are
 * reset.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { db } from './database'
import {
  isCustomersMergeDone,
  isSnapshotBackfillDone,
  markCustomersMergeDone,
  markSnapshotBackfillDone,
  noteOldRecords,
} from './runOnceMarks'

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test('what runs once is marked for good', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  expect(await isCustomersMergeDone()).toBe(false)
  await markCustomersMergeDone()
  expect(await isCustomersMergeDone()).toBe(true)
  // Read past isDone, which would also be content with the localStorage copy.
  expect((await db.appStorage.get('xqb_pdr_customers_merge_v1'))?.value).toBe('1')
})

test('a restore of old records takes back the marks of what mends them, and no other', async () => {
  const texts = new Map<string, string>()
  // Backed by a map because a mark counts as done if either store holds '1', so forgetting has to
  // clear both.
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => texts.delete(key),
  })
  await markSnapshotBackfillDone()
  await markCustomersMergeDone()
  await noteOldRecords()
  expect([await isSnapshotBackfillDone(), await isCustomersMergeDone()]).toEqual([false, true])
})
