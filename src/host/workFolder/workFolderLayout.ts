import type { AuditStream } from '../../records/types/audit'
import { sanitizePathSegment } from './pathSegments'

/** Where everything lies in the work folder. Paths are relative to it; nobody else composes them. */

export const VAULT_INDEX_DIR = '_index'
export const VAULT_DEVICES_DIR = '_devices'
export const VAULT_TABLES_DIR = '_tables'
export const VAULT_AUDIT_DIR = '_audit'
export const VAULT_BACKUPS_DIR = '_backups'
/** PDF snapshots: too many for the walks that compare records. */
export const VAULT_SNAPSHOTS_DIR = '_snapshots'
export const INVOICES_DIR = 'Rechnungen'
export const RECEIPTS_DIR = 'Quittungen'
export const RENTALS_DIR = 'Mietvertraege'

/** Lies in the folder of a business that is nobody's. */
export const DEMO_FILE = '_demo.json'

/** Beside those that are named like a year. */
export const RECORD_DIRS: readonly string[] = ['Rapporte', INVOICES_DIR, RECEIPTS_DIR, RENTALS_DIR]

/** Lies where a work folder was, and tells where it is now. */
export const MOVED_FILE = '_moved.json'

/** Of what lies at the top of a work folder, whether the application has put it there. */
export const isOfApplication = (name: string) =>
  /^(\d{4}|_.+)$/.test(name) || RECORD_DIRS.includes(name)

/** A folder that holds one of them was a work folder before. */
export const VAULT_MARKER_DIRS: readonly string[] = [
  VAULT_AUDIT_DIR,
  VAULT_INDEX_DIR,
  'Rapporte',
  INVOICES_DIR,
  RECEIPTS_DIR,
]

export const PEER_SETTINGS_FILE_PREFIX = 'settings-peer-'
/** Each device names in a file of its own which records it wrote last. */
export const CHANGES_FILE_PREFIX = 'changes-'
export const HEARTBEAT_FILE = 'heartbeat.json'

export const vaultIndexPath = (name: string) => `${VAULT_INDEX_DIR}/${name}.json`
export const peerSettingsPath = (deviceId: string) =>
  vaultIndexPath(PEER_SETTINGS_FILE_PREFIX + sanitizePathSegment(deviceId))
export const changesFilePath = (deviceId: string) =>
  vaultIndexPath(CHANGES_FILE_PREFIX + sanitizePathSegment(deviceId))
export const isChangesFilePath = (path: string) =>
  path.startsWith(`${VAULT_INDEX_DIR}/${CHANGES_FILE_PREFIX}`)
/** By which a device knows the folder again that it has used. */
export const folderIdentityPath = vaultIndexPath('folder')
export const heartbeatPath = `${VAULT_INDEX_DIR}/${HEARTBEAT_FILE}`
export const vaultLogoPath = `${VAULT_INDEX_DIR}/logo.b64`
export const vaultCertImagePath = `${VAULT_INDEX_DIR}/certimage.b64`
export const vaultTablePath = (table: string) => `${VAULT_TABLES_DIR}/${table}.json`

export const deviceFilePath = (deviceId: string) =>
  `${VAULT_DEVICES_DIR}/${sanitizePathSegment(deviceId)}.json`
export const isDevicesPath = (path: string) =>
  path === VAULT_DEVICES_DIR || path.startsWith(`${VAULT_DEVICES_DIR}/`)

export const activityLogShardDir = `${VAULT_AUDIT_DIR}/activity_logs`
export const tombstoneShardDir = `${VAULT_AUDIT_DIR}/tombstones`
export const auditStreamDir = (table: string) => `${VAULT_AUDIT_DIR}/${table}`
export const auditArchiveDir = `${VAULT_AUDIT_DIR}/archive`

/** Larger audit files are never read: a phone runs out of memory. */
export const AUDIT_SHARD_READ_CEILING_BYTES = 16 * 1024 * 1024

/** Without a device the name has no part for it. */
export function auditArchiveFilePath(year: number | string, table: string, deviceId?: string) {
  const device = deviceId?.replace(/[^\w-]/g, '')
  return `${auditArchiveDir}/${[year, table, device].filter(Boolean).join('--')}.jsonl`
}

/** Earlier releases kept each stream in one file. */
export const ACTIVITY_LOGS_FILE = 'activity_logs.jsonl'
export const TOMBSTONES_FILE = 'tombstones.jsonl'
export const DOCUMENT_VERSIONS_FILE = 'document_versions.jsonl'
export const EMAIL_LOGS_FILE = 'email_logs.jsonl'
export const DOCUMENT_LINKS_FILE = 'document_links.jsonl'
export const PDF_SNAPSHOTS_FILE = 'pdf_snapshots.jsonl'

export const legacyActivityLogPath = `${VAULT_AUDIT_DIR}/${ACTIVITY_LOGS_FILE}`
export const legacyTombstonesPath = `${VAULT_AUDIT_DIR}/${TOMBSTONES_FILE}`

const LEGACY_STREAM_FILES: { [Table in AuditStream]: string } = {
  document_versions: DOCUMENT_VERSIONS_FILE,
  email_logs: EMAIL_LOGS_FILE,
  document_links: DOCUMENT_LINKS_FILE,
  pdf_snapshots: PDF_SNAPSHOTS_FILE,
}

export const legacyAuditStreamPath = (table: AuditStream) =>
  `${VAULT_AUDIT_DIR}/${LEGACY_STREAM_FILES[table]}`
