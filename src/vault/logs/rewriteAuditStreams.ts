/*
 * Shrinks the yearly logs of the work folder by moving old lines into the archive. For each table
 * it goes through the parts of past years, oldest first, and splits each into lines to keep and
 * lines to drop. The dropped ones are archived before the shorter text is handed back for writing,
 * so a failure in between leaves a line in both places rather than in none. One run shares one
 * archiver and one report, and a part that fails does not stop the others.
 */
import { groupBy } from '../../engine/groupBy'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import {
  AUDIT_SHARD_READ_CEILING_BYTES,
  auditStreamDir,
} from '../../host/workFolder/workFolderLayout'
import type {
  AuditArchiveTable,
  ShardRewrite,
  WorkFolderMirror,
} from '../../host/workFolder/workFolderMirror'
import { ascending } from '../../utils/ascending'
import { errorText } from '../../utils/errorText'
import {
  AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES,
  currentShardYear,
  type JsonlLine,
  joinJsonlLines,
  parseJsonlLines,
  parseShardFileName,
} from '../jsonLines'
import { readModifyWriteWithEtag } from '../readModifyWriteWithEtag'
import { appendAuditArchive, listAuditArchive, readAuditArchiveFile } from './auditArchive'

type Protect = (row: { [field: string]: unknown }) => boolean

const RETAINED_AUDIT_TABLES: readonly AuditArchiveTable[] = [
  'activity_logs',
  'document_versions',
  'email_logs',
  'pdf_snapshots',
]

/**
 * An absent time gives 0 and an unreadable one NaN; neither is above 0, which is how such lines
 * escape the cutoff.
 */
const yearOf = ({ timestamp = '' }: JsonlLine) => Number(timestamp.slice(0, 4))

/** A line without time stays, whatever it is. */
export function filterShardLinesBelowCutoff(
  text: string,
  cutoffIso: string,
  protect: Protect = () => false,
) {
  const lines = parseJsonlLines(text)
  const isOld = (line: JsonlLine) =>
    yearOf(line) > 0 && (line.timestamp ?? '') < cutoffIso && !(line.row && protect(line.row))
  // Times are compared as text, which works for ISO times of one form: 2022-12-31T23:00 comes
  // before 2023-01-01. An unreadable cutoff drops nothing.
  const dropped = Number.isNaN(Date.parse(cutoffIso)) ? [] : lines.filter(isOld)
  // Holds the line objects themselves, so two lines with the same text are still judged one by
  // one.
  const gone = new Set(dropped)
  const kept = lines.filter((line) => !gone.has(line))
  return { keptText: joinJsonlLines(kept.map(({ line }) => line)), dropped }
}

/**
 * A row without an id is recognised by its whole content.
 */
const idOf = (row: object) => ('id' in row ? row.id : JSON.stringify(row))

/** Adds what no device has archived: some had the rows of a log, but not yet those of the others. */
function createArchiver() {
  // Lives for one run, so the archive files of a table and year are read once, however many parts
  // that year has.
  const archived = new Map<string, Set<unknown>>()

  async function idsOf(table: AuditArchiveTable, year: number) {
    const key = `${table} ${year}`
    const known = archived.get(key)
    if (known) return known
    const ids = new Set<unknown>()
    for (const file of await listAuditArchive()) {
      if (file.table !== table || file.year !== year) continue
      for (const row of await readAuditArchiveFile(file.relPath)) ids.add(idOf(row))
    }
    archived.set(key, ids)
    return ids
  }

  return async (table: AuditArchiveTable, lines: readonly JsonlLine[]) => {
    // The archive is kept by year, and the year comes from the line, not from the name of the part
    // it lay in.
    for (const [year, ofYear] of groupBy(lines, yearOf)) {
      const ids = await idsOf(table, year)
      const missing = ofYear.flatMap(({ row }) => (row && !ids.has(idOf(row)) ? [row] : []))
      // Throwing here leaves the change of the log before it has a new text, so the lines stay
      // where they are.
      if (!(await appendAuditArchive(year, table, missing))) {
        throw new Error('its lines were not archived')
      }
      // Only after the append succeeded. If the same part is worked through again, or a later one
      // repeats a row, it is not archived twice.
      for (const row of missing) ids.add(idOf(row))
    }
  }
}

/** The parts of past years, to which nobody adds any more, oldest first. */
async function listPastShards(table: AuditArchiveTable) {
  const folder = auditStreamDir(table)
  const listed = (await listVaultDirectory(folder)).flatMap(({ relativePath, size }) => {
    const shard = parseShardFileName(relativePath.slice(folder.length + 1))
    return shard ? [{ ...shard, relPath: relativePath, sizeBytes: size }] : []
  })
  // The current year is left out because devices still append to it. Parts are compared as
  // numbers, so part 10 follows part 2.
  return listed
    .filter(({ year }) => year < currentShardYear())
    .sort((a, b) => ascending(a.year, b.year) || a.part - b.part)
}

/** Takes what is archived out of the logs that all devices read. */
export const rewriteAuditStreamShardsBelowCutoff: WorkFolderMirror['rewriteAuditStreamShardsBelowCutoff'] =
  async (cutoffIso, { protectLiveDocVersion, skipTables = [] } = {}) => {
    const report: ShardRewrite = {
      rewritten: 0,
      droppedLines: 0,
      oversizeSkipped: [],
      budgetSkipped: [],
      errors: [],
    }
    const archive = createArchiver()

    async function shrink(table: AuditArchiveTable, path: string) {
      // Only document versions can be held back by the caller; other tables go by time alone.
      const protect = table === 'document_versions' ? protectLiveDocVersion : undefined
      let droppedLines = 0
      const { kind } = await readModifyWriteWithEtag(path, async (text) => {
        const { keptText, dropped } = filterShardLinesBelowCutoff(text ?? '', cutoffIso, protect)
        // Set, not added up: the function can run again on newer content, and the last run is the
        // one that counts.
        droppedLines = dropped.length
        // Null leaves the file untouched, which spares a write and ends as no-op.
        if (droppedLines === 0) return null
        await archive(table, dropped)
        return keptText
      })
      if (kind === 'no-op') return
      if (kind !== 'written') throw new Error('it was not rewritten')
      report.rewritten += 1
      report.droppedLines += droppedLines
    }

    for (const table of RETAINED_AUDIT_TABLES.filter((name) => !skipTables.includes(name))) {
      let read = 0
      for (const { relPath, sizeBytes } of await listPastShards(table)) {
        if (sizeBytes > AUDIT_SHARD_READ_CEILING_BYTES) {
          report.oversizeSkipped.push({ relPath, sizeBytes })
          continue
        }
        // Counted before reading, and anew for each table. The part that crosses the budget is not
        // read, nor are the later ones of its table. Parts that are too large by themselves were
        // passed over above and use up nothing.
        read += sizeBytes
        if (read > AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES) {
          report.budgetSkipped.push(table)
          break
        }
        // The failure is noted with its path, cut to 160 characters, and the next part gets its
        // turn.
        await shrink(table, relPath).catch((failure) =>
          report.errors.push(`${relPath}: ${errorText(failure)}`.slice(0, 160)),
        )
      }
    }
    return report
  }
