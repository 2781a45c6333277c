import { db } from '../database'
import type { PhotoRecord } from '../records/photo'
import { replaceRepairedPhotos } from './photos'
import { noteWaitingFile } from './waitingFiles'

/** Stores repaired photo rows. The record file of the job, in which they stand too, follows. */
export const healPhotoPaths = (jobId: string, photos: readonly PhotoRecord[]) =>
  db.transaction('rw', db.photos, async () => {
    await replaceRepairedPhotos(jobId, photos)
    await noteWaitingFile('estimates', jobId)
  })
