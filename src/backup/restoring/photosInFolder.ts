import { isFileOf } from '../../host/jobFolders/awayFiles'
import type { PhotoRecord } from '../../records/types/photo'
import { photoPathInJob } from '../../storage/repository/leftFiles'
import { listAwayFiles } from '../../vault/jobFolders/awayFiles'
import { deletedJobFolder } from '../../vault/records/jobFolderSearch'
import type { FileLookup } from './fileLookup'
import type { BackupContent } from './readBackup'

/**
 * Tells whether the work folder has a photo whose picture the backup lacks: with its job, or put away
 * with it or by itself. Then it finds back. What may lie in a folder that is away is not lost.
 */
export const createFolderPhotoLookup =
  ({ jobFolders }: BackupContent, files: FileLookup) =>
  async (photo: PhotoRecord & { estimateId: string }) => {
    if (!files.hasFolder) return false
    const { id, estimateId: jobId } = photo
    const path = photoPathInJob(photo)
    for (const folder of [jobFolders.get(jobId), deletedJobFolder(jobId)]) {
      if (folder && !(await files.isGone(`${folder}/${path}`))) return true
    }
    const away = await listAwayFiles(jobId)
    return !away || away.some((file) => isFileOf({ id, path }, file))
  }
