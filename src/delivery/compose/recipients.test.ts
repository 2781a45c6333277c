/*
 * Checks how a typed list of recipients is searched for wrong addresses and changed.
 */
import { expect, test } from 'vitest'
import { findInvalidRecipient, toggleRecipient } from './recipients'

// A comma inside quotes does not split a name, and a space alone does not separate two addresses.
test.each([
  ['"Müller, Hans" <hans@example.com>; info@garage-müller.ch', undefined],
  ['anna@example.com, b@', 'b@'],
  ['anna@example.com hans@example.com', 'anna@example.com hans@example.com'],
])('of «%s» the address «%s» is wrong', (recipients, wrong) => {
  expect(findInvalidRecipient(recipients)).toBe(wrong)
})

// Letter case is ignored, and the result is joined with commas.
test('a known address is added once and taken out wherever it stands', () => {
  expect(toggleRecipient('a@x.ch; b@x.ch', 'c@x.ch')).toBe('a@x.ch, b@x.ch, c@x.ch')
  expect(toggleRecipient('a@x.ch, B@x.ch, b@x.ch', 'b@x.ch')).toBe('a@x.ch')
})
