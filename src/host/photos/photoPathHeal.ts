import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { PHOTOS_DIR } from '../jobFolders/attachmentFiles'
import { jobFolderPathOf } from '../jobFolders/jobFolderOf'
import type { VaultDirEntry } from '../workFolder/vaultFs'
import { fileStateInListing, photoFileNameFromId } from '../workFolder/vaultPaths'

/** Nothing for a job without number: it has no folder yet. */
export const recordJobFolderRelative = (job: EstimateRecord) =>
  job.reportNumber ? jobFolderPathOf(job) : null

export const expectedPhotoPath = (photo: PhotoRecord, jobFolder: string) =>
  `${jobFolder}/${PHOTOS_DIR}/${photoFileNameFromId(photo)}`

export const photoNeedsPathHeal = (photo: PhotoRecord, jobFolder: string) =>
  Boolean(photo.id) &&
  !photo.compressedDataUrl &&
  photo.relativePath !== expectedPhotoPath(photo, jobFolder)

/** Links photos whose path is stale to their files, where these are surely there. */
export function planPhotoPathHeal(
  rows: readonly PhotoRecord[],
  jobFolder: string,
  listing: readonly VaultDirEntry[] | 'failed',
) {
  const candidates = rows.filter((photo) => photoNeedsPathHeal(photo, jobFolder))
  const found = new Set(
    candidates.filter(
      (photo) => fileStateInListing(listing, expectedPhotoPath(photo, jobFolder)) === 'present',
    ),
  )
  return {
    photos: rows.map((photo) =>
      found.has(photo) ? { ...photo, relativePath: expectedPhotoPath(photo, jobFolder) } : photo,
    ),
    changed: found.size,
    unresolved: candidates.length - found.size,
    candidates: candidates.length,
    listingFailed: listing === 'failed',
  }
}
