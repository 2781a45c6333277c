import { zlibSync } from 'fflate'
import { bytesToBase64 } from './base64'
import { joinBytes } from './joinBytes'

type Colour = readonly [red: number, green: number, blue: number]

const SIGNATURE = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]
/** Four bits for a pixel. */
const MOST_COLOURS = 16

const CHECKSUMS = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte
  for (let bit = 0; bit < 8; bit += 1) value = value & 1 ? 0xedb88320 ^ (value >>> 1) : value >>> 1
  return value
})

const checksum = (bytes: Uint8Array) =>
  ~bytes.reduce((sum, byte) => (CHECKSUMS[(sum ^ byte) & 255] ?? 0) ^ (sum >>> 8), -1)

function chunk(name: string, content: ArrayLike<number>) {
  const bytes = new Uint8Array(content.length + 12)
  const view = new DataView(bytes.buffer)
  view.setUint32(0, content.length)
  bytes.set(new TextEncoder().encode(name), 4)
  bytes.set(content, 8)
  view.setInt32(content.length + 8, checksum(bytes.subarray(4, content.length + 8)))
  return bytes
}

function header(width: number, height: number) {
  const bytes = new Uint8Array(13)
  const view = new DataView(bytes.buffer)
  view.setUint32(0, width)
  view.setUint32(4, height)
  const [bitsOfPixel, withPalette] = [4, 3]
  bytes.set([bitsOfPixel, withPalette], 8)
  return bytes
}

/** Two pixels a byte; each row begins with how it is filtered: not at all. */
function packRows(pixels: ArrayLike<number>, width: number, height: number) {
  const length = 1 + Math.ceil(width / 2)
  const packed = new Uint8Array(length * height)
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      const place = y * length + 1 + (x >> 1)
      packed[place] = (packed[place] ?? 0) | ((pixels[y * width + x] ?? 0) << (x % 2 ? 0 : 4))
    }
  }
  return packed
}

/**
 * A PNG of a few colours as a data URL: a quarter of what a canvas makes of the same picture. Each
 * pixel is the place of its colour.
 */
export function palettePngUrl(
  pixels: ArrayLike<number>,
  width: number,
  colours: readonly Colour[],
) {
  if (colours.length > MOST_COLOURS) throw new Error('Too many colours')
  const height = pixels.length / width
  const bytes = joinBytes([
    Uint8Array.from(SIGNATURE),
    chunk('IHDR', header(width, height)),
    chunk('PLTE', colours.flat()),
    chunk('IDAT', zlibSync(packRows(pixels, width, height), { level: 9 })),
    chunk('IEND', []),
  ])
  return `data:image/png;base64,${bytesToBase64(bytes)}`
}
