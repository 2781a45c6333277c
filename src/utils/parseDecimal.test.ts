import { expect, test } from 'vitest'
import { parseDecimal } from './parseDecimal'

test.each([
  ['12,5', 12.5],
  ['12.5', 12.5],
  ['1.234,50', 1234.5],
  ['1,234.50', 1234.5],
  ["1'234.50", 1234.5],
  ['1’234.50', 1234.5],
  ['1 234,50', 1234.5],
  ['1.234.567', 1234567],
  ['1.234', 1.234],
  [',5', 0.5],
  ['5,', 5],
  ['200.-', 200],
  ["1'200.—", 1200],
  ['200,--', 200],
  ['.-', undefined],
  ['200-', undefined],
  ['-3,20', -3.2],
  ['−404.15', -404.15],
  ['-0', 0],
  ['', undefined],
  ['-', undefined],
  ['.', undefined],
  ['12a', undefined],
  ['1e5', undefined],
  ['3-4', undefined],
  ['--5', undefined],
  ['22.12.2026', undefined],
  ['1.234,50,1', undefined],
])('reads %j as %j', (text, number) => {
  expect(parseDecimal(text)).toBe(number)
})

test.each([
  ['1,234', 1234],
  ['1,234.5', 1234.5],
  ['12.5', 12.5],
  ['12,5', undefined],
])('reads %j as %j in Australia, where a comma only groups', (text, number) => {
  expect(parseDecimal(text, 'AU')).toBe(number)
})
