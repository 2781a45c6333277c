/*
 * Paints the QR code of a rendered page into a bitmap and has jsQR decode it, so that a test can
 * compare the text a scanner would get. The dark runs of the SVG path are painted first and the
 * cross over them, because the decoder has to cope with the covered middle.
 */
import jsQR from 'jsqr'

const MODULE = 4
const QUIET = 16

/** What a bank reads from the printed page, with the cross that covers the middle of the code. */
export function readPrintedCode(page: ParentNode) {
  const code = page.querySelector('.qr-code > svg')
  const size = Number(code?.getAttribute('viewBox')?.split(' ')[2])
  if (!code || !size) return undefined
  const width = size * MODULE + 2 * QUIET
  const pixels = new Uint8ClampedArray(width * width * 4).fill(255)
  const paint = (left: number, top: number, right: number, bottom: number, shade: number) => {
    for (let y = Math.round(top * MODULE); y < Math.round(bottom * MODULE); y++) {
      const row = (y + QUIET) * width + QUIET
      const [start, end] = [left, right].map((x) => (row + Math.round(x * MODULE)) * 4)
      pixels.fill(shade, start, end)
    }
  }
  const drawn = code.querySelector('path')?.getAttribute('d') ?? ''
  // A run such as M3 5h4 blackens modules 3 to 6 of row 5. Path commands in another form are not
  // matched and stay white.
  for (const [, x, y, length] of drawn.matchAll(/M(\d+) (\d+)h(\d+)/g)) {
    paint(Number(x), Number(y), Number(x) + Number(length), Number(y) + 1, 0)
  }
  const middle = size / 2
  // Half the width of the cross: a code 46 units wide gives 3.5, so the white square runs from
  // 19.5 to 26.5.
  const cross = (size * 7) / 46 / 2
  for (const [half, shade] of [
    [cross, 255],
    [cross * 0.85, 0],
  ] as const) {
    paint(middle - half, middle - half, middle + half, middle + half, shade)
  }
  return jsQR(pixels, width, width)?.data
}
