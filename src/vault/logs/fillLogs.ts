import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import { jobHistoryDir } from '../../host/jobFolders/jobFolderPath'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { auditStreamDir } from '../../host/workFolder/workFolderLayout'
import type { AuditStream } from '../../records/types/audit'
import { db } from '../../storage/database'
import { deleteAppStorage, getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { inJobFolderQueue } from '../../storage/repository/updateJobFolder'
import { listWaitingFiles } from '../../storage/repository/waitingFiles'
import { joinRun } from '../../utils/joinedRuns'
import { fillLog, type LogRow } from './fillLog'

const STREAMS: readonly ('activity_logs' | AuditStream)[] = [
  'activity_logs',
  'document_versions',
  'email_logs',
  'pdf_snapshots',
  'document_links',
]

const readRows = (stream: (typeof STREAMS)[number]) => async (ids: readonly string[]) =>
  (await db.table<LogRow, string>(stream).bulkGet([...ids])).filter((row) => row !== undefined)

const readEvents = readRows('activity_logs')

/** They reach the folder by themselves. */
async function listWaitingIds(isForJobs: boolean) {
  const ids = new Set<string>()
  await db.auditOutbox.each(({ kind, event }) => {
    if ((kind === 'estimate') === isForJobs) ids.add(event.id)
  })
  return ids
}

async function fillStream(stream: (typeof STREAMS)[number]) {
  const table = db.table<LogRow, string>(stream)
  const inOrder = stream === 'document_links' ? table.toCollection() : table.orderBy('timestamp')
  const stored = await inOrder.primaryKeys()
  const waiting = await listWaitingIds(false)
  const settled = stored.filter((id) => !waiting.has(id))
  if (settled.length > 0) await fillLog(auditStreamDir(stream), settled, readRows(stream))
}

async function listEventsOfJobs() {
  const events = new Map<string, string[]>()
  const inOrder = db.activity_logs.orderBy('[entityType+entityId+timestamp]')
  await inOrder.eachKey((key, { primaryKey }) => {
    const [entityType, jobId]: unknown[] = Array.isArray(key) ? key : []
    if (entityType !== 'estimate' || typeof jobId !== 'string' || !jobId) return
    const ids = events.get(jobId)
    if (ids) ids.push(primaryKey)
    else events.set(jobId, [primaryKey])
  })
  return events
}

/** A slow server answers several questions in the time of one. */
const AT_ONCE = 8

/** False where records are still on their way: they decide where the history lies. */
async function fillJobHistories() {
  const unwritten = new Set((await listWaitingFiles('estimates')).map(({ id }) => id))
  const waiting = await listWaitingIds(true)
  const jobs = (await listEventsOfJobs()).entries()
  let isWhole = true
  const fillInTurn = async () => {
    for (const [jobId, events] of jobs) {
      const settled = events.filter((id) => !waiting.has(id))
      const job = settled.length > 0 ? await db.estimates.get(jobId) : undefined
      if (!job?.reportNumber) continue
      if (unwritten.has(jobId)) isWhole = false
      else {
        await inJobFolderQueue(jobId, () =>
          fillLog(jobHistoryDir(jobFolderOf(job)), settled, readEvents),
        )
      }
    }
  }
  await Promise.all(Array.from({ length: AT_ONCE }, fillInTurn))
  return isWhole
}

async function fillAll() {
  for (const stream of STREAMS) await fillStream(stream)
  return fillJobHistories()
}

/** For which folder it is to be done. */
const TO_FILL = 'vaultLogsToFill'
const TRY_AGAIN_MS = 60_000

/** For a folder that first has to get its records: they decide where the history lies. */
export const noteLogsToFill = async () => setAppStorage(TO_FILL, await getStoredDirectoryPath())

/**
 * Adds the history that a work folder lacks, for one that was chosen or lost. False when something is
 * still missing: it follows by itself, also after the next start.
 */
export async function fillLogs(): Promise<boolean> {
  await noteLogsToFill()
  const isWhole = await joinRun('work folder logs', fillAll).catch((failure) => {
    console.warn('[vault] the work folder lacks a part of the history', failure)
    return false
  })
  if (isWhole) await deleteAppStorage(TO_FILL)
  else setTimeout(() => void continueFillingLogs(), TRY_AGAIN_MS)
  return isWhole
}

export async function continueFillingLogs() {
  const folder = await getAppStorage(TO_FILL)
  if (folder && folder === (await getStoredDirectoryPath())) await fillLogs()
}
