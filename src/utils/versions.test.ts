import { expect, it } from 'vitest'
import { compareVersionParts, parseVersionParts } from './versions'

it.each([
  ['4.10', '4.9', 1],
  ['v4.3', '4.3.0', 0],
  ['4.26.63-beta', '4.26.63', 0],
  ['4.26.63', '4.27', -1],
  ['', '0', 0],
  ['4.x.2', '4.0.1', 1],
])('compares %s with %s', (a, b, expected) => {
  expect(Math.sign(compareVersionParts(parseVersionParts(a), parseVersionParts(b)))).toBe(expected)
})
