/*
 * Starts three recurring jobs once the work folder has been read: audit retention, the sweep of
 * sent PDFs, and the removal of deleted jobs and away files. They differ in first delay and pause,
 * and each run goes through joinRun under the name of its job. One abort signal serves them all.
 */
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { joinRun } from '../../utils/joinedRuns'
import { type RepeatedWork, repeatWork } from '../../utils/repeatWork'
import { removeAwayFiles } from '../jobFolders/awayFiles'
import { removeDeletedJobs } from '../records/removeDeletedJobs'
import { whenFolderRead } from '../running/folderRead'
import { runAuditRetention } from './auditRetention'
import { runSnapshotRetention } from './snapshotRetention'

const MINUTE_MS = 60 * 1000

const SPREAD = { spreadMs: 3 * MINUTE_MS }

/** Each begins after the folder was read. */
const JOBS: readonly RepeatedWork[] = [
  {
    ...SPREAD,
    name: 'auditRetention',
    firstMs: MINUTE_MS,
    pauseHours: 6,
    async run() {
      // Settings are read anew at each run, so a change applies without a restart.
      const lastAuditArchiveAt = await runAuditRetention({ userSettings: readStoredSettings() })
      // Builds on the settings as they are by then, not on those read before the run.
      if (lastAuditArchiveAt) storeSettings((now) => ({ ...now, lastAuditArchiveAt }))
    },
  },
  {
    ...SPREAD,
    name: 'snapshotRetention',
    firstMs: 5 * MINUTE_MS,
    pauseHours: 12,
    run: () => runSnapshotRetention({ userSettings: readStoredSettings() }),
  },
  {
    ...SPREAD,
    name: 'deletedJobs',
    firstMs: 10 * MINUTE_MS,
    pauseHours: 24,
    async run() {
      await removeDeletedJobs()
      await removeAwayFiles()
    },
  },
]

/** Keeps database and work folder from growing without end, as the settings say. Gives how to stop. */
export function startRetention() {
  // Exists before the folder is read, so stopping early hands the jobs a signal that is already
  // aborted.
  const stop = new AbortController()
  void whenFolderRead().then(() => {
    for (const job of JOBS) {
      void repeatWork({ ...job, run: () => joinRun(job.name, job.run) }, stop.signal)
    }
  })
  return () => stop.abort()
}
