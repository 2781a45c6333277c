/*
 * Checks how numbers and stated kinds combine: ARB-1 alone would give 'hagel', but its kind makes
 * it 'park'.
 */
import { expect, test } from 'vitest'
import { deriveInvoiceDamageMix } from './invoiceDamageMix'

test.each([
  [['PARK-001', 'KOST-002'], [], 'mix'],
  [['PARK-001', 'X-1'], [], 'park'],
  [['X-1', 'RENTAL'], [], 'hagel'],
  [['ARB-1'], ['park'], 'park'],
  [[], [], null],
])('%j with kinds %j bill %s', (numbers, kinds, mix) => {
  expect(deriveInvoiceDamageMix(numbers, kinds)).toBe(mix)
})
