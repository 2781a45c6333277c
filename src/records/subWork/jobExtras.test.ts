/*
 * Checks when job figures count as unchanged although one side lacks some of them.
 */
import { expect, test } from 'vitest'
import type { SubJobExtras } from '../types/partnerWork'
import { sameJobExtras } from './jobExtras'

test('a missing figure is the same as an empty one, but not as 0', () => {
  // Null is filtered out like undefined before comparing, so parkTotalAW has no figure on either
  // side and counts as equal.
  const stored = { totalAW: 12, parkTotalAW: null } as unknown as SubJobExtras
  expect(sameJobExtras(stored, { totalAW: 12 })).toBe(true)
  expect(sameJobExtras({ consumablesNet: 0 }, {})).toBe(false)
  expect(sameJobExtras({ parkSurchargesTotal: 5 }, { parkSurchargesTotal: 6 })).toBe(false)
})

test('a figure that older files lack is no change, but another one is', () => {
  expect(sameJobExtras({ totalAW: 12 }, { totalAW: 12, netAfterDiscount: 0 })).toBe(true)
  expect(sameJobExtras({ netAfterDiscount: 5 }, { netAfterDiscount: 6 })).toBe(false)
})
