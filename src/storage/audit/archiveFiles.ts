import { isRecord } from '../../engine/values'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../../host/workFolder/workFolderLayout'
import {
  type AuditArchiveFile,
  type AuditArchiveTable,
  workFolderMirror,
} from '../../host/workFolder/workFolderMirror'
import type { AuditEvent } from '../../records/types/audit'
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

/** The newest first. */
export async function getArchivedLogsForEntity(entityType: string, entityId: string) {
  const isOfEntity = (row: unknown): row is AuditEvent =>
    isRecord(row) && row.entityType === entityType && row.entityId === entityId
  const files = (await listArchiveFiles()).filter(({ table }) => table === 'activity_logs')
  const events = new Map<unknown, AuditEvent>()
  for (const file of files) {
    if (isTooLarge(file, 'skipping the History read')) continue
    for (const event of (await readArchiveFile(file.relPath)).filter(isOfEntity)) {
      // One event can stand in several files, and old ones have no id to tell.
      const key = event.id || event
      if (!events.has(key)) events.set(key, event)
    }
  }
  return [...events.values()].sort(newestFirst)
}
