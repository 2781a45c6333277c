import { RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { mergeOrphanFolderInto } from '../../host/jobFolders/mergeJobFolders'
import { listFolder } from '../../host/workFolder/vaultListing'
import { renameVaultPathWithRetry } from '../../host/workFolder/vaultMoving'
import { baseNameOf, parentOf, sameVaultPath } from '../../host/workFolder/vaultPaths'
import { VAULT_SNAPSHOTS_DIR } from '../../host/workFolder/workFolderLayout'
import type { EstimateRecord } from '../../records/types/estimate'
import { readRecordFile } from './readRecordFile'

/** Photos and the user's own files exist nowhere else, so they outlast a deleted job for a while. */
export const DELETED_JOBS_DIR = `${VAULT_SNAPSHOTS_DIR}/deleted`

export const deletedJobFolder = (id: string) => `${DELETED_JOBS_DIR}/${id}`

/** A folder is filled with thousands of jobs one after the other, each of which asks. */
const LISTING_HOLDS_MS = 30_000

type Folders = Promise<string[] | undefined>

const listings = new Map<string, { until: number; folders: Folders }>()

export const forgetListings = () => listings.clear()

export const forgetListing = (folder: string) => void listings.delete(folder)

async function listNow(folder: string) {
  const entries = await listFolder(folder)
  if (!entries) forgetListing(folder)
  return entries?.filter(({ isDir }) => isDir).map(({ relativePath }) => relativePath)
}

/** Nothing when nobody can tell now. */
export function listFolders(folder: string) {
  const known = listings.get(folder)
  if (known && Date.now() < known.until) return known.folders
  const folders = listNow(folder)
  listings.set(folder, { until: Date.now() + LISTING_HOLDS_MS, folders })
  return folders
}

/** Its name begins with the number, whatever became of the vehicle. */
export async function findFoldersByNumber(company: string, job: EstimateRecord) {
  const folders = (await listFolders(company)) ?? []
  const candidates = folders.filter((path) =>
    baseNameOf(path).startsWith(`${job.reportNumber?.trim()} `),
  )
  const found: string[] = []
  for (const folder of candidates) {
    const file = await readRecordFile<EstimateRecord>(`${folder}/${RECORD_FILE_NAME}`)
    if (file.kind === 'ok' && file.record.id === job.id) found.push(folder)
  }
  return found
}

/** Another device may have moved the folder since this one wrote there. */
export async function findMovedFolder(job: EstimateRecord) {
  const last = job.lastFolderPath
  if (!last) return undefined
  const found = await findFoldersByNumber(parentOf(last), job)
  return found.find((folder) => !sameVaultPath(folder, last))
}

/** Whether files of the job are left from when it was deleted; nothing when nobody can tell now. */
export const hasDeletedFolder = async (id: string) =>
  (await listFolders(DELETED_JOBS_DIR))?.includes(deletedJobFolder(id))

/** A job that comes back finds its photos where they were. Gives the folder. */
export async function takeBackDeletedFolder(id: string, folder: string) {
  const deleted = deletedJobFolder(id)
  if (!(await hasDeletedFolder(id))) return undefined
  const { success, code } = await renameVaultPathWithRetry(deleted, folder)
  const isBack =
    success || (code === 'NEW_EXISTS' && (await mergeOrphanFolderInto(deleted, folder, id)))
  forgetListing(DELETED_JOBS_DIR)
  return isBack ? folder : undefined
}

/** The folder of a deleted job leaves the sight of the user and of all who look for records. */
export async function putAwayDeletedFolder(id: string, folder: string) {
  const deleted = deletedJobFolder(id)
  const { success, code } = await renameVaultPathWithRetry(folder, deleted)
  forgetListing(DELETED_JOBS_DIR)
  forgetListing(parentOf(folder))
  if (success || code === 'OLD_MISSING') return true
  return code === 'NEW_EXISTS' && mergeOrphanFolderInto(folder, deleted, id)
}
