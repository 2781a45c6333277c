/*
 * Checks the short list of next numbers at its edges: nothing for no changes, three in full, and
 * "+2" for the rest of five.
 */
import { expect, test } from 'vitest'
import { formatNextNumbersPreview } from './formatNextNumbersPreview'

test.each([
  { numbers: [], preview: '' },
  { numbers: ['A-1', 'B-2', 'C-3'], preview: 'A-1, B-2, C-3' },
  { numbers: ['A-1', 'B-2', 'C-3', 'D-4', 'E-5'], preview: 'A-1, B-2, C-3, +2' },
])('$numbers.length next numbers', ({ numbers, preview }) => {
  const changes = numbers.map((nextNumber) => ({ nextNumber }))
  expect(formatNextNumbersPreview(changes)).toBe(preview)
})
