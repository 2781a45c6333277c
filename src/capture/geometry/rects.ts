export type Size = { width: number; height: number }

/** In pixels, or as fractions of a picture's width and height. */
export type Rect = { x: number; y: number; w: number; h: number }

export type Turn = 'cw' | 'ccw'

export type Orientation = 'portrait' | 'landscape'

/** Who placed a frame: the system, the user, or a quarter turn that it followed. */
export type BoxOrigin = 'seed' | 'user' | 'turned'

export const getImageOrientation = (width: number, height: number): Orientation =>
  height > width ? 'portrait' : 'landscape'

export const pixelRectToFraction = ({ x, y, w, h }: Rect, width: number, height: number): Rect =>
  width > 0 && height > 0
    ? { x: x / width, y: y / height, w: w / width, h: h / height }
    : { x: 0, y: 0, w: 0, h: 0 }

export const fractionRectToPixels = (
  { x, y, w, h }: Rect,
  width: number,
  height: number,
): Rect => ({
  x: x * width,
  y: y * height,
  w: w * width,
  h: h * height,
})

/** Where a part of the picture lies once the picture was turned by a quarter. */
export const rotateFractionRect = ({ x, y, w, h }: Rect, turn: Turn): Rect =>
  turn === 'cw' ? { x: 1 - (y + h), y: x, w: h, h: w } : { x: y, y: 1 - (x + w), w: h, h: w }

/** A picture centred in a box, whole and as large as it fits. */
export function containFit(image: Size, box: Size) {
  const sides = [image.width, image.height, box.width, box.height]
  if (sides.some((side) => !(side > 0))) {
    return { w: Math.max(0, box.width), h: Math.max(0, box.height), offsetX: 0, offsetY: 0 }
  }
  const scale = Math.min(box.width / image.width, box.height / image.height)
  const [w, h] = [image.width * scale, image.height * scale]
  return { w, h, offsetX: (box.width - w) / 2, offsetY: (box.height - h) / 2 }
}
