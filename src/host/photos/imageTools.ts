import { PHOTO_QUALITY_PRESETS } from '../../engine/photoBudget'
import { host as german } from '../../locales/de/host'
import { bytesToBase64 } from '../../utils/base64'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { blobToDataUrl, shortSha256HexOfBytes, sniffImageType } from './imageBytes'

export const COMPRESSION_PRESETS = {
  ...PHOTO_QUALITY_PRESETS,
  preview: { maxDimension: 1000, quality: 0.6 },
}
export type CompressionPreset = keyof typeof COMPRESSION_PRESETS

export type CompressedImage = {
  dataUrl: string
  /** The JPEG. */
  bytes: Uint8Array<ArrayBuffer>
  /** First 16 hex digits of the SHA-256 of the bytes. */
  contentHash: string
  sizeBytes: number
}

const ROTATION_QUALITY = 0.85
const BRANDING = { maxSide: 800, quality: 0.85, maxPngDataUrlLength: 300_000 }

export async function loadImage(url: string, failureText: string) {
  const image = new Image()
  image.src = url
  try {
    await image.decode()
  } catch {
    throw new Error(failureText)
  }
  return image
}

async function loadImageFile(file: File) {
  const url = URL.createObjectURL(file)
  try {
    return await loadImage(url, fillPlaceholders(german.hostImageUnread, { name: file.name }))
  } finally {
    URL.revokeObjectURL(url)
  }
}

type Size = { width: number; height: number }

/** Never enlarges. */
function fitInto(maxSide: number, { width, height }: Size): Size {
  const longest = Math.max(width, height)
  if (longest <= maxSide) return { width, height }
  const scaled = (side: number) => Math.max(1, Math.round((side * maxSide) / longest))
  return { width: scaled(width), height: scaled(height) }
}

type Drawing = Size & { background?: string; draw: (context: CanvasRenderingContext2D) => void }

function drawCanvas({ width, height, background, draw }: Drawing) {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  const context = canvas.getContext('2d')
  if (!context) throw new Error('Canvas-Kontext nicht verfügbar')
  if (background) {
    context.fillStyle = background
    context.fillRect(0, 0, width, height)
  }
  context.imageSmoothingQuality = 'high'
  draw(context)
  return canvas
}

async function encode(canvas: HTMLCanvasElement, type: string, quality?: number) {
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality))
  if (!blob) throw new Error('Canvas.toBlob lieferte kein Ergebnis')
  return blob
}

/** On white, since a JPEG shows what is transparent as black. */
const encodeJpeg = (drawing: Drawing, quality: number) =>
  encode(drawCanvas({ ...drawing, background: 'white' }), 'image/jpeg', quality)

async function compressedImage(jpeg: Blob): Promise<CompressedImage> {
  const bytes = new Uint8Array(await jpeg.arrayBuffer())
  return {
    dataUrl: `data:image/jpeg;base64,${bytesToBase64(bytes)}`,
    bytes,
    contentHash: await shortSha256HexOfBytes(bytes),
    sizeBytes: bytes.length,
  }
}

const scaledDrawing = (image: HTMLImageElement, maxSide: number): Drawing => {
  const size = fitInto(maxSide, { width: image.naturalWidth, height: image.naturalHeight })
  return { ...size, draw: (context) => context.drawImage(image, 0, 0, size.width, size.height) }
}

export async function compressImage(file: File, preset: CompressionPreset = 'standard') {
  const { maxDimension, quality } = COMPRESSION_PRESETS[preset]
  const image = await loadImageFile(file)
  return compressedImage(await encodeJpeg(scaledDrawing(image, maxDimension), quality))
}

/** Clockwise; a negative number turns the other way. */
export async function rotateImageDataUrlQuarters(dataUrl: string, quarters: number) {
  const turns = ((Math.trunc(quarters) % 4) + 4) % 4
  const image = await loadImage(dataUrl, 'Bild konnte nicht für Rotation geladen werden')
  const { naturalWidth: width, naturalHeight: height } = image
  const size = turns % 2 === 0 ? { width, height } : { width: height, height: width }
  const draw = (context: CanvasRenderingContext2D) => {
    context.translate(size.width / 2, size.height / 2)
    context.rotate((turns * Math.PI) / 2)
    context.drawImage(image, -width / 2, -height / 2)
  }
  return compressedImage(await encodeJpeg({ ...size, draw }, ROTATION_QUALITY))
}

export const rotateImageDataUrlClockwise90 = (dataUrl: string) =>
  rotateImageDataUrlQuarters(dataUrl, 1)

async function isPngFile(file: File) {
  const type = sniffImageType(new Uint8Array(await file.slice(0, 12).arrayBuffer()))
  if (!type && !file.type.startsWith('image/'))
    throw new Error(fillPlaceholders(german.hostNoImage, { name: file.name }))
  return type ? type === 'png' : file.type === 'image/png'
}

/** A logo or certificate: small enough for every document, transparent as long as that is cheap. */
export async function compressBrandingImage(file: File) {
  const isPng = await isPngFile(file)
  const drawing = scaledDrawing(await loadImageFile(file), BRANDING.maxSide)
  if (isPng) {
    const dataUrl = await blobToDataUrl(await encode(drawCanvas(drawing), 'image/png'))
    if (dataUrl.length <= BRANDING.maxPngDataUrlLength) return dataUrl
  }
  return blobToDataUrl(await encodeJpeg(drawing, BRANDING.quality))
}

/** Never enlarged. A JPEG stays one; other images keep what is transparent. */
export async function shrinkLogo(dataUrl: string, max: Size) {
  const image = await loadImage(dataUrl, 'logo decode failed')
  const { naturalWidth, naturalHeight } = image
  const factor = Math.min(1, max.width / naturalWidth, max.height / naturalHeight)
  const width = Math.max(1, Math.round(naturalWidth * factor))
  const height = Math.max(1, Math.round(naturalHeight * factor))
  const canvas = drawCanvas({
    width,
    height,
    draw: (context) => context.drawImage(image, 0, 0, width, height),
  })
  const isJpeg = /^data:image\/jpe?g/i.test(dataUrl)
  return isJpeg ? encode(canvas, 'image/jpeg', BRANDING.quality) : encode(canvas, 'image/png')
}
