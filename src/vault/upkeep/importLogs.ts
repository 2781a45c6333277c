/*
 * Copies rows that other devices wrote to the audit logs of the work folder into the local tables.
 * For each table the matching files are picked from the listing, read on from a stored mark,
 * filtered and added in small transactions. The mark is saved only after its rows, so a run that
 * breaks off repeats some reading but loses nothing. One table's failure is noted and the next
 * goes on; at the end the number of imported events goes to `sealImports`.
 */
import type { Table } from 'dexie'
import { isRecord } from '../../engine/values'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import {
  auditStreamDir,
  legacyActivityLogPath,
  legacyAuditStreamPath,
} from '../../host/workFolder/workFolderLayout'
import type { AuditStream } from '../../records/types/audit'
import type { AppSettings } from '../../records/types/settings'
import { readArchiveCutoff } from '../../storage/audit/archiveFiles'
import { AUDIT_CHAIN_RESEALED_EVENT } from '../../storage/audit/verifyChain'
import { db } from '../../storage/database'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { ascending } from '../../utils/ascending'
import { errorText } from '../../utils/errorText'
import { AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES, type JsonlLine } from '../jsonLines'
import { isReadToEnd, type ReadMark, readAppendedLines } from './readAppendedLines'
import { sealImports } from './sealImports'

type LogTable = 'activity_logs' | AuditStream

const STREAMS: readonly AuditStream[] = [
  'document_versions',
  'email_logs',
  'document_links',
  'pdf_snapshots',
]

/** How far each file of one log was read. */
type StreamMarks = {
  /**
   * By relative path, so a renamed file is read from its beginning.
   */
  files: { [path: string]: ReadMark }
  /** Nothing came of it, so an empty table is as it should be. */
  isEmpty: boolean
}

type LogRow = { [field: string]: unknown; id: string; metadata?: object }

/**
 * A stream that brought nothing has no entry, rather than a 0.
 */
export type LogImport = {
  auditEventsImported: number
  auditStreamsImported: { [Table in AuditStream]?: number }
  errorSamples: string[]
}

const isStreamMarks = (value: unknown): value is StreamMarks =>
  isRecord(value) && isRecord(value.files)

/** Where its rows stand: also in copies that a cloud client has set beside a file. The newest first. */
function filesOf(table: LogTable, files: readonly VaultDirEntry[]) {
  // The slash at the end keeps out folders whose names merely begin alike. The pattern allows
  // anything between year and ending, as in `2026 (1).jsonl`, but no subfolder.
  const folder = `${auditStreamDir(table)}/`
  const flat = table === 'activity_logs' ? legacyActivityLogPath : legacyAuditStreamPath(table)
  const isOfYear = (path: string) =>
    path.startsWith(folder) && /^\d{4}[^/]*\.jsonl$/.test(path.slice(folder.length))
  // The newest first matters because a run may stop at its read budget. The flat file of a table
  // comes last, whatever its time.
  return files
    .filter(({ isFile, relativePath }) => isFile && isOfYear(relativePath))
    .sort((a, b) => ascending(b.mtimeMs, a.mtimeMs))
    .concat(files.filter(({ relativePath }) => relativePath === flat))
}

/** Events that this device has moved to the archive don't come back from other ones. */
const findCutoff = async ({ auditRetentionMonths }: AppSettings) =>
  auditRetentionMonths === null || auditRetentionMonths === 0 ? '' : readArchiveCutoff()

/** Links alone have no time. */
function toRow(table: LogTable, { row, timestamp }: JsonlLine, cutoff: string) {
  if (typeof row?.id !== 'string' || !row.id) return []
  if (timestamp === undefined && table !== 'document_links') return []
  // Times are compared as text, which fits ISO times of one form: `2023-12-31T…` is before
  // `2024-01-01T…` and is dropped. One equal to the cutoff stays.
  return timestamp !== undefined && timestamp < cutoff ? [] : [row as LogRow]
}

/** Each save of the user waits for the transaction before it. */
const ROWS_AT_ONCE = 50

/** Rows are only ever added: what stands here already is as good. */
function addNewRows(table: LogTable, rows: readonly LogRow[]) {
  const stored: Table<LogRow, string> = db.table(table)
  return db.transaction('rw', stored, async () => {
    // Of lines with the same id within a batch, the last one wins.
    const byId = new Map(rows.map((row) => [row.id, row]))
    // Ids not found give undefined and remain in the map. Looking up and writing share one
    // transaction, so no row can slip in between.
    for (const row of await stored.bulkGet([...byId.keys()])) byId.delete(row?.id ?? '')
    await stored.bulkPut([...byId.values()])
    // Only the rows really added, so that the caller's count leaves out known ones.
    return [...byId.values()]
  })
}

const isCounted = ({ eventName }: LogRow) => eventName !== AUDIT_CHAIN_RESEALED_EVENT

/**
 * Worked out once for a run: each table gets the same cutoff and the same import time.
 */
type Source = {
  files: readonly VaultDirEntry[]
  folder: string | null
  cutoff: string
  importedAt: string
}

async function importLog(table: LogTable, source: Source) {
  const { files, folder, cutoff, importedAt } = source
  const listed = filesOf(table, files)
  if (listed.length === 0) return 0
  const key = `vaultAuditShardWatermark:${folder}:${auditStreamDir(table)}`
  const stored = await getAppStorage(key)
  const isLost = async () => (await db.table(table).count()) === 0
  // Marks are worth nothing once the rows they stand for are gone. An empty table therefore starts
  // from no marks, unless the files had brought no rows anyway.
  const marks: StreamMarks =
    isStreamMarks(stored) && (stored.isEmpty || !(await isLost()))
      ? stored
      : { files: {}, isEmpty: true }

  let [imported, bytesRead] = [0, 0]
  for (const file of listed) {
    const path = file.relativePath
    const known = marks.files[path]
    if (isReadToEnd(file, known)) continue
    for await (const { lines, bytes, mark } of readAppendedLines(file, known)) {
      const rows = lines.flatMap((line) => toRow(table, line, cutoff))
      const marked = table === 'activity_logs' ? rows.map(markImported(importedAt)) : rows
      // 120 rows make three transactions of 50, 50 and 20.
      for (let first = 0; first < marked.length; first += ROWS_AT_ONCE) {
        const added = await addNewRows(table, marked.slice(first, first + ROWS_AT_ONCE))
        imported += added.filter(isCounted).length
      }
      // Has to follow the rows: stored earlier, a failure in between would skip them for good.
      // Reading them twice does no harm, as known ids are left out.
      marks.files[path] = mark
      // Looks at the rows read, not at those added; one is enough to make an empty table
      // suspicious later.
      marks.isEmpty &&= rows.length === 0
      await setAppStorage(key, marks)
      bytesRead += bytes
      // The rest comes with the next run.
      if (bytesRead >= AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES) return imported
    }
  }
  return imported
}

/**
 * Keeps the other metadata, but replaces an import time that the row brought along.
 */
const markImported = (_importedAt: string) => (row: LogRow) => ({
  ...row,
  metadata: { ...row.metadata, _importedAt },
})

/**
 * Takes over what the other devices have added to the logs since the last time. `files` is a listing
 * with those below `_audit`. Never throws.
 */
export async function importLogs(
  files: readonly VaultDirEntry[],
  settings: AppSettings,
): Promise<LogImport> {
  const result: LogImport = { auditEventsImported: 0, auditStreamsImported: {}, errorSamples: [] }
  // Turns a failure into a short sample. Used nested: the inner ones cover one table each, the
  // outer one the preparation and the sealing.
  const attempt = async (name: string, run: () => Promise<unknown>) => {
    try {
      await run()
    } catch (failure) {
      result.errorSamples.push(`${name}: ${errorText(failure)}`.slice(0, 160))
    }
  }
  await attempt('logs', async () => {
    const source: Source = {
      files,
      folder: await getStoredDirectoryPath(),
      cutoff: await findCutoff(settings),
      importedAt: new Date().toISOString(),
    }
    await attempt('activity_logs', async () => {
      result.auditEventsImported = await importLog('activity_logs', source)
    })
    for (const table of STREAMS) {
      await attempt(table, async () => {
        const count = await importLog(table, source)
        if (count > 0) result.auditStreamsImported[table] = count
      })
    }
    // Called with 0 as well, since an entry held back earlier may be due by now.
    await sealImports(result.auditEventsImported, settings.region)
  })
  return result
}
