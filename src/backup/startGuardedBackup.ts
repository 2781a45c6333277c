/*
 * Starts a backup under a guard that watches for idleness and total time, and returns its result
 * together with a way to cancel it. The backup reports its progress to the guard; any failure, an
 * abort included, becomes a result with ok false instead of a rejection.
 */
import { getHostBridge } from '../host/detect'
import { errorText } from '../utils/errorText'
import { type BackupOptions, type BackupRunResult, runBackup } from './runBackup'
import { type AbortReason, BACKUP_IDLE_TIMEOUT_MS, createBackupRunGuard } from './runGuard'

type Limits = { ceilingMs: number; onAbort: (reason: AbortReason) => void }

/** Gives up a backup that hangs, at the host too: otherwise half a file would stay there. */
export function startGuardedBackup(
  options: Omit<BackupOptions, 'progress'>,
  { ceilingMs, onAbort }: Limits,
) {
  let sessionId: string | undefined
  const guard = createBackupRunGuard({
    idleMs: BACKUP_IDLE_TIMEOUT_MS,
    ceilingMs,
    onAbort(reason) {
      onAbort(reason)
      // Before onSession has delivered an id, there is no session at the host to cancel.
      if (sessionId) void getHostBridge()?.backup?.cancel({ sessionId })
    },
  })
  async function run(): Promise<BackupRunResult> {
    const onSession = (id: string) => {
      sessionId = id
    }
    try {
      return await guard.guard(
        runBackup({ ...options, progress: { ...guard.progress, onSession } }),
      )
    } catch (failure) {
      return { ok: false, error: errorText(failure) }
    } finally {
      guard.dispose()
    }
  }
  return { result: run(), cancel: guard.cancel }
}
