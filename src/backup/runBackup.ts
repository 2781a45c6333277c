import { isAndroid } from '../host/detect'
import { logError, logWarn } from '../host/hostLog'
import { getStoredDirectoryPath } from '../host/workFolder/baseDirectory'
import { guardFolder, isFolderUnsettled } from '../host/workFolder/unsettledFolder'
import { writeVaultRelative } from '../host/workFolder/vaultFiles'
import { VAULT_BACKUPS_DIR } from '../host/workFolder/workFolderLayout'
import { currentTexts } from '../storage/stores/currentTexts'
import { errorText } from '../utils/errorText'
import { withWriteTimeout } from './backupErrors'
import { backupFileName } from './fileNames'
import type { BackupProgressHooks } from './runGuard'
import type { BackupTier } from './tiers'
import { buildBackupZipBlob } from './writing/buildBackupZipBlob'
import { streamBackupViaHost } from './writing/streamBackupViaHost'
import type { ArchiveGaps } from './writing/writeFullBackupArchive'

/** A longer file never crosses the bridge of a phone. */
export const ANDROID_BRIDGE_CEILING_BYTES = 24 * 1024 * 1024

const VAULT_BACKUP_WRITE_TIMEOUT_MS = 120_000
const LOCAL_BACKUP_WRITE_TIMEOUT_MS = 60_000

const TAG = '[autoBackup]'

/** The work folder, or one outside of it that outlives it. */
export type BackupTarget = 'vault' | 'safe'

export type BackupOptions = {
  tier?: BackupTier
  target?: BackupTarget
  /** What the name says of the backup. */
  suffix?: string
  /** Instead of a name made of the time and the suffix. */
  filename?: string
  progress?: BackupProgressHooks
}

/** What only a host tells that writes the file by itself. */
type WrittenByHost = {
  filePath?: string
  /** The file lies in another folder than the one that was asked for. */
  usedFallback?: boolean
  fallbackTier?: string
  effectiveDir?: string
}

export type BackupRunResult =
  | ({ ok: true; filename: string; timestamp: string } & ArchiveGaps & WrittenByHost)
  | { ok: false; error: string }

async function writeIntoWorkFolder(filename: string, zip: Blob) {
  const path = `${VAULT_BACKUPS_DIR}/${filename}`
  const writing = writeVaultRelative(path, zip)
  const isWritten = await (isAndroid()
    ? withWriteTimeout(writing, VAULT_BACKUP_WRITE_TIMEOUT_MS, 'vault PUT')
    : writing)
  if (isWritten) return
  logWarn(TAG, 'write returned false:', path)
  throw new Error('Schreiben in den Arbeitsordner fehlgeschlagen')
}

async function writeIntoPhone(filename: string, zip: Blob) {
  const { pruneLocalBackups, writeLocalBackupZip } = await import('./localBackups')
  const writing = writeLocalBackupZip(filename, zip)
  await withWriteTimeout(writing, LOCAL_BACKUP_WRITE_TIMEOUT_MS, 'local backup write')
  await pruneLocalBackups()
}

async function write(
  filename: string,
  { tier = 'vollstaendig', target = 'vault', progress }: BackupOptions,
): Promise<ArchiveGaps & WrittenByHost> {
  // Nobody has said yet what is to happen with a folder that was just chosen.
  if (target === 'vault' && (isFolderUnsettled() || !(await getStoredDirectoryPath()))) {
    throw new Error('Kein Vault-Ordner konfiguriert')
  }
  // The host writes by itself. In the place of the folder may lie that of another business.
  if (target === 'vault' && (await guardFolder()) === 'changed') {
    throw new Error(currentTexts().folderRests)
  }
  const written = await streamBackupViaHost(tier, { target, outputName: filename }, progress)
  if (written) return written
  if (target === 'safe' && !isAndroid()) {
    throw new Error('Lokale Sicherung auf dieser Plattform nicht verfügbar')
  }
  const maxBytes = isAndroid() ? ANDROID_BRIDGE_CEILING_BYTES : undefined
  const { zip, ...gaps } = await buildBackupZipBlob(tier, progress, { maxBytes })
  await (target === 'safe' ? writeIntoPhone : writeIntoWorkFolder)(filename, zip)
  return gaps
}

/** Writes one backup. Never fails: the answer says why there is none. */
export async function runBackup(options: BackupOptions = {}): Promise<BackupRunResult> {
  const start = new Date()
  const { suffix = 'manual', filename = backupFileName(start, suffix) } = options
  try {
    const written = await write(filename, options)
    return { ok: true, filename, timestamp: start.toISOString(), ...written }
  } catch (failure) {
    logError(TAG, `${filename} failed:`, failure)
    return { ok: false, error: errorText(failure) }
  }
}
