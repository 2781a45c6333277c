import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../database'
import { noteWaitingFile } from './waitingFiles'

/**
 * Links the photos of a job to their files again, each row as it stands by now. The record file, which
 * names the paths too, follows.
 */
export const healPhotoPaths = (jobId: string, healed: readonly PhotoRecord[]) =>
  db.transaction('rw', db.photos, async () => {
    const rows = await db.photos.where('estimateId').equals(jobId).toArray()
    const linked = rows.flatMap((row) => {
      const relativePath = healed.find(({ id }) => id === row.id)?.relativePath
      const isStale = relativePath && relativePath !== row.relativePath && !row.compressedDataUrl
      return isStale ? { ...row, relativePath } : []
    })
    if (linked.length === 0) return
    await db.photos.bulkPut(linked)
    await noteWaitingFile('estimates', jobId)
  })
