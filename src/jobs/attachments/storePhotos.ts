/*
 * Stores the changed photos of a job in the database and, if that has no room, writes their bytes
 * into the work folder and stores the slimmer rows. The database is tried first, so the folder is
 * touched here only after a quota error.
 */
import { logWarn } from '../../host/hostLog'
import { jobFolderOf, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { isPhotoFolderModeActive } from '../../host/photos/photoDisplay'
import { expectedPhotoPath } from '../../host/photos/photoPathHeal'
import { writePhotoBytesToVault } from '../../host/photos/photoWriting'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import type { PhotoRecord } from '../../records/types/photo'
import { isQuotaExceededError } from '../../storage/quotaErrors'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'

/** The rows without the bytes that are surely in the folder by now. */
async function putIntoFolder(jobId: string, photos: readonly PhotoRecord[]) {
  const job = await estimateRepo.get(jobId)
  // The rows then keep their bytes, and the second attempt to store them can fail as the first
  // did.
  if (!job?.reportNumber) return photos
  const { confirmedIds } = await writePhotoBytesToVault(jobFolderOf(job), photos)
  const folder = jobFolderPathOf(job)
  return photos.map((photo) => {
    // A photo that was not confirmed keeps its bytes in the row; dropping them could lose the
    // picture.
    if (!confirmedIds.has(photo.id)) return photo
    const { compressedDataUrl: _, ...row } = photo
    return { ...row, relativePath: expectedPhotoPath(photo, folder) }
  })
}

/** Photos fill a device before anything else does. Then they go straight into the work folder. */
export async function storePhotos(jobId: string, before: PhotoRecord[], now: PhotoRecord[]) {
  try {
    await estimateRepo.changePhotosOfEstimate(jobId, before, now)
  } catch (failure) {
    const folder = await getStoredDirectoryPath()
    const isFolderUsed = isPhotoFolderModeActive(useSettings.getState(), folder)
    // Other errors, and a full database without a work folder in use, reach the caller unchanged.
    if (!isQuotaExceededError(failure) || !isFolderUsed) throw failure
    logWarn(
      '[photos:quota]',
      'no room in the database; the photos go into the folder alone',
      failure,
    )
    // The files are written before the rows lose their bytes, never the other way round.
    await estimateRepo.changePhotosOfEstimate(jobId, before, await putIntoFolder(jobId, now))
  }
}
