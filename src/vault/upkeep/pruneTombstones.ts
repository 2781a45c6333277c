/*
 * Moves deletion markers from before a cutoff out of the shared logs into archives by year of
 * deletion. Each log is read, its old lines are appended to the archives, and only then is the log
 * rewritten without them. In that order a failure in between leaves a line in both places, not in
 * none. The rewrite works on the text as it stands at that moment, so lines added since the first
 * reading survive.
 */
import { groupBy } from '../../engine/groupBy'
import { hasHostFileSystem } from '../../host/detect'
import { appendVaultRelative, readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import {
  auditArchiveFilePath,
  legacyTombstonesPath,
  tombstoneShardDir,
} from '../../host/workFolder/workFolderLayout'
import { type JsonlLine, joinJsonlLines, parseJsonlLines, parseShardFileName } from '../jsonLines'
import { isUnguardedFolder } from '../logs/ownParts'
import { readModifyWriteWithEtag } from '../readModifyWriteWithEtag'

export type TombstonePruneResult = {
  examined: number
  kept: number
  archived: number
  archiveError?: string
  rewriteError?: string
}

const yearOf = ({ row }: JsonlLine) => String(row?.deletedAt).slice(0, 4)

/**
 * A line without a valid date parses to NaN, which is never below the cutoff, so broken lines stay
 * in the log. The year must have four digits because it goes into the name of the archive.
 */
const isBefore = (cutoffMs: number) => (line: JsonlLine) =>
  Date.parse(String(line.row?.deletedAt)) < cutoffMs && /^\d{4}$/.test(yearOf(line))

/**
 * Stops at the first year that fails. False can therefore also mean that earlier years were
 * archived, and the caller must then leave the log as it is.
 */
async function archive(lines: readonly JsonlLine[]) {
  for (const [year, ofYear] of groupBy(lines, yearOf)) {
    const text = joinJsonlLines(ofYear.map(({ line }) => line))
    const path = auditArchiveFilePath(year, 'tombstones')
    if (!(await appendVaultRelative(path, text, { multiline: true }))) return false
  }
  return true
}

async function pruneFile(path: string, cutoffMs: number): Promise<TombstonePruneResult> {
  const read = await readVaultFileWithEtagResult(path)
  const untouched = { examined: 0, kept: 0, archived: 0 }
  if (read.kind === 'error') return { ...untouched, rewriteError: `read failed for ${path}` }
  // The etag is what guards the rewrite against changes by others, so a file without one is not
  // touched or counted.
  if (read.kind === 'absent' || !read.etag) return untouched
  const lines = parseJsonlLines(new TextDecoder().decode(read.bytes))
  const old = lines.filter(isBefore(cutoffMs))
  const examined = lines.length
  if (old.length === 0) return { examined, kept: examined, archived: 0 }
  if (!(await archive(old))) {
    const archiveError = `archive write failed for ${path}`
    return { examined, kept: examined, archived: 0, archiveError }
  }
  // Lines are recognised by their text, not by their position, which may have shifted by the time
  // of the rewrite.
  const archived = new Set(old.map(({ line }) => line))
  let kept = 0
  const { kind } = await readModifyWriteWithEtag(path, (text) => {
    const rest = parseJsonlLines(text ?? '').filter(({ line }) => !archived.has(line))
    // Set anew on each try, so the count belongs to the text that was written last.
    kept = rest.length
    return joinJsonlLines(rest.map(({ line }) => line))
  })
  if (kind === 'written') return { examined, kept, archived: old.length }
  const reason = kind === 'max-retries' ? 'exhausted retries' : 'failed'
  const rewriteError = `rewrite ${reason} for ${path} (archive intact, file unchanged)`
  return { examined, kept: examined, archived: old.length, rewriteError }
}

/** Moves old deletions out of the files that every device reads. */
export async function pruneTombstones(cutoffIso: string): Promise<TombstonePruneResult> {
  const total: TombstonePruneResult = { examined: 0, kept: 0, archived: 0 }
  // Without a guard, what another device adds meanwhile would be lost.
  if (!hasHostFileSystem() || (await isUnguardedFolder())) return total
  const cutoffMs = Date.parse(cutoffIso)
  if (Number.isNaN(cutoffMs)) return { ...total, archiveError: 'invalid cutoffIso' }
  const listed = (await listVaultDirectory(tombstoneShardDir))
    .filter(({ isFile }) => isFile)
    .map(({ relativePath }) => relativePath)
    .filter((path) => parseShardFileName(path.slice(tombstoneShardDir.length + 1)))
  // The legacy log lies outside the shard folder and is added here. Where it does not exist, it
  // counts as zero.
  for (const path of [...listed, legacyTombstonesPath]) {
    const result = await pruneFile(path, cutoffMs)
    total.examined += result.examined
    total.kept += result.kept
    total.archived += result.archived
    // The first error of each kind is kept, and a file that fails does not keep the next ones from
    // being pruned.
    total.archiveError ??= result.archiveError
    total.rewriteError ??= result.rewriteError
  }
  return total
}
