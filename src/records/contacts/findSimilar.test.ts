/*
 * Checks that misspelt words still find their names, whatever the accents, while a query without a
 * similar word finds nothing.
 */
import { expect, test } from 'vitest'
import { findSimilar } from './findSimilar'

const names = ['Garage Zimmermann AG', 'Zimmerli', 'Öztürk Beat', 'Huber']

test.each([
  ['Zimermann', ['Garage Zimmermann AG']],
  ['ozturck beatt', ['Öztürk Beat']],
  ['zimmerly', ['Zimmerli']],
  ['xy', []],
  ['Brunner', []],
])('"%s" may have meant %j', (query, meant) =>
  expect(findSimilar(names, query, (name) => name)).toEqual(meant),
)
