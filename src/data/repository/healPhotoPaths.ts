import type { PhotoRecord } from '../records/photo'
import { changeJob } from './jobs'
import { replaceRepairedPhotos } from './photos'

/** Stores repaired photo rows and writes the job's record file anew, in which they stand too. */
export async function healPhotoPaths(jobId: string, photos: readonly PhotoRecord[]) {
  await replaceRepairedPhotos(jobId, photos)
  return changeJob(jobId, (job) => job, { skipFolderMigration: true, awaitMirror: true })
}
