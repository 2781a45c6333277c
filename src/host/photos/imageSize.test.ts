import { expect, test } from 'vitest'
import { pngHead } from '../testing/imageHeads'
import { hasTooManyPixels } from './imageSize'

const decode = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))

/** Start of a frame of so many pixels; the first one is that of the picture. */
const frame = (mark: number, width: number, height: number) =>
  [0xff, mark, 0, 17, 8, height >> 8, height & 255, width >> 8, width & 255, 3].concat(Array(9))

const thumbnail = [0xff, 0xd8, ...frame(0xc0, 9000, 9000)]

/** All are 40 wide and 30 high. */
test.each([
  ['PNG', pngHead(40, 30)],
  ['JPEG', Uint8Array.of(0xff, 0xd8, ...frame(0xc0, 40, 30))],
  [
    'JPEG with a thumbnail and fill bytes',
    Uint8Array.of(
      ...[0xff, 0xd8, 0xff, 0xe1, 0, thumbnail.length + 2, ...thumbnail],
      ...[0xff, 0xff, 0xc4, 0, 4, 1, 2, 7, ...frame(0xc2, 40, 30)],
    ),
  ],
  ['GIF', decode('R0lGODlhKAAeAAAAAA==')],
  [
    'GIF whose first frame is larger than its head says',
    Uint8Array.of(
      ...[...'GIF89a'].map((letter) => letter.charCodeAt(0)),
      ...[1, 0, 1, 0, 0x80, 0, 0, 0, 0, 0, 0, 0, 0, 0x21, 0xf9, 1, 9, 0],
      ...[0x2c, 10, 0, 10, 0, 30, 0, 20, 0, 0],
    ),
  ],
  ['WebP', decode('UklGRjQAAABXRUJQVlA4ICgAAADwAgCdASooAB4AP3G402I0ryqmJWgCkC4JaQAAKUNt8AA=')],
  ['lossless WebP', decode('UklGRh4AAABXRUJQVlA4TBEAAAAvJ0AHAAfQ//73v/+BiOh/AAA=')],
  ['WebP with further parts', decode('UklGRhYCAABXRUJQVlA4WAoAAAAgAAAAJwAAHQAAVlA4ICgAAADw')],
])('the head of a %s tells how many pixels it has', (_, bytes) => {
  expect([1199, 1200].map((most) => hasTooManyPixels(bytes, most))).toEqual([true, false])
})

test('what was cut off has none', () => {
  const whole = pngHead(40_000, 40_000)
  expect(hasTooManyPixels(whole)).toBe(true)
  const jpeg = Uint8Array.of(0xff, 0xd8, ...frame(0xc0, 40_000, 40_000))
  for (let length = 0; length < 12; length += 1) {
    expect(hasTooManyPixels(whole.subarray(0, length))).toBe(false)
    expect(hasTooManyPixels(jpeg.subarray(0, length))).toBe(false)
  }
})
