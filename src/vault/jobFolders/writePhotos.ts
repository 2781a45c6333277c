import { PHOTOS_DIR } from '../../host/jobFolders/attachmentFiles'
import { jobFolderOf, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import { isOfHash } from '../../host/photos/photoBlobCache'
import { expectedPhotoPath } from '../../host/photos/photoPathHeal'
import { writePhotoBytesToVault } from '../../host/photos/photoWriting'
import { isFolderStillOurs } from '../../host/workFolder/unsettledFolder'
import { readVaultFileAsBlob } from '../../host/workFolder/vaultFiles'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { keepPhotoPath } from '../../storage/repository/writtenFiles'
import { useSettings } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import type { FileOutcome } from '../waitingQueue'
import { inJobFolder } from './inJobFolder'

type IsThere = (photo: PhotoRecord, path: string) => boolean

/**
 * Who keeps the bytes in the database has them in the folder too. Others may have brought a photo there
 * with the folder in which it lay.
 */
async function findPhotosThere(jobFolder: string): Promise<IsThere> {
  const listing = (await listWholeFolder(`${jobFolder}/${PHOTOS_DIR}`)) ?? []
  const sizes = new Map(listing.map(({ relativePath, size }) => [relativePath, size]))
  return ({ compressedDataUrl }, path) =>
    compressedDataUrl
      ? sizes.get(path) === dataUrlToBlobLocal(compressedDataUrl)?.size
      : (sizes.get(path) ?? 0) > 0
}

/** Another device has turned it later: its picture stands, and the one from here must not take its place. */
async function isTurnedThere({ compressedDataUrl, contentHash }: PhotoRecord, path: string) {
  const bytes = compressedDataUrl && dataUrlToBlobLocal(compressedDataUrl)
  if (!bytes || !contentHash || (await isOfHash(bytes, contentHash))) return false
  const file = await readVaultFileAsBlob(path, 'image/jpeg')
  return file !== null && isOfHash(file, contentHash)
}

/** Nothing where its file is there already, or has arrived. */
async function writePhoto(
  job: EstimateRecord,
  photo: PhotoRecord,
  isThere: IsThere,
): Promise<FileOutcome> {
  const areKeptHere = useSettings.getState().photoStorage === 'dexie'
  const path = expectedPhotoPath(photo, jobFolderPathOf(job))
  const isSame = (areKeptHere || !photo.compressedDataUrl) && isThere(photo, path)
  if (isSame && photo.compressedDataUrl) return 'done'
  if (isSame || (await isTurnedThere(photo, path))) {
    await keepPhotoPath(photo, path)
    return 'done'
  }
  try {
    const { confirmedIds } = await writePhotoBytesToVault(jobFolderOf(job), [photo])
    // One without any bytes is reported by the check of the photos.
    if (areKeptHere || !confirmedIds.has(photo.id)) return 'done'
    if (!(await isFolderStillOurs())) return explainFailure()
    await keepPhotoPath(photo, path)
    return 'done'
  } catch {
    return explainFailure()
  }
}

/**
 * Brings the photos of a job into its folder. One at a time: what has arrived is safe, and makes room
 * in the database, also when the rest has to wait. Whoever saves the job again meanwhile has its record
 * written between two of them.
 */
export async function writePhotos(jobId: string): Promise<FileOutcome> {
  const { photos } = await estimateRepo.readAttachments(jobId)
  let listed: { folder: string; isThere: IsThere } | undefined
  for (const { id } of photos) {
    const outcome = await inJobFolder(jobId, async (job) => {
      const folder = jobFolderPathOf(job)
      const photo = await db.photos.get(id)
      const isLeft =
        photo &&
        (photo.compressedDataUrl || photo.relativePath !== expectedPhotoPath(photo, folder))
      if (!isLeft) return 'done'
      if (listed?.folder !== folder) listed = { folder, isThere: await findPhotosThere(folder) }
      return writePhoto(job, photo, listed.isThere)
    })
    if (outcome !== 'done') return outcome
  }
  return 'done'
}
