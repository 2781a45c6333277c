import { PHOTOS_DIR } from '../../host/jobFolders/attachmentFiles'
import { jobFolderOf, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import { expectedPhotoPath } from '../../host/photos/photoPathHeal'
import { writePhotoBytesToVault } from '../../host/photos/photoWriting'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import type { PhotoRecord } from '../../records/types/photo'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { keepPhotoPath } from '../../storage/repository/writtenFiles'
import { useSettings } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'
import { inJobFolder } from './inJobFolder'

/**
 * Who keeps the bytes in the database has them in the folder too. Others may have brought a photo there
 * with the folder in which it lay.
 */
async function findPhotosThere(jobFolder: string) {
  const listing = (await listWholeFolder(`${jobFolder}/${PHOTOS_DIR}`)) ?? []
  const sizes = new Map(listing.map(({ relativePath, size }) => [relativePath, size]))
  return ({ compressedDataUrl }: PhotoRecord, path: string) =>
    compressedDataUrl
      ? sizes.get(path) === dataUrlToBlobLocal(compressedDataUrl)?.size
      : sizes.has(path)
}

/**
 * Brings the photos of a job into its folder. One at a time: what has arrived is safe, and makes room
 * in the database, also when the rest has to wait.
 */
export const writePhotos = (jobId: string): Promise<FileOutcome> =>
  inJobFolder(jobId, async (job) => {
    const { photos } = await estimateRepo.readAttachments(job.id)
    const areKeptHere = useSettings.getState().photoStorage === 'dexie'
    const folder = jobFolderPathOf(job)
    const left = photos.filter(
      (photo) => photo.compressedDataUrl || photo.relativePath !== expectedPhotoPath(photo, folder),
    )
    if (left.length === 0) return 'done'
    const isThere = await findPhotosThere(folder)
    for (const photo of left) {
      const path = expectedPhotoPath(photo, folder)
      if ((areKeptHere || !photo.compressedDataUrl) && isThere(photo, path)) {
        if (!photo.compressedDataUrl) await keepPhotoPath(photo, path)
        continue
      }
      try {
        const { confirmedIds } = await writePhotoBytesToVault(jobFolderOf(job), [photo])
        // One without any bytes is reported by the check of the photos.
        if (!areKeptHere && confirmedIds.has(photo.id)) await keepPhotoPath(photo, path)
      } catch {
        return explainFailure()
      }
    }
    return 'done'
  })
