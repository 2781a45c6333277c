/*
 * Turns records into lines of JSON and appends them to the log they belong to. The exported
 * functions choose the folder and the way of appending, and appendRows does the shared work: it
 * asks whether a folder is chosen, writes all rows in one call and turns the result into an
 * outcome. Deletion markers and a job's own history go to a yearly file, while the global log and
 * the streams go to parts that roll over by size.
 */
import { isSuccess } from '../../host/hostReply'
import { jobFolderOf } from '../../host/jobFolders/jobFolderOf'
import { jobHistoryDir } from '../../host/jobFolders/jobFolderPath'
import { getVaultAdapter } from '../../host/workFolder/vaultAdapter'
import {
  activityLogShardDir,
  auditStreamDir,
  tombstoneShardDir,
} from '../../host/workFolder/workFolderLayout'
import type { AuditEvent, AuditStream, AuditStreamRow } from '../../records/types/audit'
import type { Tombstone } from '../../records/types/tombstone'
import { getJob } from '../../storage/repository/jobs'
import { inJobFolderQueue } from '../../storage/repository/updateJobFolder'
import { rememberMarkers } from '../upkeep/readMarkers'
import { appendToRollingShard, appendYearlyJsonl } from './appendLines'

/** "skip": there is nowhere to write; "retry": the lines have to be tried again later. */
export type AppendOutcome = 'ok' | 'skip' | 'retry'

type Append = (folder: string, ...lines: string[]) => Promise<boolean>

/** Only where the host says so: one that can't answer may have a folder all the same. */
async function hasNoFolder() {
  // Without an adapter there is no reply, which counts as no folder. A reply that failed doesn't,
  // so the append is still tried and its lines aren't skipped.
  const reply = await getVaultAdapter()?.getStoredPath()
  return !reply || (isSuccess(reply) && !reply.body.path)
}

async function appendRows(
  append: Append,
  folder: string,
  rows: readonly object[],
): Promise<AppendOutcome> {
  // A row that can't be turned into JSON, a host that throws and a failed write all end as
  // "retry", so callers get an outcome and no exception.
  try {
    if (await hasNoFolder()) return 'skip'
    return (await append(folder, ...rows.map((row) => JSON.stringify(row)))) ? 'ok' : 'retry'
  } catch (failure) {
    console.warn(`[vault] ${folder} was not continued:`, failure)
    return 'retry'
  }
}

export async function appendTombstone(...markers: Tombstone[]) {
  const outcome = await appendRows(appendYearlyJsonl, tombstoneShardDir, markers)
  // Markers are remembered only once they stand in the folder; after "skip" or "retry" they are
  // still unwritten.
  if (outcome === 'ok') await rememberMarkers(markers)
  return outcome
}

export const appendAuditGlobal = (...events: AuditEvent[]) =>
  appendRows(appendToRollingShard, activityLogShardDir, events)

export const appendAuditStream = (table: AuditStream, ...rows: AuditStreamRow[]) =>
  appendRows(appendToRollingShard, auditStreamDir(table), rows)

/** The job's own history lies in its folder; one without number has none. */
export async function appendAuditEstimate(
  estimateId: string,
  ...events: AuditEvent[]
): Promise<AppendOutcome> {
  // The job is read inside its queue, so the folder path and the append belong to the same turn.
  return inJobFolderQueue(estimateId, async () => {
    const job = await getJob(estimateId)
    if (!job?.reportNumber) return 'skip'
    return appendRows(appendYearlyJsonl, jobHistoryDir(jobFolderOf(job)), events)
  })
}
