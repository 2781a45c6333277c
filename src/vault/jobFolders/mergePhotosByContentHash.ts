import { photoHashOf } from '../../host/photos/photoHash'
import type { PhotoRecord } from '../../records/types/photo'
import { generateUUID } from '../../utils/uuid'

/** Adds photos that come back from a backup, but for those that the job has. */
export function mergePhotosByContentHash(
  photos: readonly PhotoRecord[],
  incoming: readonly PhotoRecord[],
  jobId: string,
): PhotoRecord[] {
  const known = new Set(photos.map(photoHashOf))
  const taken = incoming
    .filter((photo) => !known.has(photoHashOf(photo)))
    .map((photo) => ({
      ...photo,
      id: generateUUID(),
      estimateId: jobId,
      contentHash: photoHashOf(photo),
    }))
  return [...photos, ...taken].map((photo, sortOrder) => ({ ...photo, sortOrder }))
}
