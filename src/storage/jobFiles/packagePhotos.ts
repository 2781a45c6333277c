import { isFiniteNumber, isRecord } from '../../engine/values'
import { dataUrlToBlobLocal, sniffImageType } from '../../host/photos/imageBytes'
import { hydratePhotoBytes } from '../../host/photos/photoHydration'
import { sanitizeFilename } from '../../records/jobFiles/fileNames'
import type { PhotoRecord } from '../../records/types/photo'
import { bytesToBase64 } from '../../utils/base64'
import { shortSha256Hex } from '../../utils/sha256'
import { stringOrEmpty } from '../../utils/texts'
import { generateUUID } from '../../utils/uuid'

export const PHOTOS_PATH = 'photos/'
export const PHOTO_INDEX_PATH = 'photos/index.json'

/** A photo as it lies in a package; `photo` describes it. */
export type PackedPhoto = { photo: PhotoRecord; content: Uint8Array<ArrayBuffer> }

/**
 * The photos as they are stored: from now on they are the originals of another workshop. One at a time,
 * since a phone has no memory for two forms of all. Those that can't be read are missing.
 */
export async function packPhotos(photos: readonly PhotoRecord[]) {
  const packed: PackedPhoto[] = []
  for (const photo of photos) {
    const { compressedDataUrl = '' } = await hydratePhotoBytes(photo)
    const image = dataUrlToBlobLocal(compressedDataUrl)
    if (image) packed.push({ photo, content: new Uint8Array(await image.arrayBuffer()) })
  }
  return packed
}

const prefixOf = (sortOrder: unknown) => `${String(sortOrder).padStart(2, '0')}_`

/** Numbered anew: by its number each photo is found again, and older lists give one twice. */
export function describePhotos(photos: readonly PackedPhoto[]) {
  return photos.map(({ photo, content }, sortOrder) => {
    const { id, estimateId, caption, originalFilename, addedAt, contentHash, rotation } = photo
    const name = sanitizeFilename(caption || originalFilename || 'photo')
    return {
      path: `${PHOTOS_PATH}${prefixOf(sortOrder)}${name}.jpg`,
      content,
      entry: {
        id,
        estimateId,
        sortOrder,
        caption,
        originalFilename,
        addedAt,
        contentHash,
        rotation,
      },
    }
  })
}

const baseName = (path: string) => path.slice(path.lastIndexOf('/') + 1)

/** The file of each described photo. Other programs number two photos alike: then each gets its own. */
export function matchPhotoFiles(index: unknown, paths: readonly string[]) {
  const left = paths.filter((path) => path.startsWith(PHOTOS_PATH) && path !== PHOTO_INDEX_PATH)
  return (Array.isArray(index) ? index : []).filter(isRecord).flatMap((entry) => {
    const prefix = prefixOf(entry.sortOrder)
    const at = left.findIndex((path) => baseName(path).startsWith(prefix))
    const [path] = at < 0 ? [] : left.splice(at, 1)
    return path === undefined ? [] : { entry, path }
  })
}

/** Nothing for a file that is no picture. */
export function readPackedPhoto(
  entry: { [name: string]: unknown },
  content: Uint8Array<ArrayBuffer>,
): PackedPhoto | undefined {
  if (!sniffImageType(content)) return undefined
  const photo: PhotoRecord = {
    id: generateUUID(),
    caption: stringOrEmpty(entry.caption),
    originalFilename: stringOrEmpty(entry.originalFilename) || 'photo.jpg',
    // Pictures are looked up by it, so it has to be that of this one.
    contentHash: shortSha256Hex(content),
  }
  if (stringOrEmpty(entry.addedAt)) photo.addedAt = stringOrEmpty(entry.addedAt)
  if (isFiniteNumber(entry.rotation)) photo.rotation = entry.rotation
  return { photo, content }
}

/** The photos as rows of a job that isn't stored yet. */
export const storablePhotos = (
  photos: readonly PackedPhoto[],
  estimateId: string,
  addedAt: string,
): PhotoRecord[] =>
  photos.map(({ photo, content }, sortOrder) => ({
    ...photo,
    estimateId,
    sortOrder,
    addedAt: photo.addedAt ?? addedAt,
    compressedDataUrl: `data:image/${sniffImageType(content)};base64,${bytesToBase64(content)}`,
  }))
