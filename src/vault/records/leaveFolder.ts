import { RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { mergeOrphanFolderInto } from '../../host/jobFolders/mergeJobFolders'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import { replacePhotoFolderPrefix } from '../../storage/repository/photoFolders'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'

/**
 * Another device, or somebody by hand, has moved the folder of a job with the photos in it. What was
 * written at the old place at the same moment follows. `job` is as it was before that was known here.
 */
export async function leaveFolder(job: EstimateRecord, folder: string) {
  const { id, lastFolderPath: old } = job
  if (!old || old === folder) return
  await replacePhotoFolderPrefix(id, old, folder)
  const left = (await listWholeFolder(old)) ?? []
  // Another job may have its place there by now.
  const isTaken = left.some(({ relativePath }) => baseNameOf(relativePath) === RECORD_FILE_NAME)
  if (left.length === 0 || isTaken) return
  await mergeOrphanFolderInto(old, folder, id, job)
  // What was printed goes with the old place, and the new one may lack it.
  await noteWaitingFile('estimates', id)
}
