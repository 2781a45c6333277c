/*
 * Moves flat log files into their new form in two passes over one list: first a copy of each file
 * where a backup is wanted, then the consolidation of those that have one. A file that fails in
 * either pass is noted and the others go on. The whole run holds the 'audit outbox' lock and keeps
 * a flag raised, and a marker for the work folder is stored when nothing is left to do.
 */
import { appendVaultRelative, writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { VAULT_AUDIT_DIR } from '../../host/workFolder/workFolderLayout'
import { setAppStorage } from '../../storage/repository/appStorage'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withKeyedLock } from '../../utils/keyedLock'
import { setJsonlMigrationInProgress } from '../logs/migrationFlag'
import { consolidateFlatJsonlFile } from './consolidateFlatJsonlFile'
import { listFlatJsonlFiles } from './flatLogs'
import { readLogPieces } from './readLogPieces'

export const logsDoneKey = (workFolder: string) => `vaultJsonlShardingDone:${workFolder}`

const MOST_SAMPLES = 8

export type MigrationProgress = { ratio: number; label: string }

export type MigrationResult = {
  ok: boolean
  consolidated: number
  failed: number
  backupFolder?: string | undefined
  errorSamples: string[]
}

type Options = { autoBackup: boolean; onProgress: (progress: MigrationProgress) => void }

async function backupFlatFile({ relativePath }: VaultDirEntry, folder: string) {
  const copy = `${folder}/${relativePath}.bak`
  let isBegun = false
  for await (const piece of readLogPieces(relativePath)) {
    // The first piece begins the copy and later ones are added to it. A piece that ends at a line
    // end can be decoded alone, as no character of several bytes is cut there.
    const isWritten = isBegun
      ? await appendVaultRelative(copy, new TextDecoder().decode(piece), { multiline: true })
      : await writeVaultRelative(copy, piece)
    if (!isWritten) return false
    isBegun = true
  }
  return true
}

type OnFile = (index: number, path: string) => void

/** Those of which there is a copy by now. */
async function backUp(files: readonly VaultDirEntry[], folder: string, onFile: OnFile) {
  const copied = new Set<VaultDirEntry>()
  for (const [index, file] of files.entries()) {
    onFile(index, file.relativePath)
    // A read that throws counts like a write that was refused: the file is missing from the set,
    // and the next one gets its turn.
    if (await backupFlatFile(file, folder).catch(() => false)) copied.add(file)
  }
  return copied
}

/** Gives what went wrong, by file. One that has no copy stays where it is. */
async function moveLogs(
  files: readonly VaultDirEntry[],
  copied: ReadonlySet<VaultDirEntry>,
  onFile: OnFile,
) {
  const errors: string[] = []
  for (const [index, file] of files.entries()) {
    onFile(index, file.relativePath)
    try {
      // Thrown inside the try, so a missing copy is listed among the errors like a failed move.
      if (!copied.has(file)) throw new Error(currentTexts().jsonlMigrationNotBackedUp)
      await consolidateFlatJsonlFile(file)
    } catch (failure) {
      errors.push(`${file.relativePath}: ${errorText(failure)}`)
    }
  }
  return errors
}

async function migrate(
  workFolder: string,
  { autoBackup, onProgress }: Options,
): Promise<MigrationResult> {
  const t = currentTexts()
  const { flat, isComplete } = await listFlatJsonlFiles()
  const backupFolder = autoBackup ? `${VAULT_AUDIT_DIR}/migration_backup_${Date.now()}` : undefined
  // With a backup, copying fills the first half of the bar and moving the second: for the third of
  // four files (index 2) that is 0.25 and then 0.75. Without one, moving has it all and the same
  // file stands at 0.5.
  const share = backupFolder ? 0.5 : 1

  const tellCopy: OnFile = (index, path) =>
    onProgress({
      ratio: (index / flat.length) * share,
      label: fillPlaceholders(t.jsonlMigrationBackupStep, { name: baseNameOf(path) }),
    })
  // Without a backup all files go into the set, or moveLogs would refuse them.
  const copied = backupFolder ? await backUp(flat, backupFolder, tellCopy) : new Set(flat)
  // Not one copy came about, so it ends before any log is touched. An empty list passes on and can
  // still set the marker.
  if (flat.length > 0 && copied.size === 0) {
    const errorSamples = [t.jsonlMigrationBackupFailed]
    return { ok: false, consolidated: 0, failed: 0, backupFolder, errorSamples }
  }

  const errors = await moveLogs(flat, copied, (index, path) =>
    onProgress({
      ratio: 1 - share + (index / flat.length) * share,
      label: path.split('/').slice(-2).join('/'),
    }),
  )
  const failed = errors.length
  // An incomplete listing may hide further logs, so it leaves the marker unset even when nothing
  // failed.
  if (failed === 0 && isComplete) await setAppStorage(logsDoneKey(workFolder), true)
  return {
    ok: failed === 0,
    consolidated: flat.length - failed,
    failed,
    backupFolder,
    errorSamples: errors.slice(0, MOST_SAMPLES),
  }
}

/**
 * Brings the logs of earlier releases into yearly files. New lines wait meanwhile, in all windows.
 */
export const runJsonlShardingMigration = (workFolder: string, options: Options) =>
  withKeyedLock('audit outbox', async () => {
    setJsonlMigrationInProgress(true)
    try {
      return await migrate(workFolder, options)
    } finally {
      // Also after a throw, or the flag would stay raised.
      setJsonlMigrationInProgress(false)
    }
  })
