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
import { noteWaitingFile } from './waitingFiles'

/**
 * Files that the folder of a job still has of photos and documents which are gone or have another name.
 * Nobody could tell them later from what other devices or the user put there.
 */
export type LeftFile = {
  /** Below the folder of the job. */
  path: string
  /** Of the photo or document. */
  id: string
  /** Since then this device has put it away, in milliseconds since 1970. */
  awaySince?: number
}

/** As long as somebody may want it back. */
export const FILES_AWAY_FOR_MS = 30 * 24 * 60 * 60 * 1000

const keyOf = (jobId: string) => `leftFiles:${jobId}`

/** Below the folder of the job. */
export const photoPathInJob = ({ id }: PhotoRecord) =>
  `${PHOTOS_DIR}/${photoFileNameFromId({ id })}`
export const documentPathInJob = ({ filename }: DocumentRecord) =>
  `${DOCUMENTS_DIR}/${sanitizeDocumentFileName(filename)}`

const isSame = (a: LeftFile, b: LeftFile) => a.id === b.id && a.path === b.path

async function readAll(jobId: string): Promise<LeftFile[]> {
  const value = (await db.appStorage.get(keyOf(jobId)))?.value
  // Earlier releases noted the paths alone.
  const asFile = (file: LeftFile | string) =>
    typeof file === 'string' ? { path: file, id: '' } : file
  return Array.isArray(value) ? value.map(asFile) : []
}

async function storeAll(jobId: string, files: readonly LeftFile[]) {
  const isWanted = ({ awaySince }: LeftFile) =>
    awaySince === undefined || awaySince > Date.now() - FILES_AWAY_FOR_MS
  const value = files.filter(isWanted)
  if (value.length > 0) await db.appStorage.put({ key: keyOf(jobId), value })
  else await db.appStorage.delete(keyOf(jobId))
}

const changeAll = (jobId: string, change: (files: readonly LeftFile[]) => readonly LeftFile[]) =>
  db.transaction('rw', db.appStorage, async () => storeAll(jobId, change(await readAll(jobId))))

const without = (files: readonly LeftFile[], others: readonly LeftFile[]) =>
  files.filter((file) => !others.some((other) => isSame(file, other)))

/** Those that the folder is to lose. */
export const listLeftFiles = async (jobId: string) =>
  (await readAll(jobId)).filter(({ awaySince }) => awaySince === undefined)

/** Belongs into the transaction of the change. */
export async function noteLeftFiles(jobId: string, left: readonly LeftFile[]) {
  if (left.length === 0 || !(hasHostFileSystem() || hasDirectoryPicker())) return
  await storeAll(jobId, [...without(await readAll(jobId), left), ...left])
}

/** Belongs into the transaction that deletes the job. */
export const forgetAllLeftFiles = (jobId: string) => storeAll(jobId, [])

/** Once they are removed, or belong to the job again. */
export const forgetLeftFiles = (jobId: string, files: readonly LeftFile[]) =>
  changeAll(jobId, (left) => without(left, files))

/** They lie apart now. */
export const noteFilesAway = (jobId: string, files: readonly LeftFile[]) =>
  changeAll(jobId, (left) => [
    ...without(left, files),
    ...files.map((file) => ({ ...file, awaySince: Date.now() })),
  ])

/**
 * Another device has brought photos or documents back without knowing that this one has put their
 * files away. Belongs into the transaction that takes them over.
 */
export async function noteReturned(jobId: string, rows: readonly { id: string }[]) {
  const away = (await readAll(jobId)).filter(({ awaySince }) => awaySince !== undefined)
  if (away.some((file) => rows.some(({ id }) => id === file.id))) {
    await noteWaitingFile('estimates', jobId)
  }
}
