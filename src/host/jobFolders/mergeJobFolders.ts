import type { EstimateRecord } from '../../records/types/estimate'
import { replacePhotoFolderPrefix } from '../../storage/repository/photoFolders'
import { getPhotosForEstimate } from '../../storage/repository/photos'
import { shortRandomId } from '../../utils/shortRandomId'
import { isOfHash } from '../photos/photoBlobCache'
import {
  readVaultFileWithEtagResult,
  type VaultRead,
  writeVaultRelative,
  writeVaultRelativeWithEtag,
} from '../workFolder/vaultFiles'
import { listWholeFolder } from '../workFolder/vaultListing'
import { removeVaultPath, renameVaultPathWithRetry } from '../workFolder/vaultMoving'
import { baseNameOf, photoFileNameFromId } from '../workFolder/vaultPaths'
import { type AttachmentDir, DOCUMENTS_DIR, PHOTOS_DIR } from './attachmentFiles'
import { putAway, restPathOf } from './awayFiles'
import { ownPhotoNames, readJobRecordFile } from './jobFolderOwner'
import { RECORD_FILE_NAME } from './jobFolderPath'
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

const listSizes = async (folder: string) =>
  new Map(
    (await listWholeFolder(folder))?.map(({ relativePath, size }) => [
      baseNameOf(relativePath),
      size,
    ]),
  )

/** A photo that lies in both folders may be the turned one in the one that goes: that picture stays. */
async function keepTurned(jobId: string, source: string, target: string) {
  const [leaving, staying] = [await listSizes(source), await listSizes(target)]
  for (const photo of await getPhotosForEstimate(jobId)) {
    const { contentHash } = photo
    const name = photoFileNameFromId(photo)
    const size = staying.get(name)
    if (!contentHash || !size || !leaving.has(name) || leaving.get(name) === size) continue
    const isTurned = (file: VaultRead) =>
      file.kind === 'ok' && isOfHash(new Blob([file.bytes]), contentHash)
    const turned = await readVaultFileWithEtagResult(`${source}/${name}`)
    if (turned.kind !== 'ok' || !(await isTurned(turned))) continue
    const there = await readVaultFileWithEtagResult(`${target}/${name}`)
    if (there.kind !== 'ok' || (await isTurned(there))) continue
    const condition = { ifMatch: there.etag }
    await writeVaultRelativeWithEtag(`${target}/${name}`, turned.bytes, condition)
  }
}

async function mergeMainFolder(source: string, target: string, job?: EstimateRecord) {
  const isWritten = await findWrittenJobFiles(source, job)
  return (await moveContents(source, target, { isWritten }))?.length === 0
}

async function mergeAll(source: string, target: string, jobId: string, job?: EstimateRecord) {
  const photos = await ownPhotoNames(jobId)
  const merge = (dir: AttachmentDir, rules?: Rules) =>
    mergeSubfolder(jobId, `${source}/${dir}`, `${target}/${dir}`, rules)
  await keepTurned(jobId, `${source}/${PHOTOS_DIR}`, `${target}/${PHOTOS_DIR}`)
  // Named by its id, a photo is the same one in both folders.
  const hasPhotos = await merge(PHOTOS_DIR, { isKnownByName: (name) => photos.has(name) })
  const hasDocuments = await merge(DOCUMENTS_DIR)
  return hasPhotos && hasDocuments && mergeMainFolder(source, target, job)
}

const readRecordText = async (folder: string) => JSON.stringify(await readJobRecordFile(folder))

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
  const record = await readRecordText(source)
  if (!(await mergeAll(source, target, jobId, job))) return false
  // Another device may bring all of it back at the same moment. Where nobody else puts anything, it is
  // looked at once more before it goes.
  const rest = restPathOf(source)
  const { success, code } = await renameVaultPathWithRetry(source, rest)
  if (!success) return code === 'OLD_MISSING'
  const isMerged = await mergeAll(rest, target, jobId, job)
  const isSame = (await readRecordText(rest)) === record
  if (isMerged && isSame) return removeVaultPath(rest)
  const back = isMerged ? `/${RECORD_FILE_NAME}` : ''
  const returned = await renameVaultPathWithRetry(rest + back, source + back)
  if (isMerged && returned.success) await removeVaultPath(rest)
  return false
}
