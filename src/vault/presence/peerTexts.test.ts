/*
 * Pins the edges of the peer texts with the German table: the last millisecond before a unit is
 * full still counts to the smaller one, and an age that is no number reads as just now.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import { formatAgo, isOlderVersion, peerStateChip } from './peerTexts'

test.each([
  [Number.NaN, 'gerade eben'],
  [59_999, 'gerade eben'],
  [60_000, 'vor 1 Min.'],
  [3_599_999, 'vor 59 Min.'],
  [86_399_999, 'vor 23 Std.'],
  [86_400_000, 'vor 1 Tag'],
  [172_800_000, 'vor 2 Tagen'],
])('%d ms are «%s»', (age, text) => {
  expect(formatAgo(age, de.t)).toBe(text)
})

test('a wrong clock says nothing about when a device was seen', () => {
  expect(peerStateChip({ state: 'skew', ageMs: 0 }, de.t).label).toBe(de.t.peerPresenceClockSkew)
})

// Compared as plain text, 4.26.9 would come after 4.26.63. An empty version is unknown, not old.
test.each([
  ['4.26.9', true],
  ['4.26.63', false],
  ['4.27.0', false],
  ['', false],
])('a device with version «%s» is behind 4.26.63: %s', (version, isOlder) => {
  expect(isOlderVersion(version, '4.26.63')).toBe(isOlder)
})
