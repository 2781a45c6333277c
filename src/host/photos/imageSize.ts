import { sniffImageType } from './imageBytes'

/** Whoever looks at a picture needs four bytes for each, whatever little the file takes. */
const MOST_PIXELS = 100_000_000

/** Some phones take such photos, and send them whole where their browser can't shrink them. */
export const MOST_PHONE_PIXELS = 200_000_000

const latin = (bytes: Uint8Array, from: number, to: number) =>
  String.fromCharCode(...bytes.subarray(from, to))

export const isWebP = (bytes: Uint8Array) =>
  latin(bytes, 0, 4) === 'RIFF' && latin(bytes, 8, 12) === 'WEBP'

/** Start of a frame; the others of this range are tables. */
const isFrame = (marker: number) =>
  marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)

/** Marks without a length. */
const isBare = (marker: number) => marker === 1 || (marker >= 0xd0 && marker <= 0xd8)

/** Decoders skip what stands between two segments, and so does this. */
function countJpegPixels(bytes: Uint8Array, view: DataView) {
  for (let at = 2; at < bytes.length - 9; ) {
    const marker = bytes[at + 1] ?? 0
    if (bytes[at] !== 0xff || marker === 0 || marker === 0xff) at += 1
    else if (isFrame(marker)) return view.getUint16(at + 5) * view.getUint16(at + 7)
    else if (isBare(marker)) at += 2
    else at += 2 + Math.max(2, view.getUint16(at + 2))
  }
  return 0
}

function countWebPPixels(bytes: Uint8Array, view: DataView) {
  if (bytes.length < 30) return 0
  const kind = latin(bytes, 12, 16)
  const side = (at: number) => 1 + (view.getUint32(at - 1, true) >>> 8)
  if (kind === 'VP8X') return side(24) * side(27)
  if (kind === 'VP8 ') {
    return (view.getUint16(26, true) & 0x3fff) * (view.getUint16(28, true) & 0x3fff)
  }
  const packed = view.getUint32(21, true)
  return kind === 'VP8L' ? (1 + (packed & 0x3fff)) * (1 + ((packed >>> 14) & 0x3fff)) : 0
}

/** Browsers make the picture as large as its first frame, whatever its head says. */
function countGifPixels(bytes: Uint8Array, view: DataView) {
  if (bytes.length < 13) return 0
  const colors = bytes[10] ?? 0
  let at = 13 + (colors & 0x80 ? 6 << (colors & 7) : 0)
  while (bytes[at] === 0x21) {
    at += 2
    while (bytes[at]) at += 1 + (bytes[at] ?? 0)
    at += 1
  }
  const hasFrame = bytes[at] === 0x2c && at + 9 <= bytes.length
  const side = (head: number, start: number) =>
    Math.max(
      view.getUint16(head, true),
      hasFrame ? view.getUint16(at + start, true) + view.getUint16(at + start + 4, true) : 0,
    )
  return side(6, 1) * side(8, 3)
}

/** As the head of the file tells; 0 where nobody could draw it. */
function countPixels(bytes: Uint8Array) {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
  const type = sniffImageType(bytes)
  if (type === 'jpeg') return countJpegPixels(bytes, view)
  if (type === 'png') return bytes.length < 24 ? 0 : view.getUint32(16) * view.getUint32(20)
  if (latin(bytes, 0, 4) === 'GIF8') return countGifPixels(bytes, view)
  return isWebP(bytes) ? countWebPPixels(bytes, view) : 0
}

/** A file of a few kilobytes can unpack to more than the device has. */
export const hasTooManyPixels = (bytes: Uint8Array, most = MOST_PIXELS) => countPixels(bytes) > most
