/*
 * Checks `dragRect` for a move and for each of the four corners, mostly with drags that run far
 * beyond the photo, so that the clamping at the edges and at the least size decides the result.
 */
import { expect, test } from 'vitest'
import { dragRect } from './dragRect'

/**
 * Multiples of an eighth are exact in floating point, so `toEqual` needs no tolerance.
 */
const FRAME = { x: 0.25, y: 0.25, w: 0.5, h: 0.5 }
const MIN = { width: 0.125, height: 0.125 }

test.each([
  ['move', { x: 0.125, y: -1 }, { x: 0.375, y: 0, w: 0.5, h: 0.5 }],
  ['move', { x: 9, y: 9 }, { x: 0.5, y: 0.5, w: 0.5, h: 0.5 }],
  ['se', { x: 9, y: -9 }, { x: 0.25, y: 0.25, w: 0.75, h: 0.125 }],
  ['nw', { x: 9, y: -9 }, { x: 0.625, y: 0, w: 0.125, h: 0.75 }],
  ['ne', { x: 0.125, y: 0.125 }, { x: 0.25, y: 0.375, w: 0.625, h: 0.375 }],
  ['sw', { x: 0.125, y: 0.125 }, { x: 0.375, y: 0.25, w: 0.375, h: 0.625 }],
] as const)('dragged by %s and %j a frame stays on the photo and large enough', (mode, by, to) => {
  expect(dragRect(FRAME, mode, by, MIN)).toEqual(to)
})
