import { palettePngUrl } from '../utils/palettePng'

/** As wide as it is ever printed. */
const MOST_PIXELS = 600
const MARGIN = 4
/** Between paper and ink. With fewer the lines have steps, and with more the image grows. */
const SHADES = 4

const WHITE = 255

type Pixels = { data: Uint8ClampedArray; width: number; height: number }

/** The part of a white area on which something is drawn. Nothing for an empty one. */
export function findDrawnPart({ data, width, height }: Pixels) {
  let [left, top, right, bottom] = [width, height, -1, -1]
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      if ((data[(y * width + x) * 4] ?? WHITE) > WHITE - WHITE / SHADES / 2) continue
      left = Math.min(left, x)
      right = Math.max(right, x)
      top = Math.min(top, y)
      bottom = y
    }
  }
  if (bottom < 0) return undefined
  const [x, y] = [Math.max(0, left - MARGIN), Math.max(0, top - MARGIN)]
  return {
    x,
    y,
    width: Math.min(width, right + 1 + MARGIN) - x,
    height: Math.min(height, bottom + 1 + MARGIN) - y,
  }
}

/** How much ink there is on each pixel, in steps. */
const readShades = ({ data }: Pixels, darkest: number) =>
  Uint8Array.from({ length: data.length / 4 }, (_, pixel) => {
    const ink = (WHITE - (data[pixel * 4] ?? WHITE)) / (WHITE - darkest)
    return Math.min(SHADES, Math.round(ink * SHADES))
  })

/** What is drawn with the ink on a white area, as a small PNG without the empty paper around it. */
export function readDrawnLines(area: HTMLCanvasElement, ink: readonly [number, number, number]) {
  const drawn = area.getContext('2d')?.getImageData(0, 0, area.width, area.height)
  const part = drawn && findDrawnPart(drawn)
  const image = document.createElement('canvas')
  const context = image.getContext('2d', { alpha: false })
  if (!part || !context) return area.toDataURL()
  const scale = Math.min(1, MOST_PIXELS / part.width)
  image.width = Math.round(part.width * scale)
  image.height = Math.ceil(part.height * scale)
  context.imageSmoothingQuality = 'high'
  context.fillStyle = 'white'
  context.fillRect(0, 0, image.width, image.height)
  const { x, y, width, height } = part
  context.drawImage(area, x, y, width, height, 0, 0, image.width, image.height)
  const lines = context.getImageData(0, 0, image.width, image.height)
  const [red, green, blue] = ink
  const mix = (colour: number, shade: number) =>
    Math.round(WHITE + ((colour - WHITE) * shade) / SHADES)
  const colours = Array.from({ length: SHADES + 1 }, (_, shade) => {
    return [mix(red, shade), mix(green, shade), mix(blue, shade)] as const
  })
  return palettePngUrl(readShades(lines, red), image.width, colours)
}
