import { expect, test } from 'vitest'
import { getLabelStep, listTicks } from './scale'

test.each([
  [0, 0, [0]],
  [0, 87_000, [0, 20_000, 40_000, 60_000, 80_000, 100_000]],
  [-12, 4000, [0, 1000, 2000, 3000, 4000]],
  [0, 4, [0, 1, 2, 3, 4]],
  [-300, 900, [0, 500, 1000]],
  [-20, -5, [-20, -15, -10, -5, 0]],
])('from %d to %d there are lines at %j', (lowest, highest, ticks) => {
  expect(listTicks(lowest, highest)).toEqual(ticks)
})

test('ten years on a phone have a label for a few of them', () => {
  expect(getLabelStep(100, 60)).toBe(1)
  expect(getLabelStep(300 / 120, 36)).toBe(24)
})
