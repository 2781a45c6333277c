import { readStoredSettings, storeSettings } from '../../data/state/settings'
import { joinRun } from '../../utils/joinedRuns'
import { wait } from '../../utils/wait'
import { removeDeletedJobs } from '../records/removeDeletedJobs'
import { whenFolderRead } from '../running/folderRead'
import { runAuditRetention } from './auditRetention'
import { runSnapshotRetention } from './snapshotRetention'

const SECOND_MS = 1000
const HOUR_MS = 60 * 60 * SECOND_MS

/** So that the devices of a workshop that starts its day don't all go to the folder at once. */
const SPREAD_MS = 180 * SECOND_MS

type Job = {
  name: string
  run: () => Promise<unknown>
  /** After the folder was read. */
  firstMs: number
  pauseMs: number
}

const JOBS: readonly Job[] = [
  {
    name: 'auditRetention',
    firstMs: 60 * SECOND_MS,
    pauseMs: 6 * HOUR_MS,
    async run() {
      const lastAuditArchiveAt = await runAuditRetention({ userSettings: readStoredSettings() })
      if (lastAuditArchiveAt) storeSettings((now) => ({ ...now, lastAuditArchiveAt }))
    },
  },
  {
    name: 'snapshotRetention',
    firstMs: 300 * SECOND_MS,
    pauseMs: 12 * HOUR_MS,
    run: () => runSnapshotRetention({ userSettings: readStoredSettings() }),
  },
  {
    name: 'deletedJobs',
    firstMs: 600 * SECOND_MS,
    pauseMs: 24 * HOUR_MS,
    run: removeDeletedJobs,
  },
]

async function repeat({ name, run, firstMs, pauseMs }: Job, { signal }: AbortController) {
  await whenFolderRead()
  await wait(firstMs + Math.random() * SPREAD_MS)
  while (!signal.aborted) {
    await joinRun(name, run).catch((failure) => console.warn(`[${name}] failed:`, failure))
    await wait(pauseMs)
  }
}

/** Keeps database and work folder from growing without end, as the settings say. Gives how to stop. */
export function startRetention() {
  const stop = new AbortController()
  for (const job of JOBS) void repeat(job, stop)
  return () => stop.abort()
}
