import { ATTACHMENT_DIRS } from '../../host/jobFolders/attachmentFiles'
import { isFileOf } from '../../host/jobFolders/awayFiles'
import {
  isSameOrNumbered,
  jobFolderPathOf,
  wantedJobFolder,
} from '../../host/jobFolders/jobFolderOf'
import { readJobRecordFile } from '../../host/jobFolders/jobFolderOwner'
import { folderPathToVaultRelative } from '../../host/jobFolders/jobFolderPath'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listFolder } from '../../host/workFolder/vaultListing'
import { renameVaultPathWithRetry } from '../../host/workFolder/vaultMoving'
import { baseNameOf, sameVaultPath } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import {
  documentPathInJob,
  type LeftFile,
  photoPathInJob,
} from '../../storage/repository/leftFiles'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { explainFailure } from '../explainFailure'
import { hasDeletedFolder, listFolders, takeBackDeletedFolder } from '../records/jobFolderSearch'
import type { FileWriter } from '../waitingQueue'
import { listAwayFiles } from './awayFiles'
import { inJobFolder } from './inJobFolder'

const AT_ONCE = 8

type Wanted = LeftFile & { size?: number | undefined }

async function listAttached(folder: string) {
  const listings = await Promise.all(ATTACHMENT_DIRS.map((dir) => listFolder(`${folder}/${dir}`)))
  return listings.every((listing) => listing !== null) ? listings.flat() : undefined
}

const findFile = (listing: readonly VaultDirEntry[], path: string) =>
  listing.find(({ relativePath }) => sameVaultPath(relativePath, path))

/** What is stored here with its bytes is written from them. */
async function findMissing(job: EstimateRecord): Promise<Wanted[] | undefined> {
  const { photos, documents } = await estimateRepo.readAttachments(job.id)
  const wanted = [
    ...photos.flatMap((photo) =>
      photo.compressedDataUrl ? [] : { id: photo.id, path: photoPathInJob(photo) },
    ),
    ...documents.flatMap((document) =>
      document.blob
        ? []
        : { id: document.id, path: documentPathInJob(document), size: document.sizeBytes },
    ),
  ]
  if (wanted.length === 0) return []
  const folder = jobFolderPathOf(job)
  const listing = await listAttached(folder)
  return listing && wanted.filter(({ path }) => !findFile(listing, `${folder}/${path}`))
}

/**
 * Two devices that didn't hear of each other have given out one number, and at first both jobs lay in
 * one folder.
 */
async function listNamesakeFolders(job: EstimateRecord) {
  const own = jobFolderPathOf(job)
  const wanted = folderPathToVaultRelative(wantedJobFolder(job))
  const namesakes = await db.estimates
    .where('reportNumber')
    .equals(job.reportNumber ?? '')
    .toArray()
  const folders = new Set(namesakes.map(jobFolderPathOf))
  if (isSameOrNumbered(own, wanted)) folders.add(wanted)
  folders.delete(own)
  return [...folders]
}

async function bring(source: string, job: EstimateRecord, { path }: Wanted) {
  const target = `${jobFolderPathOf(job)}/${path}`
  const { success, code } = await renameVaultPathWithRetry(source, target)
  return success || code === 'OLD_MISSING' || code === 'NEW_EXISTS'
}

/** A photo is named by its id. A document of the same name may belong to the job that lies there. */
async function bringFromNamesake(folder: string, job: EstimateRecord, missing: readonly Wanted[]) {
  const listing = await listAttached(folder)
  if (!listing) return false
  const found = missing.filter(({ path }) => findFile(listing, `${folder}/${path}`))
  if (found.length === 0) return true
  const { documents = [] } = ((await readJobRecordFile(folder)) ?? {}) as {
    documents?: Parameters<typeof documentPathInJob>[0][]
  }
  let isBrought = true
  for (const file of found) {
    const owner = documents.find((document) => documentPathInJob(document) === file.path)
    const size = findFile(listing, `${folder}/${file.path}`)?.size
    const isOwn = !owner || (size === file.size && size !== owner.sizeBytes)
    if (isOwn) isBrought = (await bring(`${folder}/${file.path}`, job, file)) && isBrought
  }
  return isBrought
}

/** What came late may lie in a folder that the job has left, under whatever customer. */
async function listFoldersOfNumber(job: EstimateRecord) {
  const [year = ''] = jobFolderPathOf(job).split('/')
  const companies = (await listFolders(year)) ?? []
  const folders = await mapWithConcurrency(companies, AT_ONCE, listFolders)
  const isOfNumber = (path: string) => baseNameOf(path).startsWith(`${job.reportNumber?.trim()} `)
  return folders.flatMap((paths) => paths ?? []).filter(isOfNumber)
}

/** False when somebody has to look again. */
async function bringAll(job: EstimateRecord, others: readonly string[] = []) {
  const away = await listAwayFiles(job.id)
  if (!away) return false
  const namesakes = new Set([...(await listNamesakeFolders(job)), ...others])
  namesakes.delete(jobFolderPathOf(job))
  if (away.length + namesakes.size === 0) return true
  const missing = await findMissing(job)
  if (!missing) return false
  let isBrought = true
  for (const file of missing) {
    const found = away.find((path) => isFileOf(file, path))
    if (found) isBrought = (await bring(found, job, file)) && isBrought
  }
  const left = missing.filter((file) => !away.some((path) => isFileOf(file, path)))
  for (const folder of left.length > 0 ? namesakes : []) {
    isBrought = (await bringFromNamesake(folder, job, left)) && isBrought
  }
  return isBrought
}

/** A job that somebody went on with has its folder again, also when another device has deleted it. */
export const bringFolderBack: FileWriter = (jobId) =>
  inJobFolder(jobId, async (job) => {
    const isDeleted = await hasDeletedFolder(jobId)
    if (isDeleted === false) return 'done'
    const isBack = isDeleted && (await takeBackDeletedFolder(jobId, jobFolderPathOf(job)))
    return isBack ? 'done' : explainFailure()
  })

/**
 * Brings the photos and documents of a job into its folder that were put away before somebody took that
 * back, or that lie with another job of its number.
 */
export const bringFilesBack: FileWriter = (jobId) =>
  inJobFolder(jobId, async (job) => ((await bringAll(job)) ? 'done' : explainFailure()))

/** The same, also from where nobody expects them: for whoever misses some. */
export const lookForFiles: FileWriter = (jobId) =>
  inJobFolder(jobId, async (job) =>
    (await bringAll(job, await listFoldersOfNumber(job))) ? 'done' : explainFailure(),
  )
