import { loadImage, rotateImageDataUrlQuarters } from '../../host/photos/imageTools'
import { computeScanCropFromFractions } from '../geometry/cropOutput'
import type { Size, Turn } from '../geometry/rects'
import type { Frames } from './frames'

/** A photo as it is shown, with the file from which each turn begins anew. */
export type ScanPhoto = Size & { image: HTMLImageElement; loadedUrl: string; quarters: number }

const QUALITY = 0.85

/** As the browser shows it, turned by what the camera has noted. */
async function show(url: string, loadedUrl: string, quarters: number): Promise<ScanPhoto> {
  const image = await loadImage(url, 'The photo could not be read')
  const { naturalWidth: width, naturalHeight: height } = image
  return { image, width, height, loadedUrl, quarters }
}

/** Throws for what the browser can't show. Whoever has done with the photo releases `loadedUrl`. */
export async function loadScanPhoto(file: File) {
  const url = URL.createObjectURL(file)
  try {
    return await show(url, url, 0)
  } catch (failure) {
    URL.revokeObjectURL(url)
    throw failure
  }
}

export async function turnScanPhoto({ loadedUrl, quarters }: ScanPhoto, turn: Turn) {
  const next = (quarters + (turn === 'cw' ? 1 : 3)) % 4
  if (next === 0) return show(loadedUrl, loadedUrl, 0)
  const { dataUrl } = await rotateImageDataUrlQuarters(loadedUrl, next)
  return show(dataUrl, loadedUrl, next)
}

/** What leaves the house: drawn anew, so that neither place nor time of the photo go along. */
export function buildScanImage({ image, width, height }: ScanPhoto, frames: Frames) {
  const { crop, box, isWhole } = frames
  const output = computeScanCropFromFractions({
    crop: crop.rect,
    redactRects: box ? [box.rect] : [],
    useFullImage: isWhole,
    width,
    height,
  })
  const { canvasW, canvasH, source, fills } = output
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: canvasW, height: canvasH })
  const context = canvas.getContext('2d')
  if (!context) throw new Error('No canvas')
  context.imageSmoothingQuality = 'high'
  // A JPEG shows what is transparent as black.
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvasW, canvasH)
  context.drawImage(image, source.sx, source.sy, source.sw, source.sh, 0, 0, canvasW, canvasH)
  context.fillStyle = '#dc2626'
  for (const { x, y, w, h } of fills) context.fillRect(x, y, w, h)
  return { dataUrl: canvas.toDataURL('image/jpeg', QUALITY), redactionApplied: fills.length > 0 }
}
