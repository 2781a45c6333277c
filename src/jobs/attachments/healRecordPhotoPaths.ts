/*
 * Compares the photo paths of a job with the files in its photo folder, corrects those that point
 * elsewhere and stores the result. Runs that have nothing to repair end before the folder is
 * listed. An audit goes further and looks for the bytes of each photo, in the row, in the listing
 * or by reading the file.
 */
import { logInfo, logWarn } from '../../host/hostLog'
import { PHOTOS_DIR } from '../../host/jobFolders/attachmentFiles'
import {
  photoNeedsPathHeal,
  planPhotoPathHeal,
  recordJobFolderRelative,
} from '../../host/photos/photoPathHeal'
import { listFotosListing } from '../../host/photos/photoWriting'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { fileStateInListing } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { estimateRepo } from '../../storage/repository/estimateRepo'

const TAG = '[photos:heal]'

export type HealedPhotos = {
  /** As they stand now, in their order. */
  photos: PhotoRecord[]
  /** Linked to their files again. */
  changed: number
  /** Surely without a file where it should be. */
  unresolved: number
  /** Only with `audit`: without bytes anywhere. */
  missing: number
  total: number
  /** The folder could not be read, so nobody knows. */
  listingFailed: boolean
}

type Options = {
  /** Looks for the bytes of every photo. */
  audit?: boolean
  /**
   * Spares reading the rows again when the caller has them already.
   */
  preloadedPhotos?: PhotoRecord[]
}

type Listing = readonly VaultDirEntry[] | 'failed'

/**
 * Bytes in the row settle it at once. A path inside the job's folder is answered from the listing,
 * without a read; any other path is read. A read error gives \"unknown\", which must not be
 * counted as missing.
 */
async function findBytes(photo: PhotoRecord, photoFolder: string, listing: Listing) {
  const { compressedDataUrl, relativePath } = photo
  if (compressedDataUrl) return 'present'
  if (!relativePath) return 'absent'
  if (relativePath.startsWith(`${photoFolder}/`)) return fileStateInListing(listing, relativePath)
  const { kind } = await readVaultFileWithEtagResult(relativePath)
  return ({ ok: 'present', absent: 'absent', error: 'unknown' } as const)[kind]
}

/**
 * Tells by its result whether the rows were stored, and does not throw, so that the caller can
 * fall back to the old ones.
 */
async function store(job: EstimateRecord, photos: PhotoRecord[], note: string) {
  const name = job.reportNumber || job.id
  try {
    await estimateRepo.healPhotoPaths(job.id, photos)
    logInfo(TAG, `${name}: ${note}`)
    return true
  } catch (failure) {
    logWarn(TAG, `${name}: persisting re-linked rows failed`, failure)
    return false
  }
}

/** Points the photos of a job at its own files again, where their paths have gone astray. */
export async function healRecordPhotoPaths(
  job: EstimateRecord,
  { audit = false, preloadedPhotos }: Options = {},
): Promise<HealedPhotos> {
  const photos = preloadedPhotos ?? (await estimateRepo.readAttachments(job.id)).photos
  const total = photos.length
  const asTheyAre = { photos, changed: 0, unresolved: 0, missing: 0, total, listingFailed: false }
  const folder = recordJobFolderRelative(job)
  if (total === 0 || !folder) return asTheyAre
  // An audit goes on even if the paths look right, because a file can be gone all the same.
  if (!audit && !photos.some((photo) => photoNeedsPathHeal(photo, folder))) return asTheyAre

  const photoFolder = `${folder}/${PHOTOS_DIR}`
  const listing = await listFotosListing(photoFolder)
  const plan = planPhotoPathHeal(photos, folder, listing)
  const { changed, unresolved, listingFailed } = plan
  const note = `re-linked ${changed} photo row(s) to ${photoFolder}`
  // New paths are handed out only once they are stored. If that fails, the caller gets the old
  // rows with 0 changed, so nothing is announced that the database does not hold.
  if (changed > 0 && !(await store(job, plan.photos, note))) return { ...asTheyAre, listingFailed }
  // An unread folder proves no photo lost, so the count drops to 0.
  const healed = { ...plan, missing: 0, total, unresolved: listingFailed ? 0 : unresolved }
  if (!audit) return healed
  const states = await Promise.all(
    plan.photos.map((photo) => findBytes(photo, photoFolder, listing)),
  )
  // Here the flag means that some photo stayed unknown. If the listing failed but the rows hold
  // their bytes themselves, it is false.
  return {
    ...healed,
    missing: states.filter((state) => state === 'absent').length,
    listingFailed: states.includes('unknown'),
  }
}
