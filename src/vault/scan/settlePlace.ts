import { isSameOrNumbered, wantedJobFolder } from '../../host/jobFolders/jobFolderOf'
import { folderPathToVaultRelative, RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { parentOf, sameVaultPath } from '../../host/workFolder/vaultPaths'
import type { EstimateRecord } from '../../records/types/estimate'
import { noteDeletedFiles } from '../../storage/repository/deletedFiles'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import {
  bringJobFolder,
  inJobFolderQueue,
  keepFolderPath,
  readLastFolderPath,
} from '../../storage/repository/updateJobFolder'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { leaveFolder } from '../records/leaveFolder'
import { readRecordFile } from '../records/readRecordFile'
import type { RecordTable } from '../records/recordKinds'
import { pathOfRow } from './readOwnFile'

const jobRecordPathIn = (folder: string) => `${folder}/${RECORD_FILE_NAME}`

const holdsJob = async (folder: string, id: string) => {
  const file = await readRecordFile(jobRecordPathIn(folder))
  if (file.kind === 'error' || file.kind === 'broken') return undefined
  return file.kind === 'ok' && file.record.id === id
}

/**
 * Where the job was known to lie there may be nothing any more, or the same job once more. `before` is
 * the job as it was known there.
 */
async function settleJobFolder(job: EstimateRecord, before: EstimateRecord, found: string) {
  const { lastFolderPath: known } = before
  if (!known || sameVaultPath(known, found)) return []
  const isThere = await holdsJob(known, job.id)
  if (isThere === undefined) return [known]
  if (!isThere) {
    if (job.lastFolderPath === known) await keepFolderPath(job.id, found)
    await inJobFolderQueue(job.id, async () =>
      // This device may have moved it on while the file was read.
      leaveFolder(before, (await readLastFolderPath(job.id)) ?? found),
    )
    return []
  }
  // Whichever folder stays, its record file follows.
  await noteWaitingFile('estimates', job.id)
  const wanted = folderPathToVaultRelative(wantedJobFolder(job))
  const leaving = [found, known].filter((folder) => !isSameOrNumbered(folder, wanted))
  const left: string[] = []
  for (const folder of leaving) if (!(await bringJobFolder(job, folder))) left.push(folder)
  return left
}

/**
 * A device that had been away wrote a record where it lay before: under the number, or in the folder,
 * that others have changed since. Gives the files that are to be looked at again. `stands` is what is
 * stored here, with all that was in the file, and `before` what was.
 */
export async function settlePlace(
  table: RecordTable,
  path: string,
  file: RecordCopy,
  { before, stands }: { before: RecordCopy | undefined; stands: RecordCopy },
) {
  if (table !== 'estimates') {
    if (pathOfRow(table, file) !== pathOfRow(table, stands)) await noteDeletedFiles(table, file)
    return []
  }
  const [job, known] = [stands, before ?? stands] as [EstimateRecord, EstimateRecord]
  const left = await settleJobFolder(job, known, parentOf(path))
  if (job.lastFolderPath !== known.lastFolderPath) {
    left.push(...(await settleJobFolder(job, job, parentOf(path))))
  }
  return left.map(jobRecordPathIn)
}
