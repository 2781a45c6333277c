/*
 * Writes backup archives into the phone's backup folder and clears out old ones. A write goes to a
 * partial name first and is renamed at the end; pruning relies on that ending to find writes that
 * were cut off. Errors from writing or renaming reach the caller, whereas those while pruning are
 * logged.
 */
import { phoneFiles } from '../host/android/phoneBridge'
import { logInfo, logWarn } from '../host/hostLog'
import { PHONE_BACKUPS } from '../host/ownBackups'
import { blobBytesToBase64 } from '../utils/base64'
import { PARTIAL_ENDING, PARTIAL_LIFETIME_MS, selectPreUpdatePruneCandidates } from './pruning'

const TAG = '[localBackup]'

const { directory } = PHONE_BACKUPS

const placeOf = (name: string) => ({ path: `${PHONE_BACKUPS.path}/${name}`, directory })

/** It carries its name only once it is whole. */
export async function writeLocalBackupZip(filename: string, zip: Blob) {
  const partial = placeOf(filename + PARTIAL_ENDING)
  const final = placeOf(filename)
  await phoneFiles.writeFile({ ...partial, data: await blobBytesToBase64(zip), recursive: true })
  // Has to wait for the write: if the app dies before this, just the partial file is left.
  await phoneFiles.rename({
    from: partial.path,
    to: final.path,
    directory,
    toDirectory: directory,
  })
  // The address serves the log alone, so failing to get it doesn't fail a finished backup.
  const address = await phoneFiles.getUri(final).catch(() => null)
  if (address) logInfo(TAG, 'wrote', address.uri)
}

/**
 * Swallows the failure so that pruning goes on to the next name.
 */
async function remove(name: string) {
  try {
    await phoneFiles.deleteFile(placeOf(name))
  } catch (failure) {
    logWarn(TAG, `${name} could not be removed`, failure)
  }
}

/** Removes what newer backups replace, and what a write that never ended left behind. */
export async function pruneLocalBackups(keepBeforeUpdates?: number) {
  try {
    const { files } = await phoneFiles.readdir(PHONE_BACKUPS)
    const names = files.filter(({ type }) => type === 'file').map(({ name }) => name)
    // A young partial file may belong to a write still going on, so its age counts as well as its
    // ending.
    const isStale = ({ name, mtime }: { name: string; mtime: number }) =>
      name.endsWith(PARTIAL_ENDING) && Date.now() - mtime > PARTIAL_LIFETIME_MS
    const stale = files.filter(isStale).map(({ name }) => name)
    const surplus = selectPreUpdatePruneCandidates(names, keepBeforeUpdates)
    for (const name of [...surplus, ...stale]) await remove(name)
  } catch (failure) {
    logWarn(TAG, 'the folder could not be read', failure)
  }
}
