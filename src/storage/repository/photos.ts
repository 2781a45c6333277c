import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../database'
import { isQuotaExceededError, QuotaExceededWriteError } from '../quotaErrors'
import {
  changeAttachedRows,
  deleteAttachedRow,
  listAttachedRows,
  putAttachedRow,
  replaceAttachedRows,
} from './attachedRows'
import { softRead } from './softRead'

/** Photos are what fills a device; callers then keep them in the work folder alone. */
export async function tellingQuota<Result>(write: () => PromiseLike<Result>) {
  try {
    return await write()
  } catch (failure) {
    throw isQuotaExceededError(failure) ? new QuotaExceededWriteError('photos', failure) : failure
  }
}

/** Empty also when the read fails: never replace a job's photos by what this gave. */
export const getPhotosForEstimate = (jobId: string) => listAttachedRows(db.photos, jobId)

export const getAllPhotos = () => softRead(() => db.photos.toArray(), [])

export const countPhotos = () => db.photos.count()

/** One row at a time: all photos together may not fit into memory. */
export async function measurePhotos() {
  let size = 0
  await db.photos.each(({ compressedDataUrl }) => {
    size += compressedDataUrl?.length ?? 0
  })
  return size
}

export const savePhoto = (photo: PhotoRecord) =>
  tellingQuota(() => putAttachedRow(db.photos, photo))

/** One after the other: when the device is full, those before are stored. */
export async function bulkSavePhotos(photos: readonly PhotoRecord[]) {
  for (const photo of photos) await savePhoto(photo)
}

export const deletePhoto = (id: string) => deleteAttachedRow(db.photos, id)

export const deleteAllPhotosForEstimate = (jobId: string) =>
  replaceAttachedRows(db.photos, jobId, [])

export const replacePhotosForEstimate = (jobId: string, photos: readonly PhotoRecord[]) =>
  tellingQuota(() => replaceAttachedRows(db.photos, jobId, photos))

export const changePhotosOfEstimate = (
  jobId: string,
  before: readonly PhotoRecord[],
  now: readonly PhotoRecord[],
) => tellingQuota(() => changeAttachedRows(db.photos, jobId, before, now))
