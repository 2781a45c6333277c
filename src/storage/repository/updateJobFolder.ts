import { jobFolders } from '../../host/workFolder/workFolderMirror'
import type { EstimateRecord } from '../../records/types/estimate'
import { joinRun } from '../../utils/joinedRuns'
import { withKeyedLock } from '../../utils/keyedLock'
import { writeTogether } from '../../utils/writeTogether'
import { db } from '../database'
import { replacePhotoFolderPrefix } from './photoFolders'
import { softRead } from './softRead'
import { noteWaitingFile } from './waitingFiles'
import { writeToWorkFolder } from './writeToWorkFolder'

const queueOf = (jobId: string) => `job folder:${jobId}`

/** For what is written into the folder of a job: never while the folder moves. */
export const inJobFolderQueue = <Result>(jobId: string, write: () => Promise<Result>) =>
  withKeyedLock(queueOf(jobId), write)

const movesKey = (jobId: string) => `movingFolder:${jobId}`

async function readMoves(jobId: string): Promise<string[]> {
  const moves = (await db.appStorage.get(movesKey(jobId)))?.value
  return Array.isArray(moves) ? moves : []
}

/** The rows know where the folder lies, and nobody needs to look for it elsewhere. */
const endMove = (jobId: string, lastFolderPath: string) =>
  db.transaction('rw', db.estimates, db.appStorage, async () => {
    await db.estimates.update(jobId, { lastFolderPath })
    await db.appStorage.delete(movesKey(jobId))
  })

/** The record was written there while the folder moved elsewhere: the next save brings it along. */
export const noteLeftFolder = (jobId: string, folder: string) =>
  db.transaction('rw', db.appStorage, async () => {
    const value = [...new Set([...(await readMoves(jobId)), folder])]
    await db.appStorage.put({ key: movesKey(jobId), value })
    await noteWaitingFile('estimates', jobId)
  })

/** Nothing when it has no other place; false when some of it is left at the old one. */
async function moveJobFolder(job: EstimateRecord) {
  const leftAt = await readMoves(job.id)
  const note = (folder: string) =>
    db.appStorage.put({ key: movesKey(job.id), value: [...new Set([...leftAt, folder])] })
  const moved = await (await jobFolders()).migrateJobFolder(job, { leftAt, note })
  if (!moved?.newRelative) return undefined
  const { newRelative, oldRelative = '', mergedFrom, allSucceeded } = moved
  for (const folder of mergedFrom) await replacePhotoFolderPrefix(job.id, folder, newRelative)
  if (allSucceeded) await endMove(job.id, newRelative)
  // After a failed step the old path stays, so that the next save finds the rest there.
  else if (mergedFrom.includes(oldRelative) && newRelative !== job.lastFolderPath) {
    await db.estimates.update(job.id, { lastFolderPath: newRelative })
  }
  return allSucceeded
}

/** For a folder in which nobody has looked for the job so far. False when some of it is left there. */
export const bringJobFolder = (job: EstimateRecord, lastFolderPath: string) =>
  inJobFolderQueue(job.id, async () => (await moveJobFolder({ ...job, lastFolderPath })) ?? false)

/** Where the files of the job lie from now on; its record file follows. */
export const setJobFolder = (jobId: string, lastFolderPath: string) =>
  db.transaction('rw', db.estimates, db.appStorage, async () => {
    await db.estimates.update(jobId, { lastFolderPath })
    await noteWaitingFile('estimates', jobId)
  })

const keepPaths = writeTogether((kept: readonly { id: string; lastFolderPath: string }[]) =>
  db.transaction('rw', db.estimates, db.photos, db.documents, async () => {
    const paths = new Map(kept.map(({ id, lastFolderPath }) => [id, lastFolderPath]))
    const stored = await db.estimates.bulkGet([...paths.keys()])
    const changed: EstimateRecord[] = []
    for (const job of stored) {
      const lastFolderPath = job && paths.get(job.id)
      if (!lastFolderPath || job.lastFolderPath === lastFolderPath) continue
      changed.push({ ...job, lastFolderPath })
      await replacePhotoFolderPrefix(job.id, job.lastFolderPath ?? '', lastFolderPath)
    }
    await db.estimates.bulkPut(changed)
  }),
)

/** Where the record file of a job is about to lie, and its photos with it. */
export const keepFolderPath = (id: string, lastFolderPath: string) =>
  keepPaths({ id, lastFolderPath })

/** "partly": the job is written, but some of its files are left where it was. */
export type FolderUpdate = 'done' | 'partly' | 'failed'

const readRow = (id: string) => softRead(() => db.estimates.get(id), undefined)

async function followRow(id: string): Promise<FolderUpdate> {
  const saved = await readRow(id)
  const isMoved =
    saved &&
    (await moveJobFolder(saved).catch((failure) => {
      console.warn('[repository] the rows of a job did not follow its folder', failure)
      return false
    }))
  // Moving can take minutes: what was saved meanwhile is in the file too, and a deleted job is not.
  const newest = await readRow(id)
  if (newest && !(await writeToWorkFolder((mirror) => mirror.mirrorEstimate(newest)))) {
    return 'failed'
  }
  return isMoved === false ? 'partly' : 'done'
}

/**
 * Brings the folder of a job to the name that its data give it now, and writes its record file. Never
 * rejects.
 */
export const updateJobFolder = (id: string) => joinRun(queueOf(id), () => followRow(id))

/** Nothing while the job has none. */
export const readLastFolderPath = async (id: string) => (await readRow(id))?.lastFolderPath
