import { hasHostFileSystem } from '../../host/detect'
import {
  DOCUMENTS_DIR,
  PHOTOS_DIR,
  sanitizeDocumentFileName,
} from '../../host/jobFolders/attachmentFiles'
import { hasDirectoryPicker } from '../../host/workFolder/browserFolder'
import { photoFileNameFromId } from '../../host/workFolder/vaultPaths'
import type { DocumentRecord } from '../../records/types/document'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../database'

/**
 * Files that the folder of a job still has of photos and documents which are gone or have another name.
 * Nobody could tell them later from what other devices or the user put there.
 */

const keyOf = (jobId: string) => `leftFiles:${jobId}`

/** Below the folder of the job. */
export const photoPathInJob = ({ id }: PhotoRecord) =>
  `${PHOTOS_DIR}/${photoFileNameFromId({ id })}`
export const documentPathInJob = ({ filename }: DocumentRecord) =>
  `${DOCUMENTS_DIR}/${sanitizeDocumentFileName(filename)}`

export async function listLeftFiles(jobId: string): Promise<string[]> {
  const value = (await db.appStorage.get(keyOf(jobId)))?.value
  return Array.isArray(value) ? value.filter((path) => typeof path === 'string') : []
}

const storeLeftFiles = (jobId: string, paths: readonly string[]) =>
  paths.length > 0
    ? db.appStorage.put({ key: keyOf(jobId), value: paths })
    : db.appStorage.delete(keyOf(jobId))

/** Belongs into the transaction of the change. */
export async function noteLeftFiles(jobId: string, paths: readonly string[]) {
  if (paths.length === 0 || !(hasHostFileSystem() || hasDirectoryPicker())) return
  await storeLeftFiles(jobId, [...new Set([...(await listLeftFiles(jobId)), ...paths])])
}

/** Belongs into the transaction that deletes the job. */
export const forgetAllLeftFiles = (jobId: string) => storeLeftFiles(jobId, [])

/** Once they are removed, or belong to the job again. */
export const forgetLeftFiles = (jobId: string, paths: readonly string[]) =>
  db.transaction('rw', db.appStorage, async () => {
    const left = await listLeftFiles(jobId)
    await storeLeftFiles(
      jobId,
      left.filter((path) => !paths.includes(path)),
    )
  })
