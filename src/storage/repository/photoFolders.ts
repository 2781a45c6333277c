/*
 * Rewrites the stored paths of a job's photos and documents after their files have moved, either
 * by the prefix of a whole folder or photo by photo. Each way runs in one write transaction, so a
 * failure leaves the old paths.
 */
import type { Table } from 'dexie'
import { isUnderVaultPath, sameVaultPath } from '../../host/workFolder/vaultPaths'
import { db } from '../database'
import { noteWaitingFile } from './waitingFiles'

type AttachedFile = { estimateId?: string; relativePath?: string }

const withoutEndSlashes = (path: string) => path.replace(/[\\/]+$/, '')

async function movePaths<Row extends AttachedFile>(
  table: Table<Row, string>,
  jobId: string,
  [oldFolder, newFolder]: [string, string],
  staying: readonly string[],
) {
  const rows = await table.where('estimateId').equals(jobId).toArray()
  const moved = rows.flatMap((row) => {
    const path = row.relativePath ?? ''
    // The new folder can lie inside the old one. Moving 2025/Meier to 2025/Meier/ARB-1 must leave
    // 2025/Meier/ARB-1/b.jpg alone, or a second run would nest it deeper.
    if (path.startsWith(`${newFolder}/`) || !isUnderVaultPath(path, oldFolder)) return []
    if (staying.some((stayingPath) => sameVaultPath(stayingPath, path))) return []
    // Cut by length, as the stored path may differ from the old folder in letter case; the rest
    // keeps its leading slash.
    return { ...row, relativePath: newFolder + path.slice(oldFolder.length) }
  })
  await table.bulkPut(moved)
  return moved.length
}

/** After a job folder has moved, but for files that stayed behind; gives how many paths changed. */
export async function replacePhotoFolderPrefix(
  jobId: string,
  oldPrefix: string,
  newPrefix: string,
  staying: readonly string[] = [],
) {
  const oldFolder = withoutEndSlashes(oldPrefix)
  const newFolder = withoutEndSlashes(newPrefix)
  if (!oldFolder || !newFolder || oldFolder === newFolder) return { photos: 0, documents: 0 }
  return db.transaction('rw', db.photos, db.documents, async () => ({
    photos: await movePaths(db.photos, jobId, [oldFolder, newFolder], staying),
    documents: await movePaths(db.documents, jobId, [oldFolder, newFolder], staying),
  }))
}

export type MovedPhoto = { id: string; from: string; to: string }

/** The record file of the job names its photos too, and follows. A photo changed meanwhile stays. */
export const followPhotoFiles = (jobId: string, moved: readonly MovedPhoto[]) =>
  db.transaction('rw', db.photos, db.appStorage, async () => {
    for (const { id, from, to } of moved) {
      // A photo deleted meanwhile reads as undefined, which differs from `from` too, so it is
      // skipped.
      const isSame = (await db.photos.get(id))?.relativePath === from
      if (isSame) await db.photos.update(id, { relativePath: to })
    }
    if (moved.length > 0) await noteWaitingFile('estimates', jobId)
  })
