import { db } from '../../storage/database'
import { shortSha256Hex } from '../../utils/sha256'
import { readVaultFileAsBlob } from '../workFolder/vaultFiles'
import { blobToDataUrl } from './imageBytes'
import type { CompressionPreset } from './imageTools'

/**
 * Photos as they were last shown, for hosts that cannot show files directly, and smaller ones for
 * documents. Losing them loses nothing, so nothing here throws.
 */

export const PHOTO_CACHE_MAX_BYTES = 50 * 1024 * 1024

const ignoreFailure = () => undefined

/** Nothing when the bytes are known to be those of another version of the photo. */
async function readEntry(path: string | undefined, contentHash: string | undefined) {
  const entry = path && (await db.photoBlobCache.get(path).catch(ignoreFailure))
  if (!entry || (contentHash && entry.contentHash && entry.contentHash !== contentHash)) return null
  db.photoBlobCache.update(path, { lastAccessedMs: Date.now() }).catch(ignoreFailure)
  return entry.bytes
}

/** The caller releases the address. */
export async function getCachedPhotoUrl(path: string | undefined, contentHash?: string) {
  const bytes = await readEntry(path, contentHash)
  return bytes && URL.createObjectURL(bytes)
}

export async function getCachedDataUrl(path: string | undefined, contentHash?: string) {
  const bytes = await readEntry(path, contentHash)
  return bytes && blobToDataUrl(bytes).catch(() => null)
}

/** Those that were not looked at for the longest time go first. */
export async function evictIfOver(maxBytes: number) {
  try {
    const sizes = (await db.photoBlobCache.orderBy('byteSize').keys()) as number[]
    let total = sizes.reduce((sum, size) => sum + size, 0)
    if (total <= maxBytes) return
    for (const entry of await db.photoBlobCache.orderBy('lastAccessedMs').toArray()) {
      if (total <= maxBytes) return
      await db.photoBlobCache.delete(entry.relativePath).then(() => {
        total -= entry.byteSize
      }, ignoreFailure)
    }
  } catch {
    // The next write tries again.
  }
}

export async function cachePhotoBytes(
  relativePath: string | undefined,
  contentHash: string | undefined,
  bytes: Blob | null,
) {
  if (!relativePath || !bytes) return
  const now = Date.now()
  const entry = { relativePath, contentHash: contentHash ?? '', bytes, byteSize: bytes.size }
  await db.photoBlobCache
    .put({ ...entry, lastAccessedMs: now, createdMs: now })
    .then(() => evictIfOver(PHOTO_CACHE_MAX_BYTES))
    .catch(ignoreFailure)
}

/** Under which a smaller copy lies beside the photo itself. */
export const renderVariantKey = (path: string, preset: CompressionPreset) =>
  `__render__/${preset}/${path}`

export const cacheRenderVariant = (
  path: string,
  preset: CompressionPreset,
  contentHash: string,
  jpeg: Uint8Array<ArrayBuffer>,
) =>
  cachePhotoBytes(
    renderVariantKey(path, preset),
    contentHash,
    new Blob([jpeg], { type: 'image/jpeg' }),
  )

/** After the file has changed. */
export async function invalidatePhoto(path: string | undefined) {
  if (path) await db.photoBlobCache.delete(path).catch(ignoreFailure)
}

export async function clearPhotoCache() {
  await db.photoBlobCache.clear().catch(ignoreFailure)
}

/**
 * Another device may have turned the photo, and its file be still on its way: then the old picture would
 * be kept as the new one.
 */
export const isOfHash = async (bytes: Blob, contentHash: string) =>
  shortSha256Hex(new Uint8Array(await bytes.arrayBuffer())) === contentHash

/** An address of the photo's bytes, which the caller releases; empty when there are none. */
export async function resolveVaultPhotoUrlAsync(path: string | undefined, contentHash?: string) {
  if (!path) return ''
  const cached = await getCachedPhotoUrl(path, contentHash)
  if (cached) return cached
  const bytes = await readVaultFileAsBlob(path, 'image/jpeg')
  if (!bytes?.size) return ''
  // Without a hash nobody could tell later whether they are still the same.
  if (contentHash && (await isOfHash(bytes, contentHash))) {
    void cachePhotoBytes(path, contentHash, bytes)
  }
  return URL.createObjectURL(bytes)
}
