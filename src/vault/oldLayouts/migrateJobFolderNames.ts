import { groupBy } from '../../engine/groupBy'
import { isRecord } from '../../engine/values'
import { DOCUMENTS_DIR, documentFileNames } from '../../host/jobFolders/attachmentFiles'
import { wantedJobFolder } from '../../host/jobFolders/jobFolderOf'
import {
  buildLegacyFolderPath,
  folderPathToVaultRelative,
  RECORD_FILE_NAME,
} from '../../host/jobFolders/jobFolderPath'
import {
  readVaultFileWithEtagResult,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import { listFolder } from '../../host/workFolder/vaultListing'
import { renameVaultPathWithRetry } from '../../host/workFolder/vaultMoving'
import { comparable, parentOf, sameVaultPath } from '../../host/workFolder/vaultPaths'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord } from '../../records/types/estimate'
import { getDocumentsForEstimate } from '../../storage/repository/documents'
import { getJob, iterateJobs } from '../../storage/repository/jobs'
import { replacePhotoFolderPrefix } from '../../storage/repository/photoFolders'
import {
  bringJobFolder,
  inJobFolderQueue,
  setJobFolder,
} from '../../storage/repository/updateJobFolder'
import { useMasterLists } from '../../storage/stores/masterLists'
import { ascending } from '../../utils/ascending'
import { parseJsonOrNull } from '../../utils/json'
import { bringPhotos } from './flattenPhotoFileNames'
import { FAILED, type LayoutStep, NOTHING } from './layoutStep'

/** So that whoever types meanwhile notices nothing. */
const PAGE = 100

const wantedPath = (job: EstimateRecord) => folderPathToVaultRelative(wantedJobFolder(job))

/** The customer may have got another name since the job was saved. */
function oldPathsOf(job: EstimateRecord, customers: ReadonlyMap<unknown, CustomerRecord>) {
  const { estimatePayload, customerSnapshot, reportNumber } = job
  if (!estimatePayload || !reportNumber) return []
  const customer = customers.get(estimatePayload.customerId)
  const paths = [customer ?? customerSnapshot, customerSnapshot].map((filed) =>
    folderPathToVaultRelative(buildLegacyFolderPath(estimatePayload, filed)),
  )
  return [...new Set(paths)].filter((path) => !sameVaultPath(path, wantedPath(job)))
}

/** The names of their files say nothing of the job, so each of the jobs gets a copy. */
async function copyDocuments(jobId: string, from: string, to: string) {
  for (const { filename, blob } of await getDocumentsForEstimate(jobId)) {
    for (const name of blob ? [] : documentFileNames(filename)) {
      const file = await readVaultFileWithEtagResult(`${from}/${DOCUMENTS_DIR}/${name}`)
      if (file.kind === 'error') return false
      if (file.kind === 'absent') continue
      const target = `${to}/${DOCUMENTS_DIR}/${name}`
      const copy = await writeVaultRelativeWithEtag(target, file.bytes, { createOnly: true })
      if (!copy.ok && !copy.conflict) return false
    }
  }
  return true
}

/** Jobs for the same car shared a folder. Who has no record file in it goes to one of his own. */
async function takeOut(job: EstimateRecord, folder: string) {
  const isElsewhere = job.lastFolderPath && !sameVaultPath(job.lastFolderPath, folder)
  const own = isElsewhere && job.lastFolderPath ? job.lastFolderPath : wantedPath(job)
  if (!(await copyDocuments(job.id, folder, own))) return false
  if (!isElsewhere) await setJobFolder(job.id, own)
  return (await bringPhotos(job.id)).failed === 0
}

async function findOwner(folder: string, jobs: readonly EstimateRecord[]) {
  const record = await readVaultFileWithEtagResult(`${folder}/${RECORD_FILE_NAME}`)
  if (record.kind === 'error') return 'unknown'
  const content = record.kind === 'ok' && parseJsonOrNull(new TextDecoder().decode(record.bytes))
  if (isRecord(content) && typeof content.id === 'string') return getJob(content.id)
  return jobs.find(({ lastFolderPath }) => !lastFolderPath || sameVaultPath(lastFolderPath, folder))
}

const renameFolder = (job: EstimateRecord, old: string) =>
  inJobFolderQueue(job.id, async () => {
    const current = wantedPath(job)
    const { success, code } = await renameVaultPathWithRetry(old, current)
    if (success) {
      await replacePhotoFolderPrefix(job.id, old, current)
      await setJobFolder(job.id, current)
    }
    return success ? 'moved' : code
  })

async function moveOldFolder(folder: string, jobIds: readonly string[]) {
  const jobs = (await Promise.all(jobIds.map(getJob)))
    .filter((job) => job !== undefined)
    .sort((a, b) => ascending(a.reportNumber ?? '', b.reportNumber ?? ''))
  const owner = await findOwner(folder, jobs)
  if (owner === 'unknown') return FAILED
  for (const job of jobs) {
    if (job.id !== owner?.id && !(await takeOut(job, folder))) return FAILED
  }
  // It belongs to a job that only other devices know so far.
  if (!owner || sameVaultPath(folder, wantedPath(owner))) return NOTHING
  const outcome = await renameFolder(owner, folder)
  if (outcome === 'OLD_MISSING') return NOTHING
  const isMoved =
    outcome === 'moved' || (outcome === 'NEW_EXISTS' && (await bringJobFolder(owner, folder)))
  return isMoved ? { changed: 1, failed: 0 } : FAILED
}

/** By where their folders would lie in the older layout, a page of jobs at a time. */
async function findOldPlaces() {
  const customers = new Map(useMasterLists.getState().customers.map((row) => [row.id, row]))
  const jobIds = new Map<string, string[]>()
  const companies = new Map<string, string>()
  let count = 0
  for await (const jobs of iterateJobs(PAGE)) {
    count += jobs.length
    for (const job of jobs) {
      for (const path of oldPathsOf(job, customers)) {
        jobIds.set(comparable(path), [...(jobIds.get(comparable(path)) ?? []), job.id])
        companies.set(comparable(parentOf(path)), parentOf(path))
      }
    }
  }
  return { jobIds, companies: [...companies.values()], count }
}

function lookInto(path: string) {
  const folders: string[] = []
  async function look() {
    const entries = await listFolder(path)
    if (!entries) return FAILED
    for (const { isDir, relativePath } of entries) if (isDir) folders.push(relativePath)
    return NOTHING
  }
  return { folders, look }
}

/** Windows leaves out the last dot of "Meier & Co.". */
const asOnDisk = (path: string) => comparable(path).replace(/[. ]+$/, '')

/** The folders of jobs get the number of the job in front of their name, by which they are found. */
export const migrateJobFolderNames: LayoutStep = async function* () {
  const { jobIds, companies, count } = await findOldPlaces()
  // Whose the folders are is known only once they were read.
  if (count === 0) yield async () => FAILED
  // A new work folder has none of thousands of customers, so each year is asked first.
  for (const [year, ofYear] of groupBy(companies, parentOf)) {
    const { folders: standing, look: lookIntoYear } = lookInto(year)
    yield lookIntoYear
    const names = new Set(standing.map(asOnDisk))
    for (const company of ofYear.filter((path) => names.has(asOnDisk(path)))) {
      const { folders, look } = lookInto(company)
      yield look
      for (const folder of folders) {
        const sharing = jobIds.get(comparable(folder))
        if (sharing) yield () => moveOldFolder(folder, sharing)
      }
    }
  }
}
