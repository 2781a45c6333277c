import { hasHostFileSystem } from '../../host/detect'
import { photoHashOf } from '../../host/photos/photoHash'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../../storage/database'
import { readStoredSettings } from '../../storage/stores/settings'
import type { FileLookup, OwnFile } from './fileLookup'

type FiledPhoto = Pick<PhotoRecord, 'id' | 'contentHash'> & { estimateId: string }

/**
 * Which photos of a backup are here already: those that came from here keep their id, and those that a
 * restore brought are known by their bytes.
 */
export async function createPhotoLookup(files: FileLookup) {
  const ids = new Set(await db.photos.toCollection().primaryKeys())
  const jobs = new Set<unknown>(await db.photos.orderBy('estimateId').uniqueKeys())
  // Elsewhere the rows hold the pictures, and all of them would take long to read.
  const areInFolder = hasHostFileSystem() && readStoredSettings().photoStorage !== 'dexie'
  let last = { jobId: '', byHash: new Map<string, OwnFile>() }

  async function toOwn({ id, estimateId, compressedDataUrl, relativePath }: PhotoRecord) {
    const isInFolder = areInFolder && !compressedDataUrl
    const isLost = isInFolder && (!relativePath || (await files.isGone(relativePath)))
    return { id, estimateId, isLost }
  }

  async function findByHash(jobId: string, hash: string) {
    if (last.jobId !== jobId) {
      const photos = await db.photos.where('estimateId').equals(jobId).toArray()
      last = { jobId, byHash: new Map() }
      for (const photo of photos) last.byHash.set(photoHashOf(photo), await toOwn(photo))
    }
    return last.byHash.get(hash)
  }

  return async ({ id, estimateId, contentHash }: FiledPhoto): Promise<OwnFile | undefined> => {
    if (ids.has(id)) {
      const photo = areInFolder ? await db.photos.get(id) : undefined
      return photo ? toOwn(photo) : { id, estimateId, isLost: false }
    }
    return contentHash && jobs.has(estimateId) ? findByHash(estimateId, contentHash) : undefined
  }
}
