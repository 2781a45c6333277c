/*
 * Keeps the outcome of the latest backups per kind in the app storage and mirrors it in the state.
 * followBackup marks a kind as under way, runs the backup and passes the result to note, which
 * writes it and loads all kinds again.
 */
import { isRecord } from '../engine/values'
import { type BackupHistory, type BackupKind, useBackupStatus } from '../state/backupStatus'
import { getAppStorage, setAppStorage } from '../storage/repository/appStorage'
import type { BackupRunResult } from './runBackup'

const KINDS: readonly BackupKind[] = ['daily', 'weekly', 'manual', 'export']

const keyOf = (kind: BackupKind) => `backup_history_${kind}`

async function read(kind: BackupKind): Promise<BackupHistory> {
  // A history that cannot be read, or is no record, counts as empty.
  const stored = await getAppStorage(keyOf(kind)).catch(() => null)
  return isRecord(stored) ? stored : {}
}

export async function loadBackupHistory() {
  const histories = await Promise.all(KINDS.map(async (kind) => [kind, await read(kind)] as const))
  useBackupStatus.setState({ history: Object.fromEntries(histories) })
}

async function note(kind: BackupKind, result: BackupRunResult) {
  const at = new Date().toISOString()
  // A success replaces everything and so clears an earlier failure; a failure is added and keeps
  // the last good backup.
  const changed: BackupHistory = result.ok
    ? {
        last: {
          at: result.timestamp,
          filename: result.filename,
          filePath: result.filePath,
          missing: result.missingPhotos,
          unreadable: result.unreadableRows,
        },
      }
    : { ...(await read(kind)), failure: { at, error: result.error } }
  // Trouble with the note must not turn a finished backup into a failed one.
  await setAppStorage(keyOf(kind), changed).catch((failure) =>
    console.warn('[backup] its outcome was not noted', failure),
  )
  await loadBackupHistory()
}

/** Shows everywhere that a backup is being made, and keeps how it went. */
export async function followBackup<Result extends BackupRunResult>(
  kind: BackupKind,
  run: () => Promise<Result>,
) {
  useBackupStatus.setState(({ underWay }) => ({ underWay: [...underWay, kind] }))
  try {
    // If run throws, nothing is noted, but the mark still goes.
    const result = await run()
    await note(kind, result)
    return result
  } finally {
    useBackupStatus.setState(({ underWay }) => ({
      underWay: underWay.filter((other) => other !== kind),
    }))
  }
}
