/*
 * Gathers the jobs that may lack photos and has the work folder searched for them. They come from
 * a backup file, if one is given, and from the stored jobs marked as partial. Each gets the hashes
 * of the photos that it has or is about to get, so that the scan can tell these from missing ones.
 * A failure on the way ends as null, with a warning.
 */
import { groupBy } from '../../engine/groupBy'
import { isAndroid } from '../../host/detect'
import { photoHashOf } from '../../host/photos/photoHash'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { iterateAllRows } from '../../storage/repository/iterateAllRows'
import { readStoredSettings } from '../../storage/stores/settings'
import type { PickedFile } from '../restoring/openBackupFile'
import { readBackup } from '../restoring/readBackup'
import { openFolderTree } from './folderTree'
import {
  type PhotoFolderScanResult,
  type ScannedJob,
  scanPhotoFolderTree,
} from './scanPhotoFolderTree'

/** Only what tells a folder. */
const toScanned = (job: EstimateRecord): ScannedJob => ({
  id: job.id,
  ...(job.reportNumber && { reportNumber: job.reportNumber }),
  ...(job.lastFolderPath && { lastFolderPath: job.lastFolderPath }),
  estimatePayload: { vehicle: job.estimatePayload?.vehicle },
})

/** Jobs that came without their photos. */
export const countIncomplete = () =>
  db.estimates.filter(({ restoreState }) => restoreState === 'partial').count()

async function readFile(file: PickedFile) {
  const jobs = new Map<string, ScannedJob>()
  const { photos } = await readBackup(file, readStoredSettings().region, ({ table, row }) => {
    if (row && table === 'estimates') jobs.set(row.id, toScanned(row as EstimateRecord))
  })
  // Jobs that are stored here go out again: listJobs adds them from the database, and only if they
  // are partial.
  const stored = new Set(await db.estimates.toCollection().primaryKeys())
  for (const id of jobs.keys()) if (stored.has(id)) jobs.delete(id)
  return { jobs, photos }
}

/** The jobs that a file brings, and those here that came without their photos. */
async function listJobs(file: PickedFile | undefined): Promise<ScannedJob[]> {
  const { jobs, photos } = file ? await readFile(file) : { jobs: new Map(), photos: [] }
  for await (const job of iterateAllRows(db.estimates)) {
    if (job.restoreState === 'partial') jobs.set(job.id, toScanned(job))
  }
  const filed = groupBy(photos, ({ row }) => row.estimateId)
  const withHashes: ScannedJob[] = []
  for (const job of jobs.values()) {
    const own = await db.photos.where('estimateId').equals(job.id).toArray()
    // A photo without read has no content in the file, so its hash must not count as present: the
    // folder may still hold it.
    const coming = (filed.get(job.id) ?? []).filter(({ read }) => read).map(({ row }) => row)
    const photoHashes = new Set([...own, ...coming].map(photoHashOf))
    // With only '' in it the set would still have a size, and the scan would read each photo of
    // the job for nothing.
    photoHashes.delete('')
    withHashes.push({ ...job, photoHashes })
  }
  return withHashes
}

/** Looks into the work folder for photos that stored jobs lack, or a backup. Null without a folder. */
export async function scanForPhotos(file?: PickedFile): Promise<PhotoFolderScanResult | null> {
  if (isAndroid()) return null
  try {
    const tree = await openFolderTree()
    // The jobs are listed only once there is a folder; without one, neither the file nor the
    // database is read.
    return tree && (await scanPhotoFolderTree(tree, await listJobs(file)))
  } catch (failure) {
    console.warn('Folder scan failed:', failure)
    return null
  }
}
