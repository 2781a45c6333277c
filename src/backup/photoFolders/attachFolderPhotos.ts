/*
 * Adds photos found in the folder to the jobs they belong to. It takes the matches marked for
 * automatic linking, groups them by job, reads the files and adds those whose content the job
 * lacks, in one change per job. The match's row supplies the caption, date and other details;
 * where it is absent, the file name and the current time fill in.
 */
import { groupBy } from '../../engine/groupBy'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import type { PhotoRecord } from '../../records/types/photo'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { bytesToBase64 } from '../../utils/base64'
import { shortSha256Hex } from '../../utils/sha256'
import { generateUUID } from '../../utils/uuid'
import { markRepaired } from '../restoring/markRepaired'
import { type FolderTree, openFolderTree } from './folderTree'
import type { PhotoFolderMatch } from './scanPhotoFolderTree'

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i

/** A photo keeps the id that its file is named by, so that no device takes it for another one. */
async function findId({ row, filename }: PhotoFolderMatch) {
  const name = baseNameOf(filename).replace(/\.jpe?g$/i, '')
  // The row's id comes first, then a file name that is itself a UUID. If the database already
  // holds a photo with that id, a new id is made, so the two can't collide.
  const id = row?.id ?? (UUID.test(name) ? name : undefined)
  return id && !(await db.photos.get(id)) ? id : generateUUID()
}

async function readPhoto(
  tree: FolderTree,
  match: PhotoFolderMatch,
): Promise<PhotoRecord | undefined> {
  const bytes = await tree.read(match.filename).catch(() => null)
  // Missing, unreadable and empty files all end here, and the caller skips them.
  if (!bytes?.length) return undefined
  const { caption, originalFilename, addedAt, rotation } = match.row ?? {}
  return {
    id: await findId(match),
    estimateId: match.estimateId,
    originalFilename: originalFilename ?? baseNameOf(match.filename),
    addedAt: addedAt ?? new Date().toISOString(),
    contentHash: shortSha256Hex(bytes),
    ...(caption && { caption }),
    ...(rotation && { rotation }),
    ...(tree.isWorkFolder
      ? { relativePath: match.filename }
      : { compressedDataUrl: `data:image/jpeg;base64,${bytesToBase64(bytes)}` }),
  }
}

/** Gives jobs the photos that surely are theirs. Gives how many, and which jobs have all again. */
export async function attachFolderPhotos(matches: readonly PhotoFolderMatch[]) {
  const attached = { added: 0, jobs: new Set<string>() }
  const certain = matches.filter(({ autoLink }) => autoLink)
  // Opening the tree may ask the user for a folder, so it happens only when there is something to
  // attach.
  const tree = certain.length > 0 ? await openFolderTree() : null
  if (!tree) return attached
  for (const [jobId, found] of groupBy(certain, ({ estimateId }) => estimateId)) {
    if (!(await estimateRepo.get(jobId))) continue
    const { photos } = await estimateRepo.readAttachments(jobId)
    // Content decides, not name or id: a file whose hash is among these is left out.
    const known = new Set(photos.map(({ contentHash }) => contentHash))
    const added: PhotoRecord[] = []
    for (const match of found) {
      const photo = await readPhoto(tree, match)
      // The work folder may have been faster.
      if (photo && !known.has(photo.contentHash)) added.push(photo)
    }
    // Without new photos the job is neither changed, marked as repaired nor counted.
    if (added.length === 0) continue
    // Known photos keep their order and new ones follow: two known and one added get sortOrder 0,
    // 1 and 2.
    const now = [...photos, ...added].map((photo, sortOrder) => ({ ...photo, sortOrder }))
    await estimateRepo.changePhotosOfEstimate(jobId, photos, now)
    await markRepaired(jobId)
    attached.added += added.length
    attached.jobs.add(jobId)
  }
  return attached
}
