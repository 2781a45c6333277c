import type { StampedTable } from '../records/merging/recordParts'
import { RECORD_FACTS, STAMPED_TABLES, type TablesWith, tablesWith } from '../records/recordFacts'
import { sanitizeArchiveFileName } from './fileNames'

/** The entries of a backup, for those who write and those who read. */

export const MANIFEST_PATH = 'backup.json'

/** Marks a backup; older ones have it too. */
export const BACKUP_MARKER = 'xqb-pdr-vollbackup'

export const PHOTO_INDEX_PATH = 'photos/index.json'
export const DOCUMENT_INDEX_PATH = 'documents/index.json'
const ACTIVITY_PATH = 'audit/activity_logs.json'

/** Tables of which each has an entry, in their order. */
export const HISTORY_PATHS = {
  activity_logs: ACTIVITY_PATH,
  document_versions: 'audit/document_versions.json',
  email_logs: 'audit/email_logs.json',
  document_links: 'audit/document_links.json',
} as const

/** The records that stand in the manifest, each kind as a list by the name of its table. */
export const MANIFEST_TABLES = tablesWith({ backupEntry: MANIFEST_PATH })
export type ManifestTable = TablesWith<{ backupEntry: typeof MANIFEST_PATH }>

/** The entries of all others. */
export const SIDE_PATHS: { readonly [Table in StampedTable]?: string } = Object.fromEntries(
  STAMPED_TABLES.map((table) => [table, RECORD_FACTS[table].backupEntry] as const).filter(
    ([, path]) => path !== MANIFEST_PATH,
  ),
)

export const SNAPSHOTS_PATH = 'audit/pdf_snapshots.json'

/** Ids can come from anywhere, and one that led out of its folder would end every backup. */
const nameOf = (id: string) =>
  /[\\/%\p{Cc}]|^\.+$/u.test(id)
    ? id.replace(/[^\w-]/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`)
    : id

/** By it the picture of a photo is found; what follows is for people who look into the archive. */
export const photoPrefix = (jobId: string, sortOrder: number) =>
  `photos/${nameOf(jobId)}/${String(sortOrder).padStart(2, '0')}_`

/** The same for a document. */
export const documentPrefix = (jobId: string, documentId: string) =>
  `documents/${nameOf(jobId)}/${nameOf(documentId)}_`

/** Two dots in a row lead out of a folder, so nobody takes them. */
export const entryName = (name: string) => sanitizeArchiveFileName(name).replace(/\.{2,}/g, '.')
