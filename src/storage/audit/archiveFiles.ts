import { isRecord } from '../../engine/values'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../../host/workFolder/workFolderLayout'
import {
  type AuditArchiveFile,
  type AuditArchiveTable,
  workFolderMirror,
} from '../../host/workFolder/workFolderMirror'
import type {
  AuditEvent,
  DocumentVersion,
  EmailLogEntry,
  PdfSnapshot,
} from '../../records/types/audit'
import { getAppStorage } from '../repository/appStorage'
import { newestFirst } from './readActivityLog'

/** In the order in which they are archived. */
export const ARCHIVED_TABLES: readonly AuditArchiveTable[] = [
  'activity_logs',
  'document_versions',
  'email_logs',
  'pdf_snapshots',
]

/** Events before it are not taken over from the work folder again. */
export const APP_STORAGE_KEY_ARCHIVE_CUTOFF = 'audit:archive:cutoffIso'

/** Older entries have been archived. The empty text before the first time. */
export async function readArchiveCutoff() {
  const cutoff = await getAppStorage(APP_STORAGE_KEY_ARCHIVE_CUTOFF)
  return typeof cutoff === 'string' ? cutoff : ''
}

export const listArchiveFiles = async () => (await workFolderMirror()).listAuditArchive()

export const readArchiveFile = async (relPath: string) =>
  (await workFolderMirror()).readAuditArchiveFile(relPath)

/** `whatIsLeftOut` goes to the log. */
export function isTooLarge({ relPath, sizeBytes }: AuditArchiveFile, whatIsLeftOut: string) {
  if (sizeBytes <= AUDIT_SHARD_READ_CEILING_BYTES) return false
  const size = `${(sizeBytes / 1024 / 1024).toFixed(1)} MB (> 16 MB ceiling)`
  console.warn(
    `[auditService] archive shard ${relPath} is ${size} — ${whatIsLeftOut} to avoid an OOM.`,
  )
  return true
}

type ArchivedRow = { id: string; timestamp: string }

/**
 * Each row of a table once, and the files that can't be read. Files are large, so `pick` keeps what is
 * wanted of each row.
 */
export async function readArchive<Row extends ArchivedRow>(
  files: readonly AuditArchiveFile[],
  table: AuditArchiveTable,
  pick: (row: Row) => Row | undefined,
  whatIsLeftOut: string,
) {
  const rows = new Map<unknown, Row>()
  const unread: string[] = []
  for (const file of files.filter((one) => one.table === table)) {
    const lines = isTooLarge(file, whatIsLeftOut) ? [] : await readArchiveFile(file.relPath)
    // None is ever written without a line.
    if (lines.length === 0) unread.push(file.relPath)
    for (const line of lines) {
      const row = isRecord(line) ? pick(line as Row) : undefined
      // One row can stand in several files, and old ones have no id to tell.
      const key = row?.id || row
      if (row && !rows.has(key)) rows.set(key, row)
    }
  }
  return { rows: [...rows.values()], unread }
}

/** The documents themselves would fill the memory. */
export const withoutSnapshot = ({ snapshotGz, snapshot, ...version }: DocumentVersion) => version

/** All that was archived of a document. */
export async function readArchivedHistory(entityType: string, entityId: string) {
  const files = await listArchiveFiles()
  const unread: string[] = []
  async function read<Row extends ArchivedRow & { entityType: string; entityId: string }>(
    table: AuditArchiveTable,
    strip: (row: Row) => Row = (row) => row,
  ) {
    const pick = (row: Row) =>
      row.entityType === entityType && row.entityId === entityId ? strip(row) : undefined
    const found = await readArchive(files, table, pick, 'skipping the History read')
    unread.push(...found.unread)
    return found.rows.sort(newestFirst)
  }
  return {
    logs: await read<AuditEvent>('activity_logs'),
    mails: await read<EmailLogEntry>('email_logs'),
    versions: await read<DocumentVersion>('document_versions', withoutSnapshot),
    snapshots: await read<PdfSnapshot>('pdf_snapshots'),
    unread,
  }
}

export type ArchivedHistory = Awaited<ReturnType<typeof readArchivedHistory>>

/** The newest first. */
export const getArchivedLogsForEntity = async (entityType: string, entityId: string) =>
  (await readArchivedHistory(entityType, entityId)).logs
