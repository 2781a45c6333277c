/*
 * Splits the dents of a whole boot lid between its halves: countUpper decides the upper share, and
 * countLower takes what remains.
 */
import type { DENT_SIZES, DentCounts } from '../../engine/hail/panelAw'
import type { TailgateChoice } from './documentTypes'

const mapCounts = (change: (size: (typeof DENT_SIZES)[number]) => number): DentCounts => ({
  small: change('small'),
  medium: change('medium'),
  large: change('large'),
})

/** The dents of a whole boot lid that belong to its upper half. */
export function countUpper(counts: DentCounts, { choice, upper }: TailgateChoice): DentCounts {
  if (choice === 'upper') return counts
  if (choice === 'lower') return mapCounts(() => 0)
  // An odd dent goes up: 5 small give 3 above and 2 below.
  return upper ?? mapCounts((size) => Math.ceil(counts[size] / 2))
}

/**
 * Stops at 0 where a given upper half exceeds the whole.
 */
export const countLower = (counts: DentCounts, upper: DentCounts): DentCounts =>
  mapCounts((size) => Math.max(0, counts[size] - upper[size]))
