import type { BackupArchiveSink } from './archiveSink'
import { backupTimeoutError } from './backupErrors'

export const BACKUP_IDLE_TIMEOUT_MS = 60_000
export const BACKUP_CEILING_FULL_MS = 5 * 60_000
export const BACKUP_CEILING_STANDARD_MS = 2 * 60_000

/** How whoever started a backup follows it. */
export type BackupProgressHooks = {
  /** Something was written. */
  onTick?: () => void
  /** Asked before each write. */
  isAborted?: () => boolean
  /** The host writes the file; whoever gives up cancels it there. */
  onSession?: (sessionId: string) => void
}

export type AbortReason = 'idle' | 'ceiling' | 'user'

type GuardOptions = {
  /** The longest time without progress. */
  idleMs: number
  /** The longest time of all. */
  ceilingMs: number
  pollMs?: number
  now?: () => number
  onAbort?: (reason: AbortReason) => void
}

export type BackupRunGuard = ReturnType<typeof createBackupRunGuard>

/** Gives up a backup that hangs: a network drive that is away leaves a write pending for ever. */
export function createBackupRunGuard({
  idleMs,
  ceilingMs,
  pollMs = 1_000,
  now = Date.now,
  onAbort,
}: GuardOptions) {
  const start = now()
  let lastProgress = start
  let reason: AbortReason | null = null
  let fail: (failure: Error) => void
  const abandoned = new Promise<never>((_, reject) => {
    fail = reject
  })
  abandoned.catch(() => {})

  function abort(why: AbortReason) {
    if (reason) return
    reason = why
    clearInterval(timer)
    try {
      onAbort?.(why)
    } catch {
      // The run is given up all the same.
    }
    fail(backupTimeoutError(why))
  }

  function check() {
    const time = now()
    if (time - start >= ceilingMs) abort('ceiling')
    else if (time - lastProgress >= idleMs) abort('idle')
  }
  const timer = setInterval(check, pollMs)

  function tick() {
    if (!reason) lastProgress = now()
  }

  return {
    tick,
    get aborted() {
      return reason !== null
    },
    get reason() {
      return reason
    },
    progress: { onTick: tick, isAborted: () => reason !== null } satisfies BackupProgressHooks,
    /** Fails as soon as the run is given up; its late result is dropped. */
    guard<Result>(run: Promise<Result>) {
      run.catch(() => {})
      return Promise.race([run, abandoned])
    },
    cancel: () => abort('user'),
    /** Ends the watching. */
    dispose: () => clearInterval(timer),
  }
}

export function refuseAbandoned({ isAborted }: BackupProgressHooks) {
  if (isAborted?.()) throw backupTimeoutError('idle', 'attempt abandoned')
}

/** Refuses each write once the run was given up, and tells of each that went through. */
export function guardArchiveWriter(
  sink: BackupArchiveSink,
  progress: BackupProgressHooks | undefined,
): BackupArchiveSink {
  if (!progress) return sink
  const guarded =
    <Input extends unknown[], Answer>(write: (...input: Input) => Promise<Answer>) =>
    async (...input: Input) => {
      refuseAbandoned(progress)
      const answer = await write(...input)
      progress.onTick?.()
      return answer
    }
  return {
    addText: guarded(sink.addText),
    addBinary: guarded(sink.addBinary),
    addPhotoFromVault: guarded(sink.addPhotoFromVault),
    addTextChunk: guarded(sink.addTextChunk),
  }
}
