import { groupBy } from '../../engine/groupBy'
import { type AuditArchiveTable, workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { auditLog } from '../../locales/de/auditLog'
import type { AuditEvent } from '../../records/types/audit'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { db } from '../database'
import { setAppStorage } from '../repository/appStorage'
import { APP_STORAGE_KEY_ARCHIVE_CUTOFF, ARCHIVED_TABLES } from './archiveFiles'
import { noteArchived } from './chainHead'
import { buildLiveVersionGuard } from './liveVersionGuard'
import { logArchiveEvent } from './logArchiveEvent'

type Counts = { [Table in AuditArchiveTable]: number }

export type ArchiveRun = {
  archived: Counts
  /** Old rows that stay all the same. */
  skipped: Counts
  /** Why the run stopped early, for the user. */
  error?: string
}

type Row = { id: string; timestamp: string }
type Guard = Awaited<ReturnType<typeof buildLiveVersionGuard>>

const noRows = (): Counts => ({
  activity_logs: 0,
  document_versions: 0,
  email_logs: 0,
  pdf_snapshots: 0,
})

/** NaN or 0 when there is none. */
const yearOf = ({ timestamp }: Row) => Number(timestamp.slice(0, 4))

/** The rows are deleted only when all of them are written. Answers what kept it from that. */
async function archiveTable(
  table: AuditArchiveTable,
  cutoffIso: string,
  isKept: Guard,
  { archived, skipped }: ArchiveRun,
) {
  const stored = db.table<Row, string>(table)
  const old = await stored.where('timestamp').below(cutoffIso).toArray()
  const moving = old.filter((row) => yearOf(row) && !isKept(row))
  skipped[table] = old.length - moving.length
  const { appendAuditArchive } = await workFolderMirror()
  for (const [year, rows] of groupBy(moving, yearOf)) {
    if (!(await appendAuditArchive(year, table, rows))) {
      return `Vault-Archiv-Schreibvorgang fehlgeschlagen für ${table} (${year}). Datenbank wurde nicht verändert.`
    }
  }
  archived[table] = await db.transaction('rw', stored, db.appStorage, async () => {
    // Another window may have archived some meanwhile.
    const left = new Set(await stored.where('timestamp').below(cutoffIso).primaryKeys())
    const moved = moving.filter(({ id }) => left.has(id))
    await stored.bulkDelete(moved.map((row) => row.id))
    if (table === 'activity_logs') await noteArchived(moved as AuditEvent[])
    return moved.length
  })
  return undefined
}

const reportFailure = (step: string) => (failure: unknown) =>
  console.error(`[auditService archiveOlderThan ${step}] failed:`, failure)

async function logRun(cutoffIso: string, { archived, skipped }: ArchiveRun) {
  const count = Object.values(archived).reduce((sum, rows) => sum + rows, 0)
  if (count === 0) return
  const summary = fillPlaceholders(auditLog.logArchived, { date: cutoffIso, n: count })
  await logArchiveEvent('audit.archive_run', summary, { cutoffIso, archived, skipped })
}

/** Takes the archived lines out of the files that all devices read. */
async function shrinkLiveStreams(
  cutoffIso: string,
  protectLiveDocVersion: Guard | undefined,
  skipTables: AuditArchiveTable[],
) {
  const { rewriteAuditStreamShardsBelowCutoff } = await workFolderMirror()
  const options = { protectLiveDocVersion, skipTables }
  const result = await rewriteAuditStreamShardsBelowCutoff(cutoffIso, options)
  const { rewritten, oversizeSkipped, errors } = result
  if (rewritten > 0 || oversizeSkipped.length > 0 || errors.length > 0) {
    console.log('[auditService] live audit shards shrunk post-archive', result)
  }
}

/** Moves old audit rows from the database to yearly files in the work folder. */
export async function archiveOlderThan(cutoffIso: string): Promise<ArchiveRun> {
  const run: ArchiveRun = { archived: noRows(), skipped: noRows() }
  const isLiveVersion = await buildLiveVersionGuard().catch(reportFailure('live versions'))
  // Without the guard, the only copy of a document as it was sent could go.
  const leftOut: AuditArchiveTable[] = isLiveVersion ? [] : ['document_versions']
  for (const table of ARCHIVED_TABLES.filter((name) => !leftOut.includes(name))) {
    const isKept = (table === 'document_versions' && isLiveVersion) || (() => false)
    try {
      const error = await archiveTable(table, cutoffIso, isKept, run)
      if (error) return { ...run, error }
    } catch (failure) {
      reportFailure(table)(failure)
      leftOut.push(table)
    }
  }
  await setAppStorage(APP_STORAGE_KEY_ARCHIVE_CUTOFF, cutoffIso).catch(reportFailure('watermark'))
  await logRun(cutoffIso, run)
  await shrinkLiveStreams(cutoffIso, isLiveVersion || undefined, leftOut).catch(
    reportFailure('shard-rewrite'),
  )
  return run
}
