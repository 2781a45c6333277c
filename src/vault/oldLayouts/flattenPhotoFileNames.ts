import { PHOTOS_DIR } from '../../host/jobFolders/attachmentFiles'
import { jobFolderOf, jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { expectedPhotoPath } from '../../host/photos/photoPathHeal'
import { createStablePhotoTargetProbe } from '../../host/photos/photoWriting'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import { removeVaultPath, renameVaultPath } from '../../host/workFolder/vaultMoving'
import { baseNameOf, isUnderVaultPath, sameVaultPath } from '../../host/workFolder/vaultPaths'
import type { PhotoRecord } from '../../records/types/photo'
import { getJob, listEstimateIdsWithPhotos } from '../../storage/repository/jobs'
import { followPhotoFiles } from '../../storage/repository/photoFolders'
import { getPhotosForEstimate } from '../../storage/repository/photos'
import { inJobFolderQueue } from '../../storage/repository/updateJobFolder'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { FAILED, type LayoutStep } from './layoutStep'

/** "03-1a2b3c4d.jpg": earlier releases named photos by their place and a random part. */
export const LEGACY_PHOTO_NAME_PATTERN = /\/Fotos\/\d{2,}-[0-9a-f]{8}\.jpg$/i

const AT_ONCE = 8

type StoredPhoto = PhotoRecord & { relativePath: string }

/** Those in the folder of another job would be taken for files that nobody needs. */
const isToMove =
  (folder: string) =>
  (photo: PhotoRecord): photo is StoredPhoto =>
    Boolean(photo.relativePath && !photo.compressedDataUrl) &&
    (LEGACY_PHOTO_NAME_PATTERN.test(photo.relativePath ?? '') ||
      !isUnderVaultPath(photo.relativePath ?? '', folder))

type Outcome = 'moved' | 'missing' | 'failed'

/** Named by its id it is the same photo; only an empty file, as a crash leaves it, gives way. */
async function mergeInto(source: string, target: string): Promise<Outcome> {
  const there = await readVaultFileWithEtagResult(target)
  if (there.kind === 'error') return 'failed'
  if (there.kind === 'ok') return (await removeVaultPath(source)) ? 'moved' : 'failed'
  const isMoved = (await removeVaultPath(target)) && (await renameVaultPath(source, target)).success
  return isMoved ? 'moved' : 'failed'
}

type Probe = ReturnType<typeof createStablePhotoTargetProbe>

/** Another device may have moved it, or its folder, before this one was told. */
async function movePhoto(photo: StoredPhoto, folder: string, probe: Probe): Promise<Outcome> {
  const target = expectedPhotoPath(photo, folder)
  const inFolder = `${folder}/${PHOTOS_DIR}/${baseNameOf(photo.relativePath)}`
  for (const source of new Set([photo.relativePath, inFolder])) {
    // It would be taken for its own copy, and removed.
    if (sameVaultPath(source, target)) continue
    const { success, code } = await renameVaultPath(source, target)
    if (success) return 'moved'
    if (code === 'NEW_EXISTS') return mergeInto(source, target)
    if (code !== 'OLD_MISSING') return 'failed'
  }
  const state = await probe(target)
  return state === 'unknown' ? 'failed' : state === 'present' ? 'moved' : 'missing'
}

/** Each photo of the job goes into its folder, under the name by which every release finds it. */
export const bringPhotos = (jobId: string) =>
  inJobFolderQueue(jobId, async () => {
    const job = await getJob(jobId)
    if (!job?.reportNumber) return { changed: 0, failed: 0 }
    const folder = jobFolderPathOf(job)
    const photos = (await getPhotosForEstimate(jobId)).filter(isToMove(folder))
    const probe = createStablePhotoTargetProbe(jobFolderOf(job))
    const outcomes = await mapWithConcurrency(photos, AT_ONCE, (photo) =>
      movePhoto(photo, folder, probe),
    )
    const moved = photos.filter((_, index) => outcomes[index] === 'moved')
    await followPhotoFiles(
      jobId,
      moved.map((photo) => ({
        id: photo.id,
        from: photo.relativePath,
        to: expectedPhotoPath(photo, folder),
      })),
    )
    return { changed: moved.length, failed: outcomes.filter((each) => each === 'failed').length }
  })

export const flattenPhotoFileNames: LayoutStep = async function* () {
  const jobIds = await listEstimateIdsWithPhotos()
  // Whose the files are is known only once the folder was read.
  if (jobIds.length === 0) yield async () => FAILED
  for (const jobId of jobIds) yield () => bringPhotos(jobId)
}
