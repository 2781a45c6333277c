import type { EstimateRecord } from '../../records/types/estimate'
import { hasHostFileSystem } from '../detect'
import { readVaultFileWithEtagResult } from '../workFolder/vaultFiles'
import type { VaultFolderPath } from '../workFolder/vaultFs'
import { isSurelyAbsent } from '../workFolder/vaultListing'
import { renameVaultPathWithRetry } from '../workFolder/vaultMoving'
import { sameVaultPath } from '../workFolder/vaultPaths'
import type { FolderMoves, JobFolderMigration } from '../workFolder/workFolderMirror'
import { isSameOrNumbered, wantedJobFolder } from './jobFolderOf'
import {
  classifyFolderForRecord,
  findFoldersByRecordId,
  legacyNoCustomerTwinFor,
} from './jobFolderOwner'
import { folderPathToVaultRelative, RECORD_FILE_NAME } from './jobFolderPath'
import { mergeOrphanFolderInto } from './mergeJobFolders'

/**
 * Where else the job lies. `isComplete` tells whether it was possible to look everywhere, `gone` the
 * folder that it had last: another device has moved it, or this one, whose window was closed then.
 */
async function findOldFolders(
  job: EstimateRecord,
  target: VaultFolderPath,
  known: readonly string[],
) {
  const current = folderPathToVaultRelative(target)
  const found: string[] = []
  const gone: string[] = []
  let isComplete = true

  for (const folder of known) {
    if (folder === current) continue
    const owner = await classifyFolderForRecord(folder, job.id)
    if (owner === 'holds') found.push(folder)
    if (owner === 'unknown') {
      if (await isSurelyAbsent(folder)) gone.push(folder)
      else isComplete = false
    }
  }

  const company = folderPathToVaultRelative({ year: target.year, firma: target.firma })
  const { folders, listingFailed } = await findFoldersByRecordId(company, job.id, current)
  if (listingFailed && !(await isSurelyAbsent(company))) isComplete = false
  found.push(...folders)

  const twin = legacyNoCustomerTwinFor(job, target)
  const isTwin = twin && !sameVaultPath(twin, current)
  if (isTwin && (await classifyFolderForRecord(twin, job.id)) === 'holds') found.push(twin)

  const isFirst = (folder: string, index: number) =>
    found.findIndex((other) => sameVaultPath(other, folder)) === index
  return { folders: found.filter(isFirst), gone, isComplete }
}

/** No file goes into a folder that may be another job's. */
async function isOpenTo(jobId: string, folder: string) {
  const owner = await classifyFolderForRecord(folder, jobId)
  if (owner !== 'unknown') return owner === 'holds'
  const record = await readVaultFileWithEtagResult(`${folder}/${RECORD_FILE_NAME}`)
  return record.kind === 'absent'
}

/** "partly": what could not be moved waits for the next save. */
type Outcome = 'moved' | 'partly' | 'gone' | 'refused'

async function moveFolder(jobId: string, old: string, current: string): Promise<Outcome> {
  const { success, code } = await renameVaultPathWithRetry(old, current)
  // An answer that got lost: it has moved all the same.
  if (success || (code === undefined && (await isSurelyAbsent(old)))) return 'moved'
  if (code !== 'NEW_EXISTS') {
    const reason = code ?? 'unknown'
    console.warn('[estimateRepo] folder rename failed after retries:', reason, old, '->', current)
  }
  if (code === 'OLD_MISSING') return 'gone'
  if (!(await isOpenTo(jobId, current))) return 'refused'
  return (await mergeOrphanFolderInto(old, current, jobId)) ? 'moved' : 'partly'
}

/** More devices than this never gave out one number. */
const MOST_FOLDERS = 9

/** The first of "KV-7 VW", "KV-7 VW (2)" … that isn't another job's. */
async function findFreeFolder(jobId: string, wanted: VaultFolderPath): Promise<VaultFolderPath> {
  for (let number = 2; number <= MOST_FOLDERS; number += 1) {
    const jobFolder = `${wanted.jobFolder} (${number})`
    const folder = { ...wanted, jobFolder }
    const owner = await classifyFolderForRecord(folderPathToVaultRelative(folder), jobId)
    if (owner !== 'foreign') return folder
  }
  return wanted
}

const NO_MOVES: FolderMoves = { leftAt: [], note: async () => undefined }

async function moveToWantedFolder(
  job: EstimateRecord,
  { leftAt, note }: FolderMoves,
): Promise<JobFolderMigration | undefined> {
  const wanted = wantedJobFolder(job)
  const last = job.lastFolderPath?.replaceAll('\\', '/')
  // It has none yet, or lies where it belongs: a customer can have thousands of jobs to look through.
  const isThere = last && isSameOrNumbered(last, folderPathToVaultRelative(wanted))
  if (!last || (isThere && leftAt.length === 0)) return undefined
  const owner = await classifyFolderForRecord(folderPathToVaultRelative(wanted), job.id)
  const target = owner === 'foreign' ? await findFreeFolder(job.id, wanted) : wanted
  const newRelative = folderPathToVaultRelative(target)
  const { folders, gone, isComplete } = await findOldFolders(job, target, [last, ...leftAt])
  if (folders.length > 0) await note(newRelative)
  const outcomes: Outcome[] = []
  for (const folder of folders) outcomes.push(await moveFolder(job.id, folder, newRelative))
  const renamed = outcomes[0] === 'moved' || outcomes[0] === 'partly'
  return {
    newRelative,
    renamed,
    ...(renamed && { oldRelative: folders[0] }),
    mergedFrom: [...gone, ...folders.filter((_, index) => outcomes[index] === 'moved')],
    allSucceeded:
      isComplete && outcomes.every((outcome) => outcome === 'moved' || outcome === 'gone'),
  }
}

/**
 * After a job was saved: brings its folder, and others that hold parts of it, to the place that its
 * data name now. Nothing when it is there. Never throws.
 */
export async function migrateJobFolder(
  job: EstimateRecord,
  moves = NO_MOVES,
): Promise<JobFolderMigration | undefined> {
  if (!job.reportNumber || !job.id || !hasHostFileSystem()) return undefined
  try {
    return await moveToWantedFolder(job, moves)
  } catch (error) {
    console.warn('[estimateRepo] migrateJobFolder error (non-fatal):', error)
    return undefined
  }
}
