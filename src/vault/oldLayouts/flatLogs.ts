import { isAndroid } from '../../host/detect'
import { ATTACHMENT_DIRS } from '../../host/jobFolders/attachmentFiles'
import { JOB_HISTORY_FILE } from '../../host/jobFolders/jobFolderPath'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import {
  ACTIVITY_LOGS_FILE,
  AUDIT_SHARD_READ_CEILING_BYTES,
  DOCUMENT_LINKS_FILE,
  DOCUMENT_VERSIONS_FILE,
  EMAIL_LOGS_FILE,
  PDF_SNAPSHOTS_FILE,
  TOMBSTONES_FILE,
  VAULT_AUDIT_DIR,
} from '../../host/workFolder/workFolderLayout'
import { walkWorkFolder } from '../walkWorkFolder'

/** Earlier releases kept each log in one file, which grew without end. */
export const FLAT_AUDIT_STREAMS: readonly string[] = [
  ACTIVITY_LOGS_FILE,
  TOMBSTONES_FILE,
  DOCUMENT_VERSIONS_FILE,
  EMAIL_LOGS_FILE,
  DOCUMENT_LINKS_FILE,
  PDF_SNAPSHOTS_FILE,
]

/** The folder with the yearly files of this log; null for any other file. */
export function shardFolderFor(path: string) {
  const name = baseNameOf(path)
  const folder = parentOf(path)
  const isStream = folder === VAULT_AUDIT_DIR && FLAT_AUDIT_STREAMS.includes(name)
  const isHistory =
    name === JOB_HISTORY_FILE && !ATTACHMENT_DIRS.some((dir) => folder.endsWith(`/${dir}`))
  return isStream || isHistory ? path.slice(0, -'.jsonl'.length) : null
}

/** A clock that was wrong when the file was written makes no year of its own. */
export function shardYearFor(timeMs: number, now = new Date()) {
  const year = new Date(timeMs).getUTCFullYear()
  const current = now.getUTCFullYear()
  const isLikely = timeMs > 0 && year >= current - 25 && year <= current + 1
  return String(isLikely ? year : current)
}

/** A phone has no memory for larger ones, and leaves them to a desktop. */
const isForThisDevice = ({ size }: VaultDirEntry) =>
  !isAndroid() || size <= AUDIT_SHARD_READ_CEILING_BYTES

export async function listFlatJsonlFiles() {
  const { files, unlisted } = await walkWorkFolder()
  const flat = files.filter((file) => shardFolderFor(file.relativePath) && isForThisDevice(file))
  return { flat, isComplete: unlisted.length === 0 }
}
