/*
 * Joins two photo lists by a hash of their content, so two photos with different ids still count
 * as the same one.
 */
import type { PhotoRecord } from '../../data/records/photo'
import { shortSha256Hex } from '../../utils/sha256'
import { generateUUID } from '../../utils/uuid'

const hashOf = ({ contentHash, compressedDataUrl = '' }: PhotoRecord) =>
  contentHash || shortSha256Hex(compressedDataUrl)

/** Adds photos that come back from a backup, but for those that the job has. */
export function mergePhotosByContentHash(
  photos: readonly PhotoRecord[],
  incoming: readonly PhotoRecord[],
  jobId: string,
): PhotoRecord[] {
  const known = new Set(photos.map(hashOf))
  const taken = incoming
    .filter((photo) => !known.has(hashOf(photo)))
    .map((photo) => ({
      ...photo,
      id: generateUUID(),
      estimateId: jobId,
      contentHash: hashOf(photo),
    }))
  // Numbers the whole list anew: after 3 photos of the job, 2 taken ones get sortOrder 3 and 4.
  return [...photos, ...taken].map((photo, sortOrder) => ({ ...photo, sortOrder }))
}
