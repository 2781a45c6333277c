import { db } from '../storage/database'

/** Of the rows in which each window writes down the jobs that nobody has saved there. */
export const UNSAVED_JOBS_PREFIX = 'unsavedJobs:'

export async function isAnythingUnsaved() {
  const windows = await db.appStorage.where('key').startsWith(UNSAVED_JOBS_PREFIX).toArray()
  return windows.some(({ value }) => Array.isArray(value) && value.length > 0)
}

let keep = async () => true

/** What writes down the entries that nobody has saved, so that they outlive their window. */
export function setKeeper(keeper: () => Promise<boolean>) {
  keep = keeper
}

const CHANNEL = 'zelvano-keep'

/** Hears when another window is about to end them all. */
export function keepWhenAsked() {
  new BroadcastChannel(CHANNEL).onmessage = () => void keep()
}

export function keepInAllWindows() {
  const others = new BroadcastChannel(CHANNEL)
  others.postMessage('keep')
  others.close()
  return keep()
}

/**
 * For what exists nowhere else any more once its sender was told that it has arrived. False when it
 * could not be written, as on a full disk.
 */
export const keepNow = () => keep()
