/*
 * Covers the geometry of a scan from the frames on screen to the pixels that are drawn: cropping,
 * painting over, quarter turns, the remembered red box and the choice of region. The functions are
 * pure except those of the redaction memory, which go through `localStorage`; the test for them
 * puts a map in its place. Expected numbers are worked out by hand from the rounding and the
 * limits in the code.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { computeCropAndRedaction, computeScanCropFromFractions } from './cropOutput'
import { containFit } from './rects'
import { reseedRedactionBox, resolveRedactionBox, validateRedactionRect } from './redactionBox'
import {
  clearRedactionBox,
  getRedactionBoxSavedAt,
  type RememberedBox,
  readRedactionBoxes,
  saveRedactionBox,
} from './redactionMemory'
import { getScanOriginOptions, resolveScanRegion } from './scanOrigin'

// Removes the stubbed `localStorage` even when a test fails halfway, so no other test meets its
// map.
afterEach(() => vi.unstubAllGlobals())

const rect = (x: number, y: number, w: number, h: number) => ({ x, y, w, h })

test('every pixel that the red box touches is covered, also where the photo shrinks', () => {
  const output = computeScanCropFromFractions({
    crop: rect(0, 0, 1, 1),
    redactRects: [rect(0.04, 0.04, 0.42, 0.23)],
    useFullImage: true,
    width: 4000,
    height: 3000,
  })
  // The scale is 2048 / 4000 = 0.512. The left edge 160 becomes 81.92 and rounds down to 81, the
  // right edge 1840 becomes 942.08 and rounds up to 943, which gives a width of 862.
  expect(output).toEqual({
    canvasW: 2048,
    canvasH: 1536,
    source: { sx: 0, sy: 0, sw: 4000, sh: 3000 },
    fills: [rect(81, 61, 862, 354)],
  })
})

test('a section is cut out, with what of the red box lies in it', () => {
  // The photo is shown at half its size, so each displayed pixel stands for two of its own.
  const cut = (crop: ReturnType<typeof rect>, redactRects = [rect(0, 0, 20, 20)]) =>
    computeCropAndRedaction({
      crop,
      redactRects,
      useFullImage: false,
      natW: 200,
      natH: 200,
      displayW: 100,
      displayH: 100,
      maxEdge: 2048,
    })
  const output = cut(rect(10, 10, 50, 50))
  expect(output.source).toEqual({ sx: 20, sy: 20, sw: 100, sh: 100 })
  // The box reaches from 0 to 40 in the photo and the section begins at 20, so -20 to 20 is left,
  // cut off at 0.
  expect(output.fills).toEqual([rect(0, 0, 20, 20)])
  expect(cut(rect(50, 50, 50, 50)).fills).toEqual([])
  // A slip of the finger is no section.
  expect(cut(rect(0, 0, 8, 100)).source.sw).toBe(200)
  // A frame must be wider than 8 displayed pixels to count: 8 falls back to the whole photo, 9
  // gives 18 pixels of it.
  expect(cut(rect(0, 0, 9, 9)).source.sw).toBe(18)
  // Neither is one that was pushed beyond the photo.
  expect(cut(rect(95, 0, 50, 200)).source).toEqual({ sx: 190, sy: 0, sw: 10, sh: 200 })
})

const remembered = (box = {}): RememberedBox => ({
  ...rect(0.1, 0.1, 0.4, 0.3),
  o: 'landscape',
  v: 2,
  at: 1,
  ...box,
})

// Each row breaks one condition of an otherwise valid box. With `x` at 0.61 the right edge lies at
// 1.01, beyond the tolerance of 0.002.
test.each([
  [{}, 'landscape', undefined],
  [{}, 'portrait', 'portrait'],
  [{ o: 'portrait' }, 'landscape', 'portrait'],
  [{ v: 1 }, 'landscape', 'version'],
  [{ w: 0.1 }, 'landscape', 'tooSmall'],
  [{ x: 0.61 }, 'landscape', 'offImage'],
  [{ x: Number.NaN }, 'landscape', 'nonfinite'],
] as const)('a remembered box %j on a photo in %s: %s', (box, orientation, rejected) => {
  const offered = resolveRedactionBox({ 'eu-zb': remembered(box) }, 'DE', orientation)
  expect(offered.rejected).toBe(rejected)
  // A refused box is replaced by the whole standard box for this layout; nothing of the remembered
  // one is mixed in.
  expect(offered.rect).toEqual(rejected ? rect(0.04, 0.54, 0.3, 0.36) : rect(0.1, 0.1, 0.4, 0.3))
})

test('the red box follows a turn, unless it was a guess on a photo lying on its side', () => {
  const turned = (origin: 'seed' | 'user', turn: 'cw' | 'ccw') =>
    reseedRedactionBox({
      rect: rect(0.1, 0.2, 0.3, 0.4),
      origin,
      before: 'portrait',
      turn,
      memory: {},
      region: 'CH',
    })
  // Clockwise, the new `x` is 1 - (0.2 + 0.4), which floating point does not hit exactly, hence
  // `closeTo`.
  expect(turned('user', 'cw').rect).toEqual({
    x: expect.closeTo(0.4),
    y: 0.1,
    w: 0.4,
    h: 0.3,
  })
  expect(turned('user', 'ccw').rect).toMatchObject({ x: 0.2, y: expect.closeTo(0.6) })
  // The seeded box is not rotated but placed anew as for a landscape photo, and stays a seed
  // because the memory is empty.
  expect(turned('seed', 'cw')).toMatchObject({ rect: { x: 0.04, w: 0.42 }, origin: 'seed' })
})

test('boxes are remembered for each layout, and damaged or outdated ones forgotten', () => {
  const stored = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
    removeItem: (key: string) => stored.delete(key),
  })
  saveRedactionBox('eu-zb', remembered({ at: 5 }))
  saveRedactionBox('ch-fz', remembered({ v: 3, at: 9 }))
  // The newest time over both layouts counts, so 9 wins over 5.
  expect(getRedactionBoxSavedAt()).toBe(9)
  clearRedactionBox('ch-fz')
  expect(readRedactionBoxes()).toEqual({ 'eu-zb': remembered({ at: 5 }) })
  // Saving does not check the version; the box is dropped on reading, since this layout expects 3.
  saveRedactionBox('ch-fz', remembered({ v: 2 }))
  expect(readRedactionBoxes()).not.toHaveProperty('ch-fz')
  clearRedactionBox()
  expect(stored.size).toBe(0)
})

test('who is near the border chooses between Swiss and European documents', () => {
  expect(getScanOriginOptions('DE', 'fahrzeugausweis')).toEqual({ origin: 'eu', showToggle: true })
  expect(getScanOriginOptions('CH', 'vin').showToggle).toBe(false)
  expect(getScanOriginOptions('AU', 'fahrzeugausweis').showToggle).toBe(false)
  expect(resolveScanRegion('eu', 'CH', true)).toBe('EU')
  expect(resolveScanRegion('ch', 'DE', true)).toBe('CH')
  // Without the toggle the chosen origin is ignored and the region passes through unchanged.
  expect(resolveScanRegion('ch', 'AU', false)).toBe('AU')
})

test('odd sizes and boxes break nothing', () => {
  expect(containFit({ width: 200, height: 100 }, { width: 100, height: 100 })).toEqual({
    w: 100,
    h: 50,
    offsetX: 0,
    offsetY: 25,
  })
  // A picture without a size cannot be scaled, so the whole box is returned.
  expect(containFit({ width: 0, height: 0 }, { width: 10, height: 10 }).w).toBe(10)
  // Both limits are inclusive: the least width and height pass, and so does an edge 0.001 outside
  // the photo.
  expect(validateRedactionRect(rect(-0.001, 0, 0.12, 0.06))).toBeUndefined()
})
