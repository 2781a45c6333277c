import type { DocumentStatus } from '../../engine/documentTypes'
import { normalizeEstimateOnRead } from '../../records/sanitizing/normalizeEstimateOnRead'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../database'
import { iterateNewestFirst, listNewestFirst } from './newestFirst'
import { putNextVersion, type SaveKind, withTimes } from './stampedPut'
import { readLastFolderPath, updateJobFolder } from './updateJobFolder'

export type SaveOptions = SaveKind & {
  /** Keeps the record's own time, where it has one. */
  preserveUpdatedAt?: boolean
  /**
   * Returns only when the job's folder is where it belongs, with the copy of the job in it. Otherwise
   * the work folder follows by itself.
   */
  awaitMirror?: boolean
}

/** Newest first. */
export const listJobs = async () =>
  (await listNewestFirst(db.estimates, 'updatedAt')).map(normalizeEstimateOnRead)

export async function* iterateJobs(pageSize?: number) {
  for await (const page of iterateNewestFirst(db.estimates, 'updatedAt', pageSize)) {
    yield page.map(normalizeEstimateOnRead)
  }
}

/** So many of a status are read at once without holding up the window. */
const MOST_AT_ONCE = 500

/**
 * New ones and those in work. Nothing when they are so many that only pages can bring them. Each status
 * takes a single request: one for both would go from row to row, and wait for a busy window each time.
 */
export async function listJobsInHand() {
  const read = (status: DocumentStatus) =>
    db.estimates
      .where('status')
      .equals(status)
      .limit(MOST_AT_ONCE + 1)
      .toArray()
  const found = await Promise.all([read('Neu'), read('In Arbeit')])
  if (found.some((jobs) => jobs.length > MOST_AT_ONCE)) return undefined
  return found.flat().map(normalizeEstimateOnRead)
}

export async function getJob(id: string): Promise<EstimateRecord | undefined> {
  const stored = await db.estimates.get(id)
  return stored && normalizeEstimateOnRead(stored)
}

export async function listEstimateIdsWithPhotos() {
  const ids: unknown[] = await db.photos.orderBy('estimateId').uniqueKeys()
  return ids.filter((id) => typeof id === 'string')
}

const withSaveTimes = (job: EstimateRecord, { preserveUpdatedAt }: SaveOptions) =>
  withTimes(job, preserveUpdatedAt ? job.updatedAt : undefined)

async function waitForFolder(
  stored: EstimateRecord,
  { awaitMirror }: SaveOptions,
): Promise<EstimateRecord> {
  if (!awaitMirror) return stored
  await updateJobFolder(stored.id)
  const lastFolderPath = await readLastFolderPath(stored.id)
  return lastFolderPath ? { ...stored, lastFolderPath } : stored
}

/** The caller may have read the job before its folder moved. */
const folderOf = ({ lastFolderPath, writtenFiles }: EstimateRecord) => ({
  ...(lastFolderPath && { lastFolderPath }),
  ...(writtenFiles && { writtenFiles }),
})

export async function saveJob(job: EstimateRecord, options: SaveOptions = {}) {
  const stored = await putNextVersion(db.estimates, withSaveTimes(job, options), {
    ...options,
    keep: folderOf,
  })
  return waitForFolder(stored, options)
}

/** Nothing when there is a job with this id; then that one stays as it is. */
export const addJob = (job: EstimateRecord) =>
  db.transaction('rw', db.estimates, async () =>
    (await db.estimates.get(job.id)) ? undefined : putNextVersion(db.estimates, withTimes(job)),
  )

/**
 * Changes a stored job as it stands, one change at a time also between windows. Nothing when the job
 * is gone: a change never brings a deleted job back.
 */
export async function changeJob(
  id: string,
  change: (job: EstimateRecord) => EstimateRecord,
  options: SaveOptions = {},
) {
  const stored = await db.transaction('rw', db.estimates, async () => {
    const job = await getJob(id)
    return job && putNextVersion(db.estimates, withSaveTimes(change(job), options), options)
  })
  return stored && waitForFolder(stored, options)
}

/** Of thousands that are to change: each write waits for the disk, and a save of the user for one of them. */
export const JOBS_AT_ONCE = 50

/** For a change to many jobs: all of them take it, or none. Answers with those that it changed. */
export const changeJobs = (
  change: (job: EstimateRecord) => EstimateRecord,
  { ids, ...options }: Omit<SaveOptions, 'awaitMirror'> & { ids?: readonly string[] } = {},
) =>
  db.transaction('rw', db.estimates, async () => {
    const rows = ids ? await db.estimates.bulkGet([...ids]) : await db.estimates.toArray()
    const stored = rows.flatMap((row) => (row ? normalizeEstimateOnRead(row) : []))
    const next = stored.map((job) => [job, change(job)] as const).filter(([a, b]) => a !== b)
    return Promise.all(
      next.map(([, job]) => putNextVersion(db.estimates, withSaveTimes(job, options), options)),
    )
  })
