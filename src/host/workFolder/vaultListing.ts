import { isSuccess } from '../hostReply'
import { getVaultAdapter } from './vaultAdapter'
import type { VaultDirEntry } from './vaultFs'
import { parentOf, sameVaultPath } from './vaultPaths'
import { VAULT_MARKER_DIRS } from './workFolderLayout'

type ListOptions = { recursive?: boolean; maxEntries?: number }

export type VaultDelta = {
  entries: VaultDirEntry[]
  cursor: string | null
  /** Folders that could not be listed: with any, the listing proves no absence. */
  partialFailureCount: number
  failed?: true
}

const notListed = (): VaultDelta => ({
  entries: [],
  cursor: null,
  partialFailureCount: 1,
  failed: true,
})

/** Never passes a failed listing off as an empty folder. */
export async function listVaultDirectoryDelta(
  path = '',
  options: ListOptions & { since?: string; skipAttachmentDirs?: boolean } = {},
): Promise<VaultDelta> {
  const vault = getVaultAdapter()
  if (!vault) return { entries: [], cursor: null, partialFailureCount: 0 }
  const { recursive, maxEntries, since, skipAttachmentDirs } = options
  try {
    const reply = await vault.listVaultDir({
      relativePath: path,
      recursive,
      maxEntries,
      ...(since && { since }),
      ...(skipAttachmentDirs && { skipAttachmentDirs }),
    })
    if (!isSuccess(reply)) {
      console.warn(
        `[vault] listVaultDirectoryDelta — adapter returned ${reply.status} for "${path}"; NOT an empty vault`,
      )
      return notListed()
    }
    const { entries = [], cursor = null, partialFailureCount = 0 } = reply.body
    return { entries, cursor, partialFailureCount }
  } catch (error) {
    console.warn(
      `[vault] listVaultDirectoryDelta — threw for "${path}"; NOT an empty vault:`,
      error,
    )
    return notListed()
  }
}

/** Null unless surely everything in the folder is listed. */
export async function listWholeFolder(path: string) {
  const { entries, partialFailureCount } = await listVaultDirectoryDelta(path)
  return partialFailureCount > 0 ? null : entries
}

/** Some hosts report a missing folder as one that cannot be listed; then its parent tells. */
export async function isSurelyAbsent(folder: string): Promise<boolean> {
  const parent = parentOf(folder)
  const { entries, partialFailureCount, failed } = await listVaultDirectoryDelta(parent)
  if (partialFailureCount > 0) return !failed && parent !== '' && isSurelyAbsent(parent)
  return !entries.some((entry) => sameVaultPath(entry.relativePath, folder))
}

/** Empty where there surely is no such folder; null where nobody knows. */
export async function listFolder(path: string) {
  return (await listWholeFolder(path)) ?? ((await isSurelyAbsent(path)) ? [] : null)
}

/** Empty also after a failure: for decisions that lose nothing by it. */
export async function listVaultDirectory(path = '', options: ListOptions = {}) {
  return (await listVaultDirectoryDelta(path, options)).entries
}

/** Tells whether the chosen folder was a work folder before. */
export async function probeVaultMarkers() {
  const entries = await listVaultDirectory('', { maxEntries: 100 })
  const foundMarkers = entries
    .filter((entry) => entry.isDir && VAULT_MARKER_DIRS.includes(entry.relativePath))
    .map((entry) => entry.relativePath)
  return { hasMarkers: foundMarkers.length > 0, foundMarkers }
}
