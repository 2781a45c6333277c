import { RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { mergeOrphanFolderInto } from '../../host/jobFolders/mergeJobFolders'
import { listFolder } from '../../host/workFolder/vaultListing'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { replacePhotoFolderPrefix } from '../../storage/repository/photoFolders'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'

const keyOf = (id: string) => `leavingFolder:${id}`

/** True when nothing of the job is left there. */
async function bringRest(job: EstimateRecord, folder: string) {
  const { id, lastFolderPath: old } = job
  if (!old || old === folder) return true
  const left = await listFolder(old)
  // Another job may have its place there by now.
  const isTaken = left?.some(({ relativePath }) => baseNameOf(relativePath) === RECORD_FILE_NAME)
  if (left?.length === 0 || isTaken) return true
  if (!left || !(await mergeOrphanFolderInto(old, folder, id, job))) return false
  // What was printed went with the old place, and the new one may lack it.
  await noteWaitingFile('estimates', id)
  return true
}

export const isLeaving = async (id: string) => (await getAppStorage(keyOf(id))) !== null

/** Goes on where the application ended, or the folder was out of reach, before all had followed. */
export async function finishLeaving(id: string, folder: string) {
  const job = (await getAppStorage(keyOf(id))) as EstimateRecord | null
  if (!job) return true
  const isDone = await bringRest(job, folder)
  if (isDone) await deleteAppStorage(keyOf(id))
  return isDone
}

/**
 * Another device, or somebody by hand, has moved the folder of a job with the photos in it. What was
 * written at the old place at the same moment follows. `job` is as it was before that was known here.
 */
export async function leaveFolder(job: EstimateRecord, folder: string) {
  const { id, lastFolderPath: old } = job
  if (!old || old === folder) return
  await setAppStorage(keyOf(id), { ...job, photos: undefined, documents: undefined })
  await replacePhotoFolderPrefix(id, old, folder)
  if (!(await finishLeaving(id, folder))) await noteWaitingFile('estimates', id)
}
