/*
 * Runs several lists in one process as if each stood in a window of its own: openWindow gives each
 * its own rows, while all share the key, the fake IndexedDB and the Map behind localStorage. A
 * change shows in the rows at once, is then written in a transaction, and reaches the other lists
 * as a BroadcastChannel message. Most checks open one more window at the end, since what that one
 * loads is what was really stored.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../database'
import { createStoredList } from './storedList'

type Row = { id: string }

const KEY = 'xqb_pdr_customers'
const local = new Map<string, string>()

beforeEach(() => {
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => local.get(key) ?? null,
    setItem: (key: string, value: string) => local.set(key, value),
    removeItem: (key: string) => local.delete(key),
  })
})
afterEach(async () => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  vi.useRealTimers()
  local.clear()
  // With disableAutoOpen false the deleted database opens again at the next access, which the
  // following test relies on.
  await db.delete({ disableAutoOpen: false })
})

async function openWindow() {
  let rows: Row[] = []
  const list = createStoredList<Row[]>(KEY, { get: () => rows, set: (next) => (rows = next) })
  const isReadable = await list.load()
  return {
    isReadable,
    // The id is filtered out before it is appended, because a change may be made again on a newer
    // stored list and must still leave one row.
    add: (id: string) => list.store((now) => [...now.filter((row) => row.id !== id), { id }]),
    remove: (id: string) => list.store((now) => now.filter((row) => row.id !== id)),
    stored: () => vi.waitFor(() => expect(list.isStored()).toBe(true)),
    ids: () => rows.map(({ id }) => id).sort(),
  }
}

test('windows that save at the same time keep what each has added and removed', async () => {
  const windows = [await openWindow(), await openWindow(), await openWindow()]
  windows[0]?.add('removed')
  // The last two windows never added this row, so a length of 1 there means that the message made
  // them read the database.
  await vi.waitFor(() => expect(windows.map(({ ids }) => ids().length)).toEqual([1, 1, 1]))
  windows[1]?.remove('removed')
  for (let count = 10; count < 30; count += 1) {
    for (const [index, { add }] of windows.entries()) add(`${index}-${count}`)
    await new Promise((resolve) => setTimeout(resolve))
  }
  await Promise.all(windows.map(({ stored }) => stored()))
  const ids = (await openWindow()).ids()
  // Three windows with 20 rounds each, 10 to 29, make 60; a row that came back after its removal
  // would make 61.
  expect(ids).toHaveLength(60)
  for (const other of windows) await vi.waitFor(() => expect(other.ids()).toEqual(ids))
})

test('of both stores the one that is ahead counts, and the local one when somebody filled it', async () => {
  const first = await openWindow()
  first.add('a')
  await first.stored()
  const minuteAgo = new Map(local)
  first.add('b')
  await first.stored()

  for (const [key, value] of minuteAgo) local.set(key, value)
  expect((await openWindow()).ids()).toEqual(['a', 'b'])

  first.add('c')
  await first.stored()
  // Written past the list, as a text from elsewhere would be. Loading takes it before the row and
  // stores it by a change that alters nothing, so a, b and c are gone afterwards.
  local.set(KEY, '[{"id":"filled"}]')
  const filled = await openWindow()
  await filled.stored()
  filled.add('d')
  await filled.stored()
  expect((await openWindow()).ids()).toEqual(['d', 'filled'])
})

test('a list that is too long for the local storage stands in the database alone', async () => {
  const first = await openWindow()
  first.add('a')
  await first.stored()
  first.add('x'.repeat(1_000_000))
  await first.stored()
  // The Map takes a text of any length, so it is the storing code that leaves the key out.
  expect(local.has(KEY)).toBe(false)
  expect((await openWindow()).ids()).toHaveLength(2)
})

test('what could not be stored is kept and stored with the next change', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const first = await openWindow()
  const write = vi.spyOn(db, 'transaction').mockRejectedValueOnce(new Error('The disk is full'))
  first.add('a')
  await vi.waitFor(() => expect(console.error).toHaveBeenCalled())
  write.mockRestore()
  // This change starts the write that also carries the waiting one; the retry timer would fire
  // only after 10 seconds.
  first.add('b')
  await first.stored()
  expect((await openWindow()).ids()).toEqual(['a', 'b'])
})

test('a local text that cannot be read gives way to the stored list', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const first = await openWindow()
  first.add('a')
  await first.stored()
  local.set(KEY, '[{"id"')
  const next = await openWindow()
  expect([next.isReadable, next.ids()]).toEqual([false, ['a']])
  expect([...local.values()]).toContain('[{"id"')
})

test('a contact that is stored together with a job counts as stored at once', async () => {
  const told = vi.spyOn(console, 'error')
  const { add, stored, ids } = await openWindow()
  for (const save of [
    () => db.estimates.put({ id: 'job' } as EstimateRecord),
    () => db.estimates.delete('job'),
  ]) {
    add(`contact-${ids().length}`)
    await save()
    await stored()
  }
  expect(told).not.toHaveBeenCalled()
})
