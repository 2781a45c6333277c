import { readStoredSettings, storeSettings } from '../../data/state/settings'
import { joinRun } from '../../utils/joinedRuns'
import { runAuditRetention } from './auditRetention'
import { runSnapshotRetention } from './snapshotRetention'

const SECOND_MS = 1000
const HOUR_MS = 60 * 60 * SECOND_MS

/** So that the devices of a workshop that starts its day don't all go to the folder at once. */
const SPREAD_MS = 180 * SECOND_MS

async function archiveOldHistory() {
  const lastAuditArchiveAt = await runAuditRetention({ userSettings: readStoredSettings() })
  if (lastAuditArchiveAt) storeSettings((now) => ({ ...now, lastAuditArchiveAt }))
}

const removeOldSnapshots = () => runSnapshotRetention({ userSettings: readStoredSettings() })

function repeat(name: string, run: () => Promise<unknown>, firstMs: number, pauseMs: number) {
  const runAndWait = async () => {
    await joinRun(name, run).catch((failure) => console.warn(`[${name}] failed:`, failure))
    timer = setTimeout(runAndWait, pauseMs)
  }
  let timer = setTimeout(runAndWait, firstMs + Math.random() * SPREAD_MS)
  return () => clearTimeout(timer)
}

/**
 * Keeps database and work folder from growing without end, as the settings say. Begins when the folder
 * was read. Gives how to stop.
 */
export function startRetention() {
  const stops = [
    repeat('auditRetention', archiveOldHistory, 60 * SECOND_MS, 6 * HOUR_MS),
    repeat('snapshotRetention', removeOldSnapshots, 300 * SECOND_MS, 12 * HOUR_MS),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
