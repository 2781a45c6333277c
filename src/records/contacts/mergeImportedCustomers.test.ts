/*
 * Covers the merge by id with the newest row winning, and the import built on it that brings
 * archived customers back.
 */
import { expect, test } from 'vitest'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'
import { mergeImportedCustomers } from './mergeImportedCustomers'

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
  // `b` is a tie at 2 and stays local; `a` has no local time and loses to 1. The null and the row
  // without an id are dropped.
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
  // The restored row is stamped one past the stored time, although that lies a minute ahead of the
  // clock, so it also wins on other devices. `b` is archived in the file too and stays as it is.
  expect(mergeImportedCustomers(local, imported)).toEqual([
    { id: 'a', company: 'A', updatedAt: ahead + 1, times: expect.anything() },
    local[1],
  ])
})
