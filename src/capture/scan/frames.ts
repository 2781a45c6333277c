import type { ScanKind } from '../../host/scan/buildScanRequest'
import { defaultScanCropRect, reseedCropOnRotate } from '../geometry/cropOutput'
import {
  type BoxOrigin,
  getImageOrientation,
  type Rect,
  type Size,
  type Turn,
} from '../geometry/rects'
import {
  isGuess,
  type OfferedBox,
  reseedRedactionBox,
  resolveRedactionBox,
  validateRedactionRect,
} from '../geometry/redactionBox'
import type { RedactionMemory } from '../geometry/redactionMemory'

/** What the frames depend on besides the photo. */
export type ScanLayout = {
  mode: ScanKind
  /** By whose documents the photo is read. */
  region: string | undefined
  memory: RedactionMemory
}

export type RedBox = OfferedBox & { origin: BoxOrigin }

/** What is sent of a photo. All frames are fractions of it. */
export type Frames = {
  crop: { rect: Rect; origin: BoxOrigin }
  /** Only on documents: a VIN plate names nobody. */
  box?: RedBox
  isWhole: boolean
  /** The user has put the red box where it belongs. */
  isBoxPlaced: boolean
  /** The photo was turned since he looked at the red box. */
  isTurned: boolean
}

const orientationOf = ({ width, height }: Size) => getImageOrientation(width, height)

export const isOnSide = (photo: Size) => orientationOf(photo) === 'portrait'

const placed = (offered: OfferedBox): RedBox => ({
  ...offered,
  origin: offered.source === 'remembered' ? 'user' : 'seed',
})

const offerBox = ({ region, memory }: ScanLayout, photo: Size) =>
  placed(resolveRedactionBox(memory, region, orientationOf(photo)))

export function beginFrames(layout: ScanLayout, photo: Size): Frames {
  const isVin = layout.mode === 'vin'
  return {
    crop: { rect: defaultScanCropRect(layout.mode), origin: 'seed' },
    ...(!isVin && { box: offerBox(layout, photo) }),
    isWhole: !isVin,
    isBoxPlaced: false,
    isTurned: false,
  }
}

/** For documents of another layout, unless the user knows better. */
export const followLayout = (frames: Frames, layout: ScanLayout, photo: Size): Frames =>
  frames.box && !frames.isBoxPlaced ? { ...frames, box: offerBox(layout, photo) } : frames

export const dragCrop = (frames: Frames, rect: Rect): Frames => ({
  ...frames,
  crop: { rect, origin: 'user' },
})

export const dragBox = (frames: Frames, rect: Rect): Frames =>
  frames.box ? { ...frames, box: { ...frames.box, rect, origin: 'user' }, isTurned: false } : frames

/** Only a place on a photo lying flat, and large enough, is one to go by. */
export function releaseBox(frames: Frames, photo: Size): Frames {
  const { box } = frames
  if (!box || isOnSide(photo) || validateRedactionRect(box.rect)) return frames
  const { rejected: _settled, ...kept } = box
  return { ...frames, box: kept, isBoxPlaced: true }
}

/** `photo` as it lay before the turn. */
export function turnFrames(frames: Frames, layout: ScanLayout, photo: Size, turn: Turn): Frames {
  const before = orientationOf(photo)
  const { crop, box } = frames
  const turned = { ...frames, isTurned: true }
  turned.crop = reseedCropOnRotate(crop.rect, crop.origin, before, turn, layout.mode)
  if (!box) return turned
  const { offered, rect, origin } = reseedRedactionBox({ ...box, ...layout, before, turn })
  turned.box = offered ? placed(offered) : { ...box, rect, origin }
  return turned
}

/** On a photo lying on its side the red box covers anything but the holder, until somebody has moved it. */
export const isBoxAstray = ({ box }: Frames, photo: Size) =>
  box !== undefined && isGuess(box.origin, orientationOf(photo))

/** Whether the user should look twice at the place of the red box. */
export const isBoxDoubtful = ({ box, isBoxPlaced }: Frames, photo: Size) =>
  isOnSide(photo) || (box?.source === 'remembered' && !isBoxPlaced)

/** The place is, or will be, there for the next document. */
export const isBoxKept = ({ box, isBoxPlaced }: Frames) =>
  isBoxPlaced || box?.source === 'remembered'
