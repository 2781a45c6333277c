/*
 * Checks how the frames follow turns, a change of origin and the user's hand, and when the place
 * of the red box is remembered. Photos appear only as sizes, one lying flat and one on its side.
 * Before each test `localStorage` is replaced by an empty one backed by a Map, so nothing stored
 * by one test reaches the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Rect, Turn } from '../geometry/rects'
import {
  type RememberedBox,
  readRedactionBoxes,
  saveRedactionBox,
} from '../geometry/redactionMemory'
import {
  beginFrames,
  dragBox,
  type Frames,
  followLayout,
  isBoxAstray,
  isBoxDoubtful,
  isBoxKept,
  releaseBox,
  type ScanLayout,
  turnFrames,
} from './frames'
import { rememberBox } from './rememberBox'

const FLAT = { width: 1920, height: 1080 }
const ON_SIDE = { width: 1080, height: 1920 }
const PLACE: Rect = { x: 0.2, y: 0.2, w: 0.3, h: 0.3 }
/**
 * Too small by its width alone; the height stays at 0.3.
 */
const SMALL: Rect = { ...PLACE, w: 0.05 }

const swiss: ScanLayout = { mode: 'fahrzeugausweis', region: 'CH', memory: {} }
const german: ScanLayout = { ...swiss, region: 'DE' }

beforeEach(() => {
  const stored = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
    removeItem: (key: string) => stored.delete(key),
  })
})
afterEach(() => vi.unstubAllGlobals())

/**
 * Dragging alone does not count as placing: `isBoxPlaced` is set by the release, and only on a
 * flat photo with a large enough box.
 */
const place = (frames: Frames, photo = FLAT, rect = PLACE) =>
  releaseBox(dragBox(frames, rect), photo)

test('a place on a photo lying flat is kept; one on its side, or too small, is not', () => {
  expect(isBoxKept(place(beginFrames(swiss, FLAT)))).toBe(true)
  expect(isBoxKept(place(beginFrames(swiss, FLAT), FLAT, SMALL))).toBe(false)
  expect(isBoxKept(place(beginFrames(swiss, ON_SIDE), ON_SIDE))).toBe(false)
})

test('a remembered place is doubted until the user has seen to it', () => {
  const remembered: RememberedBox = { ...PLACE, o: 'landscape', v: 3, at: 1 }
  const frames = beginFrames({ ...swiss, memory: { 'ch-fz': remembered } }, FLAT)
  expect(frames.box?.rect).toEqual(PLACE)
  expect(isBoxDoubtful(frames, FLAT)).toBe(true)
  expect(isBoxDoubtful(place(frames), FLAT)).toBe(false)
})

test('another origin moves the red box, unless the user has placed it', () => {
  const frames = beginFrames(german, FLAT)
  // The untouched box takes the default place of the new layout. In the next line the release has
  // set `isBoxPlaced`, so `followLayout` returns the frames as they are.
  expect(followLayout(frames, swiss, FLAT).box?.rect.y).toBe(0.04)
  expect(followLayout(place(frames), swiss, FLAT).box?.rect).toEqual(PLACE)
})

test('a document on its side is not sent before it lies upright or its red box was moved', () => {
  const frames = beginFrames(swiss, ON_SIDE)
  expect(isBoxAstray(frames, ON_SIDE)).toBe(true)
  expect(isBoxAstray(dragBox(frames, PLACE), ON_SIDE)).toBe(false)
  // `turnFrames` takes the photo as it lay before the turn, `isBoxAstray` the photo as it lies
  // now: hence first `ON_SIDE`, then `FLAT`.
  expect(isBoxAstray(turnFrames(frames, swiss, ON_SIDE, 'cw'), FLAT)).toBe(false)
})

test('turned upright, the untouched red box lies on the holder again', () => {
  const turn = (frames: Frames, photo: typeof FLAT, way: Turn) =>
    turnFrames(frames, swiss, photo, way)
  const upright = turn(beginFrames(swiss, ON_SIDE), ON_SIDE, 'cw')
  expect(upright.box?.rect).toEqual(beginFrames(swiss, FLAT).box?.rect)
  expect(upright.isTurned).toBe(true)
  // All the way round, a place of the user's own is where it was.
  let frames = place(beginFrames(swiss, FLAT))
  // Four quarter turns, each with the size of the photo before that turn. The fractions are
  // computed anew each time, so they are compared with a tolerance.
  for (const photo of [FLAT, ON_SIDE, FLAT, ON_SIDE]) frames = turn(frames, photo, 'ccw')
  expect(frames.box?.rect.x).toBeCloseTo(PLACE.x)
  expect(frames.box?.rect.y).toBeCloseTo(PLACE.y)
})

test('whoever corrects the origin and scans again has placed one box, not two', () => {
  const earlier: RememberedBox = { ...PLACE, x: 0.5, o: 'landscape', v: 2, at: 1 }
  saveRedactionBox('eu-zb', earlier)
  const frames = place(beginFrames(german, FLAT))
  const first = rememberBox(frames, 'DE', FLAT, undefined)
  expect(first.memory['eu-zb']).toMatchObject(PLACE)
  // The undo of the first call says what `eu-zb` held before. As the kind is now another one, that
  // entry is put back before the box is saved under `ch-fz`.
  rememberBox(frames, 'CH', FLAT, first.undo)
  expect(readRedactionBoxes()).toMatchObject({ 'eu-zb': earlier, 'ch-fz': PLACE })
})

test('a box that nobody has placed is not remembered', () => {
  rememberBox(beginFrames(swiss, FLAT), 'CH', FLAT, undefined)
  expect(readRedactionBoxes()).toEqual({})
})
