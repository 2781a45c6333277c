/*
 * Keeps old audit rows in an archive folder, in files by year, table and device, and lists and
 * reads them again. Writing finds this device's last part, fills it up to the rollover limit and
 * goes on in the next one. Because the name carries the device, two devices don't append to the
 * same file. Listing covers the files of all devices, and reading leaves out lines that aren't
 * JSON objects.
 */
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import { listVaultDirectory, listWholeFolder } from '../../host/workFolder/vaultListing'
import {
  AUDIT_SHARD_READ_CEILING_BYTES,
  auditArchiveDir,
  auditArchiveFilePath,
} from '../../host/workFolder/workFolderLayout'
import type { AuditArchiveFile, AuditArchiveTable } from '../../host/workFolder/workFolderMirror'
import { getDeviceId } from '../../storage/deviceIdentity'
import { ascending } from '../../utils/ascending'
import { AUDIT_SHARD_ROLLOVER_BYTES, concatJsonlChunks, parseJsonlLines } from '../jsonLines'
import { appendLines } from './appendLines'

/** Larger files could never be read again, so each device goes on in a next one. */
function archivePart(year: number, table: AuditArchiveTable, part: number) {
  // The first part has no number: "2024--email_logs--x.jsonl" is followed by
  // "2024--email_logs--x--2.jsonl".
  const path = auditArchiveFilePath(year, table, getDeviceId())
  return part > 1 ? path.replace(/\.jsonl$/, `--${part}.jsonl`) : path
}

/** Where this device went on last. Nothing where nobody can tell. */
async function findLastPart(year: number, table: AuditArchiveTable) {
  const entries = await listWholeFolder(auditArchiveDir)
  // An unknown listing must not pass for an empty folder, or the count would start at part 1
  // again, whatever its size.
  if (!entries) return undefined
  const sizes = new Map(entries.map(({ relativePath, size }) => [relativePath, size]))
  let part = 1
  // Parts are counted without gaps, so the first missing number ends the search. Without any file
  // the result is part 1 with size 0.
  while (sizes.has(archivePart(year, table, part + 1))) part += 1
  return { part, size: sizes.get(archivePart(year, table, part)) ?? 0 }
}

/** True when all rows are written: only then their caller may delete them. */
export async function appendAuditArchive(
  year: number,
  table: AuditArchiveTable,
  rows: readonly object[],
) {
  if (rows.length === 0) return true
  const last = await findLastPart(year, table)
  if (!last) return false
  let { part, size } = last
  let batch: string[] = []
  const writeBatch = () => appendLines(archivePart(year, table, part), batch)
  for (const row of rows) {
    const line = JSON.stringify(row)
    const added = new TextEncoder().encode(line).length + 1
    // A row that is larger than the limit by itself still goes into an empty part; without the
    // check of size, an empty part 1 would be passed over.
    if (size > 0 && size + added > AUDIT_SHARD_ROLLOVER_BYTES) {
      // The batch is empty when the existing file was already full before the first row. On false,
      // earlier parts may be written already, but the caller must keep its rows.
      if (batch.length > 0 && !(await writeBatch())) return false
      part += 1
      size = 0
      batch = []
    }
    batch.push(line)
    size += added
  }
  // There is something left to write here, as each new part takes at least the row that opened it.
  return writeBatch()
}

/**
 * The last group takes in the device and the part number, and may be absent. Files of other tables
 * are not listed.
 */
const ARCHIVE_FILE =
  /^(\d{4})--(activity_logs|document_versions|email_logs|pdf_snapshots)(?:--.+)?\.jsonl$/

/** Of all devices, the newest year first. */
export async function listAuditArchive(): Promise<AuditArchiveFile[]> {
  const files = (await listVaultDirectory(auditArchiveDir)).flatMap(({ relativePath, size }) => {
    const [, year, table] = ARCHIVE_FILE.exec(relativePath.slice(auditArchiveDir.length + 1)) ?? []
    if (!year) return []
    const named = table as AuditArchiveTable
    return [{ year: Number(year), table: named, relPath: relativePath, sizeBytes: size }]
  })
  return files.sort((a, b) => b.year - a.year || ascending(a.table, b.table))
}

/** Empty also when the file can't be read. */
export async function readAuditArchiveFile(relPath: string): Promise<object[]> {
  const options = { maxResponseBytes: AUDIT_SHARD_READ_CEILING_BYTES }
  const bytes = await readVaultFile(relPath, options).catch(() => null)
  const lines = bytes ? parseJsonlLines(concatJsonlChunks([bytes])) : []
  return lines.flatMap(({ row }) => (row ? [row] : []))
}
