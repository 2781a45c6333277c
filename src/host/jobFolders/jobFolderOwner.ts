import { isRecord } from '../../engine/values'
import type { EstimateRecord } from '../../records/types/estimate'
import { getPhotosForEstimate } from '../../storage/repository/photos'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { readVaultJson } from '../workFolder/vaultFiles'
import type { VaultDirEntry, VaultFolderPath } from '../workFolder/vaultFs'
import { listWholeFolder } from '../workFolder/vaultListing'
import { fileNamesIn, sameVaultPath } from '../workFolder/vaultPaths'
import { isJpegFileName, PHOTOS_DIR, photoFileNames } from './attachmentFiles'
import {
  folderPathToVaultRelative,
  NO_CUSTOMER_FOLDER_NAME,
  RECORD_FILE_NAME,
} from './jobFolderPath'

/** To which job a folder belongs. What cannot be read proves nothing. */

/** The job as its folder has it; nothing when there is no record file that can be read. */
export async function readJobRecordFile(folder: string): Promise<Partial<EstimateRecord> | null> {
  const record = await readVaultJson(`${folder}/${RECORD_FILE_NAME}`)
  return isRecord(record) ? record : null
}

export const ownPhotoNames = async (jobId: string) =>
  new Set((await getPhotosForEstimate(jobId)).flatMap(photoFileNames))

export type FolderOwner = 'holds' | 'foreign' | 'unknown'

/** A folder without record file is the job's own when every photo in it is. */
export async function classifyFolderForRecord(folder: string, jobId: string): Promise<FolderOwner> {
  const id: unknown = (await readJobRecordFile(folder))?.id
  if (typeof id === 'string' && id) return id === jobId ? 'holds' : 'foreign'
  const listing = await listWholeFolder(`${folder}/${PHOTOS_DIR}`)
  const names = fileNamesIn(listing ?? []).filter(isJpegFileName)
  if (names.length === 0) return 'unknown'
  const own = await ownPhotoNames(jobId)
  return names.every((name) => own.has(name)) ? 'holds' : 'unknown'
}

const AT_ONCE = 8

/** By folder, whose time changes with every record file that is put into it. */
const knownIds = new Map<string, { mtimeMs: number; id: unknown }>()

/** A customer can have thousands of jobs, and every save asks for all of them. */
async function holdsRecord({ relativePath, mtimeMs }: VaultDirEntry, jobId: string) {
  const known = knownIds.get(relativePath)
  if (known && known.mtimeMs === mtimeMs && known.id !== jobId) return false
  const id: unknown = (await readJobRecordFile(relativePath))?.id
  if (id && mtimeMs) knownIds.set(relativePath, { mtimeMs, id })
  return id === jobId
}

/** All folders of a company in which the job's record lies, but for one that is known already. */
export async function findFoldersByRecordId(
  companyFolder: string,
  jobId: string,
  skippedFolder: string,
) {
  const listing = await listWholeFolder(companyFolder)
  if (!listing) return { folders: [], listingFailed: true }
  const candidates = listing.filter(
    (entry) => entry.isDir && !sameVaultPath(entry.relativePath, skippedFolder),
  )
  const isFound = await mapWithConcurrency(candidates, AT_ONCE, (entry) =>
    holdsRecord(entry, jobId),
  )
  const folders = candidates.filter((_, index) => isFound[index])
  return { folders: folders.map((entry) => entry.relativePath), listingFailed: false }
}

/** Where the job lay while it had no customer; only jobs that may have had none are looked for. */
export function legacyNoCustomerTwinFor(job: EstimateRecord, target: VaultFolderPath) {
  if (target.firma === NO_CUSTOMER_FOLDER_NAME) return undefined
  const hasCustomer = (job.estimatePayload?.customerId ?? '') !== ''
  if (hasCustomer && !job.originatedBySub) return undefined
  return folderPathToVaultRelative({ ...target, firma: NO_CUSTOMER_FOLDER_NAME })
}
