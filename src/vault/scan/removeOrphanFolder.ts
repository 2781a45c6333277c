import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { baseNameOf } from '../../host/workFolder/vaultPaths'

/** The files of a new job arrive one after the other, its record last. */
const UNTOUCHED_FOR_MS = 24 * 60 * 60 * 1000

/** A time that the server doesn't tell may be now. */
const isUntouched = ({ mtimeMs }: VaultDirEntry, now: number) =>
  mtimeMs > 0 && now - mtimeMs > UNTOUCHED_FOR_MS

/** Of a job whose record is gone: without that nobody finds them. */
const isHistory = ({ relativePath }: VaultDirEntry) =>
  /^[^/]+\/[^/]+\/[^/]+\/(_history|_history\.jsonl|_history\/[^/]+\.jsonl)$/.test(relativePath)

/**
 * Removes the folder of a job that holds nothing but a history, or nothing at all. `now` is a time by
 * the clock of the work folder. What may still be on its way to this device stays.
 */
export async function removeOrphanFolder(
  folder: VaultDirEntry,
  inside: readonly VaultDirEntry[],
  now: number,
): Promise<'kept' | 'removed' | 'failed'> {
  const isLeftBehind = (entries: readonly VaultDirEntry[]) =>
    entries.every((entry) => isHistory(entry) && isUntouched(entry, now))
  if (!isUntouched(folder, now) || !isLeftBehind(inside)) return 'kept'
  const path = folder.relativePath
  const anew = await listVaultDirectoryDelta(path, { recursive: true })
  if (anew.partialFailureCount > 0 || !isLeftBehind(anew.entries)) return 'kept'
  if (!(await removeVaultPath(path))) return 'failed'
  console.log('[vault:scan] removed orphan folder', baseNameOf(path), anew.entries.length > 0)
  return 'removed'
}
