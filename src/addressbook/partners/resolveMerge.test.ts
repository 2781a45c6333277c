/*
 * Pins down which record a merged field takes its value from, and when a field counts as
 * different.
 */
import { expect, test } from 'vitest'
import { isFieldDifferent, resolveField } from './resolveMerge'

const rows = [
  { id: 1, email: 'a@b.ch', city: '' },
  { id: 2, email: 'c@d.ch', city: 'Chur' },
]

test('the chosen value wins, then that of the kept record, then any', () => {
  expect(resolveField(rows, 1, { email: 2 }, 'email')).toBe('c@d.ch')
  expect(resolveField(rows, 1, {}, 'email')).toBe('a@b.ch')
  // The picked row has an empty city, which gives way to the kept row's.
  expect(resolveField(rows, 2, { city: 1 }, 'city')).toBe('Chur')
  expect(isFieldDifferent(rows, 'email')).toBe(true)
  expect(isFieldDifferent(rows, 'city')).toBe(false)
})
