import { isRecord } from '../../engine/values'
import { PHOTOS_DIR, photoFileNames } from '../../host/jobFolders/attachmentFiles'
import { INVOICE_BACKUP_SUFFIX } from '../../host/jobFolders/documentFolders'
import { RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { parseJsonOrNull } from '../../utils/json'
import { shortSha256Hex } from '../../utils/sha256'
import type { FolderTree } from './folderTree'
import { buildVehicleFolderIndex, matchVehicleFolder } from './matchVehicleFolder'

/** A job as far as its folder tells it. */
export type ScannedJob = Pick<
  EstimateRecord,
  'id' | 'reportNumber' | 'estimatePayload' | 'lastFolderPath'
> & {
  /** Of its photos that are here, or come with the restore. */
  photoHashes?: ReadonlySet<string>
}

export type PhotoFolderMatch = {
  estimateId: string
  reportNumber: string
  /** From the work folder on. */
  filename: string
  fileSize: number
  /** "likely" where the folder says by its record that it is the job's. */
  confidence: 'likely' | 'possible'
  /** It is attached with the restore. */
  autoLink: boolean
  /** What the record file of the folder tells of the photo. */
  row?: Partial<PhotoRecord>
}

export type PhotoFolderScanResult = {
  /** That have photos. */
  foldersScanned: number
  photosFound: number
  /** Photos that their job lacks. */
  matches: PhotoFolderMatch[]
  alreadyPresent: number
  unmatched: number
}

type Owner = { job: ScannedJob; isCertain: boolean; photos: readonly Partial<PhotoRecord>[] }

async function readRecordFile(tree: FolderTree, folder: string, names: readonly string[]) {
  // A plain browser writes only the copy for other programs.
  const copies = names.filter((name) => name.endsWith(INVOICE_BACKUP_SUFFIX))
  for (const name of [RECORD_FILE_NAME, ...copies]) {
    const bytes = names.includes(name) && (await tree.read(`${folder}/${name}`).catch(() => null))
    const record = bytes && parseJsonOrNull(new TextDecoder().decode(bytes))
    if (isRecord(record) && record.id) return record
  }
  return {}
}

const listNames = (entries: readonly { name: string }[]) => entries.map(({ name }) => name)

/** By the record that lies in it, then by where the job lay, then by its name. */
function createOwnerLookup(tree: FolderTree, jobs: readonly ScannedJob[]) {
  const byId = new Map<unknown, ScannedJob>(jobs.map((job) => [job.id, job]))
  const byPath = new Map(jobs.map((job) => [job.lastFolderPath, job]))
  const byVehicle = buildVehicleFolderIndex(jobs)
  return async (folder: string, files: readonly string[]): Promise<Owner | null> => {
    const { id, photos } = await readRecordFile(tree, folder, files)
    const certain = byId.get(id)
    const listed = Array.isArray(photos) ? photos.filter(isRecord) : []
    if (certain) return { job: certain, isCertain: true, photos: listed }
    // The folder belongs to another job.
    if (typeof id === 'string' && id) return null
    const job = byPath.get(folder) ?? matchVehicleFolder(baseNameOf(folder), byVehicle)
    return job ? { job, isCertain: false, photos: [] } : null
  }
}

/** Looks for the photos of these jobs in the job folders: year, company, job. Never fails. */
export async function scanPhotoFolderTree(
  tree: FolderTree,
  jobs: readonly ScannedJob[],
): Promise<PhotoFolderScanResult> {
  const result: PhotoFolderScanResult = {
    foldersScanned: 0,
    photosFound: 0,
    matches: [],
    alreadyPresent: 0,
    unmatched: 0,
  }
  const ownerOf = createOwnerLookup(tree, jobs)

  /** Photos are read only where one of them may be here. */
  const isPresent = async (path: string, { photoHashes }: ScannedJob) => {
    if (!photoHashes?.size) return false
    const bytes = await tree.read(path)
    if (!bytes) throw new Error('it is not there any more')
    return photoHashes.has(shortSha256Hex(bytes))
  }

  const listFolders = async (path: string) =>
    ((await tree.list(path)) ?? []).filter(({ isDir, name }) => isDir && !/^[_.]/.test(name))

  async function scanJobFolder(folder: string) {
    const inner = (await tree.list(folder)) ?? []
    const hasPhotos = inner.some(({ isDir, name }) => isDir && name === PHOTOS_DIR)
    const files = hasPhotos && (await tree.list(`${folder}/${PHOTOS_DIR}`))
    if (!files) return
    result.foldersScanned += 1
    const photos = files.filter((file) => !file.isDir && /\.jpe?g$/i.test(file.name))
    result.photosFound += photos.length
    const owner = photos.length > 0 ? await ownerOf(folder, listNames(inner)) : null
    if (!owner) {
      result.unmatched += photos.length
      return
    }
    const { job, isCertain } = owner
    for (const photo of photos) {
      const filename = `${folder}/${PHOTOS_DIR}/${photo.name}`
      const row = owner.photos.find((listed) => photoFileNames(listed).includes(photo.name))
      try {
        if (await isPresent(filename, job)) result.alreadyPresent += 1
        else {
          result.matches.push({
            estimateId: job.id,
            reportNumber: job.reportNumber ?? '',
            filename,
            fileSize: photo.size,
            confidence: isCertain ? 'likely' : 'possible',
            autoLink: isCertain,
            ...(row && { row }),
          })
        }
      } catch (failure) {
        console.warn('[photos] one of a folder could not be read:', failure)
        result.unmatched += 1
      }
    }
  }

  try {
    for (const { name: year } of await listFolders('')) {
      for (const { name: company } of await listFolders(year)) {
        for (const { name } of await listFolders(`${year}/${company}`)) {
          await scanJobFolder(`${year}/${company}/${name}`)
        }
      }
    }
  } catch (failure) {
    console.warn('Folder scan error:', failure)
  }
  return result
}
