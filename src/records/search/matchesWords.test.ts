/*
 * Tests the word search from both sides: which queries find a text, and which pieces of it are
 * marked as hits. Fixed examples cover spelling, plates and phone numbers; a property test adds
 * random texts.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { matchesWords, splitAtHits } from './matchesWords'

/**
 * The undefined stands for a field that the job lacks and must be skipped, not searched as the
 * word "undefined".
 */
const job = [
  'Anna Müller',
  undefined,
  'ZH-100 123',
  'Škoda Octavia',
  'Garage Weiß & Co.',
  '+41 79 123 45 67',
  'ARB-042',
]

test.each([
  ...['', '  ', 'müller anna', 'octavia mueller', 'MULLER', 'mu\u0308ller', 'skoda'],
  ...['zh100123', 'zh 100123', 'zh.100.123', 'arb042', '791234567', '79/123', 'weiss'],
  ...['garage weiß', '&', 'b-04'],
  ...['079 123', '0791234567', '+41 79 123', '0041791234567', '+41 (0)79 123 anna'],
])('"%s" finds the job', (query) => expect(matchesWords(job, query)).toBe(true))

// 'annamüller' fails because a word without digits may skip signs but no blanks. 'rzh' would hit
// only if the texts were joined, "Müller" running into "ZH". '?' and '.*' are looked for
// literally, not as patterns.
test.each(['müller beat', 'annamüller', 'rzh', 'zh100124', '?', '.*'])('"%s" does not', (query) =>
  expect(matchesWords(job, query)).toBe(false),
)

test('a name is found in either spelling', () => {
  for (const name of ['Müller', 'Mueller']) {
    for (const query of ['müller', 'mueller']) expect(matchesWords([name], query)).toBe(true)
  }
})

test('a phone number is found with 0 and with the code of the country', () => {
  for (const phone of ['+41 79 123 45 67', '0041 (0)79 123 45 67', '079/123 45 67']) {
    for (const query of ['079 123', '+41 79 123', '+4179123', '0041791234567'])
      expect([phone, query, matchesWords([phone], query)]).toEqual([phone, query, true])
  }
  expect(matchesWords(['+41 44 123 45 67'], '079 123')).toBe(false)
  // Too short for a number from abroad. Read as code 12 and number 3 it would also be looked for
  // as 03, which stands in RE-2003.
  expect(matchesWords(['RE-2003'], '00123')).toBe(false)
})

test('a page that was pasted by mistake finds nothing', () => {
  expect(matchesWords(['Anna Müller'], 'a'.repeat(20_000))).toBe(false)
})

test('every part of a text finds it', () => {
  const text = fc.string({ unit: fc.constantFrom(...'aeuüßsé1 -./(Z'), minLength: 1 })
  // The two positions are drawn independently. When start lies behind end, slice gives '', which
  // matches everything.
  const part = text.chain((text) =>
    fc.tuple(fc.constant(text), fc.nat(text.length), fc.nat(text.length)),
  )
  fc.assert(fc.property(part, ([text, start, end]) => matchesWords([text], text.slice(start, end))))
})

// Hits stand at the odd places, so a text that begins with one starts with an empty piece. The '&'
// has no letter or digit and is left out of the marking.
test.each([
  ['Anna Müller', 'mueller a', ['', 'A', 'nn', 'a', ' ', 'Müller', '']],
  ['ZH 100 123 (alt)', 'zh100 &', ['', 'ZH 100', ' 123 (alt)']],
  ['Golf', ' ', ['Golf']],
])('what is found in "%s" is marked', (text, query, pieces) =>
  expect(splitAtHits(text, query)).toEqual(pieces),
)
