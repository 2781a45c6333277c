import { expect, test } from 'vitest'
import { guardFormula } from './guardFormula'

test.each([
  ['=HYPERLINK("http://x.example")', `'=HYPERLINK("http://x.example")`],
  [' @SUM(A1)', "' @SUM(A1)"],
  ['+41 44 000 00 00', "'+41 44 000 00 00"],
  ['-1+1', "'-1+1"],
  ['Hofer + Söhne = gut', 'Hofer + Söhne = gut'],
  ['', ''],
])('%j stands in a cell as %j', (text, cell) => {
  expect(guardFormula(text)).toBe(cell)
})
