/*
 * Pins down which printed figures are read, which count as none, and that a huge text costs no
 * time.
 */
import { expect, test } from 'vitest'
import { parseDocNumber } from './parseDocNumber'

// With both signs present the last one is the decimal sign; a lone dot is one too, so "1.234"
// stays below two.
test.each<[printed: string | undefined, figure: number | undefined]>([
  ["1'234.50", 1234.5],
  ['1’234,50', 1234.5],
  ['1.234,50', 1234.5],
  ['1,234.50', 1234.5],
  ['1.234', 1.234],
  ['12,5', 12.5],
  ['1 234', 1234],
  ['-3,5', -3.5],
  ['007', 7],
  ['150*', 150],
  ['12✓ ', 12],
  ...['+5', '3-', '(3)', '1.', '.5', '25 mm', '–', '*', '', '1e300'].map(
    (none): [string, undefined] => [none, undefined],
  ),
  [`1${'0'.repeat(300)}`, undefined],
  [undefined, undefined],
])('reads %j as %j', (printed, figure) => {
  expect(parseDocNumber(printed)).toBe(figure)
})

// A long run of markers before another letter would make the pattern for trailing signs retry from
// each star.
test('a text of any length is decided at once', () => {
  const started = performance.now()
  expect(parseDocNumber(`${'*'.repeat(1_000_000)}x`)).toBeUndefined()
  expect(performance.now() - started).toBeLessThan(50)
})
