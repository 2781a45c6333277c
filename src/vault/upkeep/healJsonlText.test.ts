/*
 * Checks the decoding of letters stored byte by byte, and the counts when repaired lines coincide.
 */
import { expect, test } from 'vitest'
import { decodeMojibake, healJsonlText } from './healJsonlText'

/** As a program stores it that takes the bytes for letters. */
const garble = (text: string) => String.fromCharCode(...new TextEncoder().encode(text))

test.each([
  ['once', garble('Grüezi'), 'Grüezi'],
  ['twice', garble(garble('Grüezi')), 'Grüezi'],
  ['with letters beyond a byte', garble('€ ☂'), '€ ☂'],
  ['not at all', 'Grüezi', 'Grüezi'],
  ['beside a sign that no byte holds', `€ ${garble('ü')}`, `€ ${garble('ü')}`],
])('a text that was garbled %s', (_, text, healed) => {
  expect(decodeMojibake(text)).toBe(healed)
})

// The blank line isn't counted, leaving 3. The garbled line becomes equal to the first, so two
// remain.
test('lines that are equal once they are repaired stand once', () => {
  expect(healJsonlText(`"ü"\n\n"${garble('ü')}"\n"b"`)).toEqual({
    healed: '"ü"\n"b"\n',
    totalLines: 3,
    changedLines: 1,
    dedupedLines: 1,
  })
})
