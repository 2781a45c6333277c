import { PHOTOS_DIR } from '../../host/jobFolders/attachmentFiles'
import { jobFolderOf, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import { isOfHash } from '../../host/photos/photoBlobCache'
import { expectedPhotoPath } from '../../host/photos/photoPathHeal'
import { writePhotoBytesToVault } from '../../host/photos/photoWriting'
import { isFolderStillOurs } from '../../host/workFolder/unsettledFolder'
import {
  readVaultFileWithEtagResult,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { parentOf } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { keepPhotoPath } from '../../storage/repository/writtenFiles'
import { useSettings } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import { invalidateContentHashes } from '../records/contentHashes'
import { writeRecord } from '../records/writeRecord'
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

/** More devices than this never turn one photo at once. */
const MOST_TRIES = 5

/**
 * Another device may have turned the photo at the same moment. Each writes the record before the picture,
 * so whoever replaces one reads the record once more: it tells whose picture stands.
 */
async function replacePhoto(
  photo: PhotoRecord,
  bytes: Blob,
  path: string,
  triesLeft = MOST_TRIES,
): Promise<'own' | 'other' | 'failed'> {
  const there = await readVaultFileWithEtagResult(path)
  // Where it is gone the folder has moved.
  if (there.kind !== 'ok') return 'failed'
  invalidateContentHashes(parentOf(parentOf(path)))
  if ((await writeRecord('estimates', photo.estimateId ?? '')) === 'failed') return 'failed'
  const { contentHash = '' } = (await db.photos.get(photo.id)) ?? photo
  if (await isOfHash(new Blob([there.bytes]), contentHash)) {
    return (await isOfHash(bytes, contentHash)) ? 'own' : 'other'
  }
  const written = await writeVaultRelativeWithEtag(path, bytes, { ifMatch: there.etag })
  if (written.ok) return 'own'
  const isWorthIt = written.conflict && triesLeft > 1
  return isWorthIt ? replacePhoto(photo, bytes, path, triesLeft - 1) : 'failed'
}

/** Nothing where its file is there already, or has arrived. */
async function writePhoto(
  job: EstimateRecord,
  photo: PhotoRecord,
  isThere: IsThere,
): Promise<FileOutcome> {
  const areKeptHere = useSettings.getState().photoStorage === 'dexie'
  const { compressedDataUrl, ...row } = photo
  const path = expectedPhotoPath(photo, jobFolderPathOf(job))
  if ((areKeptHere || !compressedDataUrl) && isThere(photo, path)) {
    if (!compressedDataUrl) await keepPhotoPath(photo, path)
    return 'done'
  }
  const bytes = compressedDataUrl && dataUrlToBlobLocal(compressedDataUrl)
  try {
    if (bytes && isThere(row, path)) {
      const stands = await replacePhoto(photo, bytes, path)
      if (stands === 'failed') return explainFailure()
      if (areKeptHere && stands === 'own') return 'done'
    } else {
      const { confirmedIds } = await writePhotoBytesToVault(jobFolderOf(job), [photo])
      // One without any bytes is reported by the check of the photos.
      if (areKeptHere || !confirmedIds.has(photo.id)) return 'done'
    }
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
