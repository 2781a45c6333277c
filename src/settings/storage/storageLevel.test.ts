/*
 * Pins the edges of the tones at 60 and 80 percent, the cap at 100, and a quota of 0, which gives
 * 0 percent instead of a division by zero.
 */
import { expect, test } from 'vitest'
import { megabytes, storageLevel } from './storageLevel'

test.each([
  [599, 1000, 59.9, undefined],
  [600, 1000, 60, 'warning'],
  [800, 1000, 80, 'error'],
  [1200, 1000, 100, 'error'],
  [10, 0, 0, undefined],
])('%d of %d is %d %%, tone %s', (used, quota, percent, tone) => {
  expect(storageLevel(used, quota)).toEqual({ percent, tone })
})

test('small sizes keep two decimals', () => {
  expect([0.5, 0.999, 12.34].map((size) => megabytes(size * 1024 * 1024))).toEqual([
    '0.50',
    '1.00',
    '12.3',
  ])
})
