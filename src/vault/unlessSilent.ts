import { folderAnsweredAt } from '../host/workFolder/unsettledFolder'
import { withinTime } from '../utils/withinTime'
import type { FileOutcome } from './waitingQueue'

/** A job with many photos takes minutes on a slow server; no record holds up the others for ever. */
const LONGEST_WRITE_MS = 15 * 60_000

/**
 * What the writing comes to, or `silent` when the folder has answered nobody for so long: a call to a
 * network drive that was switched off may never return.
 */
export async function unlessSilent(
  writing: Promise<FileOutcome>,
  longestSilenceMs: number,
  silent: FileOutcome,
): Promise<FileOutcome> {
  const beganAt = Date.now()
  let waitsMs = longestSilenceMs
  while (waitsMs > 0) {
    const outcome = await withinTime<FileOutcome | undefined>(writing, waitsMs, undefined)
    if (outcome) return outcome
    if (Date.now() - beganAt >= LONGEST_WRITE_MS) return 'failed'
    waitsMs = folderAnsweredAt() + longestSilenceMs - Date.now()
  }
  return silent
}
