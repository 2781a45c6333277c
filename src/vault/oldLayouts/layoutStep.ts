import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { withinTime } from '../../utils/withinTime'
import { probeVaultRoot } from '../presence/probeVaultRoot'

/** What an older work folder goes through once, on each device that opens it. */

type Tally = {
  changed: number
  /** Stays where it can be found, and is tried again at the next start. */
  failed: number
}

export const NOTHING: Tally = { changed: 0, failed: 0 }
export const FAILED: Tally = { changed: 0, failed: 1 }

/** One piece after the other, so that whoever types meanwhile notices nothing. */
export type LayoutStep = () => AsyncIterable<() => Promise<Tally>>

/** A call to a network drive that was switched off may never return. */
const LONGEST_PIECE_MS = 120_000
const LONGEST_PROBE_MS = 10_000

async function attempt(piece: () => Promise<Tally>) {
  try {
    return await withinTime(piece(), LONGEST_PIECE_MS, FAILED)
  } catch (failure) {
    console.warn('[vault:layout] a part of the older layout stays for now', failure)
    return FAILED
  }
}

const isReachable = () =>
  withinTime(
    probeVaultRoot().then(({ reachable }) => reachable),
    LONGEST_PROBE_MS,
    false,
  )

export type StepResult = Tally & {
  /** The rest waits until the folder is within reach. */
  isAway: boolean
}

/** Marked as done for this folder only when nothing is left to try again. */
export async function runOnce(marker: string, folder: string, step: LayoutStep) {
  const key = `${marker}:${folder}`
  const result: StepResult = { ...NOTHING, isAway: false }
  if ((await getAppStorage(key)) === true) return result
  for await (const piece of step()) {
    const { changed, failed } = await attempt(piece)
    result.changed += changed
    result.failed += failed
    if (failed > 0 && !(await isReachable())) return { ...result, isAway: true }
  }
  // Somebody may have chosen another one meanwhile.
  if ((await getStoredDirectoryPath()) !== folder) return { ...result, isAway: true }
  if (result.failed === 0) await setAppStorage(key, true)
  return result
}
