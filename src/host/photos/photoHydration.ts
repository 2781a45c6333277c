import type { PhotoRecord } from '../../records/types/photo'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { isAndroid } from '../detect'
import { logWarn } from '../hostLog'
import { readVaultFileAsDataUrl } from '../workFolder/vaultFiles'
import { dataUrlToBlobLocal } from './imageBytes'
import { type CompressionPreset, compressImage } from './imageTools'
import { cacheRenderVariant, getCachedDataUrl, isOfHash, renderVariantKey } from './photoBlobCache'

/** Gives photos their bytes for documents. A photo without any stays in the list as it is. */

/** Characters of a data URL; below it another compression gains nothing. */
const SMALL_ENOUGH = 100_000

export async function hydratePhotoBytes(photo: PhotoRecord): Promise<PhotoRecord> {
  if (photo.compressedDataUrl || !photo.relativePath) return photo
  const compressedDataUrl = await readVaultFileAsDataUrl(photo.relativePath, 'image/jpeg')
  return compressedDataUrl ? { ...photo, compressedDataUrl } : photo
}

/** Nothing when it is small already or cannot be compressed. */
async function compressForRender(dataUrl: string, name: string, preset: CompressionPreset) {
  const bytes = dataUrl.length < SMALL_ENOUGH ? null : dataUrlToBlobLocal(dataUrl)
  if (!bytes) return null
  const file = new File([bytes], name, { type: 'image/jpeg' })
  return compressImage(file, preset).catch(() => null)
}

/** For rendering only: the copy is never stored. */
export async function recompressInlinePhotoForRender(
  photo: PhotoRecord,
  preset: CompressionPreset,
) {
  const { compressedDataUrl = '', id } = photo
  const smaller = await compressForRender(compressedDataUrl, `${id}.jpg`, preset)
  if (!smaller) return photo
  return { ...photo, compressedDataUrl: smaller.dataUrl, contentHash: smaller.contentHash }
}

async function loadRenderVariantDataUrl(
  path: string,
  contentHash: string | undefined,
  preset: CompressionPreset,
) {
  const variant =
    contentHash && (await getCachedDataUrl(renderVariantKey(path, preset), contentHash))
  if (variant) return variant
  const whole =
    (contentHash && (await getCachedDataUrl(path, contentHash))) ||
    (await readVaultFileAsDataUrl(path, 'image/jpeg'))
  const smaller = whole && (await compressForRender(whole, 'render.jpg', preset))
  if (!smaller) return whole
  const bytes = contentHash && dataUrlToBlobLocal(whole)
  if (bytes && (await isOfHash(bytes, contentHash))) {
    void cacheRenderVariant(path, preset, contentHash, smaller.bytes)
  }
  return smaller.dataUrl
}

type RenderOptions = {
  renderPreset?: CompressionPreset
  /** Photos that are loaded at a time. */
  concurrency?: number
  useCache?: boolean
}

async function hydrateOnePhotoForRender(photo: PhotoRecord, options: RenderOptions) {
  const { renderPreset: preset, useCache } = options
  const { compressedDataUrl, relativePath, contentHash } = photo
  if (useCache && preset && !compressedDataUrl && relativePath) {
    const dataUrl = await loadRenderVariantDataUrl(relativePath, contentHash, preset)
    return dataUrl ? { ...photo, compressedDataUrl: dataUrl } : photo
  }
  const hydrated = await hydratePhotoBytes(photo)
  return preset ? recompressInlinePhotoForRender(hydrated, preset) : hydrated
}

/** A phone has memory for one photo at a time, and for small ones only. */
const usualOptions = (): RenderOptions =>
  isAndroid() ? { renderPreset: 'small', concurrency: 1 } : { concurrency: Infinity }

export async function hydratePhotosForRender(photos: PhotoRecord[], options: RenderOptions = {}) {
  const chosen = { ...usualOptions(), ...options }
  const hydrated = await mapWithConcurrency(photos, chosen.concurrency ?? Infinity, (photo) =>
    hydrateOnePhotoForRender(photo, chosen),
  )
  const missing = hydrated.filter((photo) => !photo.compressedDataUrl)
  if (missing.length > 0) {
    logWarn(
      '[photos:hydrate]',
      `${missing.length}/${photos.length} photo(s) have no resolvable bytes (missing on disk / never written / transient read miss) — kept as placeholders, not dropped`,
      missing.map((photo) => photo.relativePath || photo.id),
    )
  }
  return hydrated
}
