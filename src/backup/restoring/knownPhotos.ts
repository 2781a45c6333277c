import { db } from '../../data/database'
import type { PhotoRecord } from '../../data/records/photo'
import { photoHashOf } from '../../host/photos/photoHash'

type FiledPhoto = Pick<PhotoRecord, 'id' | 'contentHash'> & { estimateId: string }

/**
 * Which photos of a backup are here already: those that came from here keep their id, and those that a
 * restore brought are known by their bytes.
 */
export async function createPhotoLookup() {
  const ids = new Set(await db.photos.toCollection().primaryKeys())
  const jobs = new Set<unknown>(await db.photos.orderBy('estimateId').uniqueKeys())
  let last = { jobId: '', hashes: new Set<string>() }

  async function hashesOf(jobId: string) {
    if (last.jobId !== jobId) {
      const photos = await db.photos.where('estimateId').equals(jobId).toArray()
      last = { jobId, hashes: new Set(photos.map(photoHashOf)) }
    }
    return last.hashes
  }

  return async ({ id, estimateId, contentHash }: FiledPhoto) =>
    ids.has(id) ||
    (Boolean(contentHash) &&
      jobs.has(estimateId) &&
      (await hashesOf(estimateId)).has(contentHash ?? ''))
}
