/*
 * Passes the clock in as a plain number, so the limits of 12 and 30 seconds are checked without a
 * faked timer.
 */
import { expect, test } from 'vitest'
import { diagnosePhone, formatRemaining } from './diagnosePhone'

const nothing = { startedAt: 0, hasConnected: false, hasAsked: false }

test.each([
  ['nobody has scanned yet', nothing, 11_900, null],
  ['no phone gets through', nothing, 12_000, 'no-traffic'],
  ['the warning is on screen', { ...nothing, hasConnected: true }, 12_000, 'tls-stalled'],
  ['it was refused just now', { ...nothing, refusedAt: 2000 }, 2000, 'tls-stalled'],
  ['it stays refused', { ...nothing, refusedAt: 2000 }, 32_000, 'tls-rejected'],
  ['a phone has the page', { ...nothing, refusedAt: 2000, hasAsked: true }, 90_000, null],
])('%s', (_case, contact, now, trouble) => {
  expect(diagnosePhone(contact, now)).toBe(trouble)
})

// Seconds are cut, not rounded: 9999 ms still reads 0:09, and a time that has run out stays at
// 0:00.
test.each([
  [61_500, '1:01'],
  [9999, '0:09'],
  [-1, '0:00'],
])('%i ms are shown as %s', (left, text) => {
  expect(formatRemaining(left)).toBe(text)
})
