import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { db } from '../database'
import {
  isCustomersMergeDone,
  markCustomersMergeDone,
  mergeImportedCustomers,
} from './customersMerge'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'

afterEach(() => vi.restoreAllMocks())

test('the newer row wins, ties keep the first, new ids follow as text', () => {
  const local = [
    { id: 'b', updatedAt: 2, from: 'local' },
    { from: 'nobody' },
    { id: 'a', from: 'local' },
  ]
  const other = [
    { id: 'z10', from: 'other' },
    { id: 'b', updatedAt: 2, from: 'other' },
    null,
    { id: 'a', updatedAt: 1, from: 'other' },
    { id: 'c', from: 'other' },
  ]
  expect(mergeByIdNewestWins(local, other).map(({ id, from }) => `${id} ${from}`)).toEqual([
    'b local',
    'a other',
    'c other',
    'z10 other',
  ])
})

test('a customer archived here comes back with the file, for other devices too', () => {
  const ahead = Date.now() + 60_000
  const local = [
    { id: 'a', archivedAt: ahead, updatedAt: ahead },
    { id: 'b', archivedAt: 9, updatedAt: 9, notiz: 'newest' },
  ]
  const imported = [
    { id: 'a', company: 'A', updatedAt: 2 },
    { id: 'b', archivedAt: 3, updatedAt: 3 },
  ]
  expect(mergeImportedCustomers(local, imported)).toEqual([
    { id: 'a', company: 'A', updatedAt: ahead + 1 },
    local[1],
  ])
})

test('the merge is marked once for good', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  expect(await isCustomersMergeDone()).toBe(false)
  await markCustomersMergeDone()
  expect(await isCustomersMergeDone()).toBe(true)
  expect((await db.appStorage.get('xqb_pdr_customers_merge_v1'))?.value).toBe('1')
})
