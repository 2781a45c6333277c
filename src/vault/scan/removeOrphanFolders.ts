import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import type { WorkFolderWalk } from '../walkWorkFolder'

/** The files of a new job arrive one after the other, its record last. */
const UNTOUCHED_FOR_MS = 24 * 60 * 60 * 1000

/** Of a job whose record is gone: without it nobody finds them. */
const isHistory = (path: string, folder: string) =>
  /^(_history|_history\.jsonl|_history\/.*\.jsonl)$/.test(path.slice(folder.length + 1))

function isJobFolder({ relativePath }: VaultDirEntry) {
  const [, company, folder, ...rest] = relativePath.split('/')
  return folder !== undefined && rest.length === 0 && company !== INVOICES_DIR
}

const folderOf = (path: string) => path.split('/', 3).join('/')

/** A time that the server doesn't tell may be now. */
const isUntouched = ({ mtimeMs }: VaultDirEntry, now: number) =>
  mtimeMs > 0 && now - mtimeMs > UNTOUCHED_FOR_MS

export type OrphanSweep = { removed: number; errorSamples: string[] }

/**
 * Removes the folders of jobs that hold nothing but a history, or nothing at all. `now` is a time by
 * the clock of the folder. What may still be on its way to this device stays.
 */
export async function removeOrphanFolders(
  { files, folders, unlisted }: WorkFolderWalk,
  now: number,
): Promise<OrphanSweep> {
  const sweep: OrphanSweep = { removed: 0, errorSamples: [] }
  if (unlisted.length > 0) return sweep
  const inUse = new Set(
    [...files, ...folders]
      .filter((entry) => {
        const folder = folderOf(entry.relativePath)
        const isInside = entry.relativePath.length > folder.length
        return isInside ? !isHistory(entry.relativePath, folder) : !isUntouched(entry, now)
      })
      .map(({ relativePath }) => folderOf(relativePath)),
  )
  for (const entry of folders.filter(isJobFolder)) {
    const folder = entry.relativePath
    if (inUse.has(folder)) continue
    const anew = await listVaultDirectoryDelta(folder, { recursive: true })
    const isEmpty =
      anew.partialFailureCount === 0 &&
      anew.entries.every(
        (inside) => isHistory(inside.relativePath, folder) && isUntouched(inside, now),
      )
    if (!isEmpty) continue
    if (await removeVaultPath(folder)) {
      sweep.removed += 1
      console.log('[vault:scan] removed orphan folder', folder, anew.entries.length > 0)
    } else sweep.errorSamples.push(`orphan ${folder}: removeVaultPath returned false`)
  }
  return sweep
}
