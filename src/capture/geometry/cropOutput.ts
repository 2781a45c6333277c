import type { ScanKind } from '../../host/scan/buildScanRequest'
import {
  type BoxOrigin,
  fractionRectToPixels,
  type Orientation,
  type Rect,
  type Size,
  type Turn,
} from './rects'
import { followTurn, isGuess } from './redactionBox'

/** Enough to read every field, and small enough for every provider. */
export const SCAN_OUTPUT_MAX_EDGE = 2048

/** A narrower frame was drawn by a slip of the finger. */
const MIN_CROP = 8

/** A VIN is one line in the middle; a document fills the photo. */
export const defaultScanCropRect = (mode: ScanKind): Rect =>
  mode === 'vin' ? { x: 0.1, y: 0.35, w: 0.8, h: 0.3 } : { x: 0.02, y: 0.02, w: 0.96, h: 0.96 }

export function reseedCropOnRotate(
  rect: Rect,
  origin: BoxOrigin,
  before: Orientation,
  turn: Turn,
  mode: ScanKind,
) {
  if (!isGuess(origin, before)) return followTurn(rect, origin, turn)
  return { rect: defaultScanCropRect(mode), origin }
}

export type ScanOutput = {
  canvasW: number
  canvasH: number
  /** The part of the photo that is drawn, in its own pixels. */
  source: { sx: number; sy: number; sw: number; sh: number }
  /** What is painted over, in pixels of the output. */
  fills: Rect[]
}

type CropArguments = {
  /** In pixels of the displayed photo, as the boxes are. */
  crop: Rect
  redactRects: readonly Rect[]
  useFullImage: boolean
  natW: number
  natH: number
  displayW: number
  displayH: number
  maxEdge: number
}

export function computeCropAndRedaction(args: CropArguments): ScanOutput {
  const { natW, natH, displayW, displayH, maxEdge } = args
  if (!(natW > 0 && natH > 0)) {
    const source = { sx: 0, sy: 0, sw: Math.max(1, natW || 0), sh: Math.max(1, natH || 0) }
    return { canvasW: 1, canvasH: 1, source, fills: [] }
  }
  const isShown = displayW > 0 && displayH > 0
  const scale = isShown ? { x: natW / displayW, y: natH / displayH } : { x: 1, y: 1 }
  const toPhoto = ({ x, y, w, h }: Rect) => fractionRectToPixels({ x, y, w, h }, scale.x, scale.y)
  const { crop } = args
  const isCropped = !args.useFullImage && isShown && crop.w > MIN_CROP && crop.h > MIN_CROP
  const source = isCropped
    ? clampInto(toPhoto(crop), { width: natW, height: natH })
    : { sx: 0, sy: 0, sw: natW, sh: natH }
  const longest = Math.max(source.sw, source.sh)
  const shrink = Number.isFinite(maxEdge) && longest > maxEdge ? maxEdge / longest : 1
  const canvasW = Math.max(1, Math.round(source.sw * shrink))
  const canvasH = Math.max(1, Math.round(source.sh * shrink))
  const fills = args.redactRects
    .filter((rect) => rect.w > 0 && rect.h > 0)
    .map((rect) => {
      const { x, y, w, h } = toPhoto(rect)
      const moved = { x: x - source.sx, y: y - source.sy, w, h }
      return fractionRectToPixels(moved, canvasW / source.sw, canvasH / source.sh)
    })
    .map((rect) => coverWholePixels(rect, canvasW, canvasH))
    .filter(({ w, h }) => w > 0 && h > 0)
  return { canvasW, canvasH, source, fills }
}

function clampInto({ x, y, w, h }: Rect, { width, height }: Size): ScanOutput['source'] {
  const sx = Math.min(Math.max(0, x), width - 1)
  const sy = Math.min(Math.max(0, y), height - 1)
  const within = (length: number, room: number) => Math.min(Math.max(1, length), room)
  return { sx, sy, sw: within(w, width - sx), sh: within(h, height - sy) }
}

/** A pixel that is covered in part would still show a shade of the name. */
function coverWholePixels({ x, y, w, h }: Rect, width: number, height: number): Rect {
  const left = Math.max(0, Math.floor(x))
  const top = Math.max(0, Math.floor(y))
  const right = Math.min(width, Math.ceil(x + w))
  const bottom = Math.min(height, Math.ceil(y + h))
  return { x: left, y: top, w: right - left, h: bottom - top }
}

type FractionArguments = {
  crop: Rect
  redactRects: readonly Rect[]
  useFullImage: boolean
} & Size

/** Frames are kept as fractions, so that they hold on every screen. */
export function computeScanCropFromFractions({
  crop,
  redactRects,
  useFullImage,
  width,
  height,
}: FractionArguments): ScanOutput {
  const toPixels = (rect: Rect) => fractionRectToPixels(rect, width, height)
  return computeCropAndRedaction({
    crop: toPixels(crop),
    redactRects: redactRects.map(toPixels),
    useFullImage,
    natW: width,
    natH: height,
    displayW: width,
    displayH: height,
    maxEdge: SCAN_OUTPUT_MAX_EDGE,
  })
}
