import type { EstimateRecord } from '../../records/types/estimate'
import { replacePhotoFolderPrefix } from '../../storage/repository/photoFolders'
import { shortRandomId } from '../../utils/shortRandomId'
import { writeVaultRelative } from '../workFolder/vaultFiles'
import { listWholeFolder } from '../workFolder/vaultListing'
import { removeVaultPath, renameVaultPathWithRetry } from '../workFolder/vaultMoving'
import { baseNameOf } from '../workFolder/vaultPaths'
import { type AttachmentDir, DOCUMENTS_DIR, PHOTOS_DIR } from './attachmentFiles'
import { putAway } from './awayFiles'
import { ownPhotoNames } from './jobFolderOwner'
import { moveIntoFolder } from './moveIntoFolder'
import { CHECK_FILE_PREFIX, findWrittenJobFiles } from './writtenJobFiles'

/**
 * One folder can answer to two names: letter case, accents and dots at the end do not count on every
 * disk. Merged into itself it would lose everything. Equal names in both prove nothing, so a file that
 * is put into one is looked for in the other.
 */
export async function compareFolderListings(
  a: string,
  b: string,
): Promise<'same' | 'distinct' | 'unknown'> {
  const name = CHECK_FILE_PREFIX + shortRandomId()
  if (!(await writeVaultRelative(`${a}/${name}`, name))) return 'unknown'
  const listing = await listWholeFolder(b)
  await removeVaultPath(`${a}/${name}`)
  if (!listing) return 'unknown'
  return listing.some((entry) => baseNameOf(entry.relativePath) === name) ? 'same' : 'distinct'
}

type Rules = {
  /** What may stay behind. */
  isWritten?: (name: string) => boolean
  isKnownByName?: (name: string) => boolean
  /** Rows name the files of documents, which therefore never get another name. */
  keepsNames?: boolean
  letGo?: (path: string) => Promise<boolean>
}

const MOST_NAMES = 99

/** What is left in the source, without what may stay; nothing when that could not be found out. */
async function moveContents(source: string, folder: string, rules: Rules) {
  const { isWritten = () => false, isKnownByName, keepsNames, letGo } = rules
  const listRest = async () =>
    (await listWholeFolder(source))?.filter((entry) => !isWritten(baseNameOf(entry.relativePath)))
  const entries = await listRest()
  if (!entries) {
    console.warn('[estimateRepo] merge: source listing failed/partial — keeping orphan:', source)
    return undefined
  }
  const listing = (await listWholeFolder(folder)) ?? []
  for (const entry of entries) {
    const maxNames = entry.isFile && keepsNames ? 1 : MOST_NAMES
    await moveIntoFolder(entry, {
      folder,
      listing,
      maxNames,
      ...(isKnownByName && { isKnownByName }),
      ...(letGo && { letGo }),
    })
  }
  const left = await listRest()
  if (left?.length !== 0) {
    console.warn(
      '[estimateRepo] merge: files remain in source after per-file salvage — keeping orphan:',
      source,
    )
  }
  return left
}

/** The rows of the job follow their files, also when others have to stay. */
async function mergeSubfolder(jobId: string, source: string, target: string, rules: Rules = {}) {
  const { success, code } = await renameVaultPathWithRetry(source, target)
  if (!success && code !== 'OLD_MISSING' && code !== 'NEW_EXISTS') {
    console.warn('[estimateRepo] merge subfolder failed after retries:', code ?? 'unknown', source)
    return false
  }
  // Where a cloud joins the folders, another device may let go of the other copy at the same time.
  const letGo = (path: string) => putAway(jobId, path)
  const kept = { ...rules, keepsNames: true, letGo }
  const left = code === 'NEW_EXISTS' ? await moveContents(source, target, kept) : []
  if (!left) return false
  const staying = left.map((entry) => entry.relativePath)
  await replacePhotoFolderPrefix(jobId, source, target, staying)
  return left.length === 0
}

async function mergeMainFolder(source: string, target: string, job?: EstimateRecord) {
  const isWritten = await findWrittenJobFiles(source, job)
  return (await moveContents(source, target, { isWritten }))?.length === 0
}

/**
 * Brings everything of one of the job's folders into another. True when the first is gone; it stays as
 * long as it holds anything that the user would miss. `job` tells what was written there by the
 * application where the record is gone.
 */
export async function mergeOrphanFolderInto(
  source: string,
  target: string,
  jobId: string,
  job?: EstimateRecord,
) {
  const relation = await compareFolderListings(source, target)
  if (relation !== 'distinct') return relation === 'same'
  const photos = await ownPhotoNames(jobId)
  const merge = (dir: AttachmentDir, rules?: Rules) =>
    mergeSubfolder(jobId, `${source}/${dir}`, `${target}/${dir}`, rules)
  // Named by its id, a photo is the same one in both folders, at most turned.
  const hasPhotos = await merge(PHOTOS_DIR, { isKnownByName: (name) => photos.has(name) })
  const hasDocuments = await merge(DOCUMENTS_DIR)
  if (!hasPhotos || !hasDocuments || !(await mergeMainFolder(source, target, job))) return false
  return removeVaultPath(source)
}
