import { expect, test } from 'vitest'
import { findDrawnPart } from './drawnLines'

const WIDTH = 100
const HEIGHT = 40

test.each([
  [[[50, 20]], { x: 46, y: 16, width: 9, height: 9 }],
  [
    [
      [0, 39],
      [99, 10],
    ],
    { x: 0, y: 6, width: 100, height: 34 },
  ],
  [[], undefined],
])('of an area with ink at %j the part %j is kept', (dots, expected) => {
  const data = new Uint8ClampedArray(WIDTH * HEIGHT * 4).fill(255)
  for (const [x = 0, y = 0] of dots) data[(y * WIDTH + x) * 4] = 26
  expect(findDrawnPart({ data, width: WIDTH, height: HEIGHT })).toEqual(expected)
})
