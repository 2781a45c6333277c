import type { VaultDirEntry } from '../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../host/workFolder/vaultListing'
import { VAULT_DEVICES_DIR, VAULT_SNAPSHOTS_DIR } from '../host/workFolder/workFolderLayout'

/** More than any workshop has; a folder that links to itself ends here. */
const MAX_ENTRIES = 1_000_000

/** A slow server answers several questions in the time of one. */
const AT_ONCE = 8

export type WorkFolderWalk = {
  files: VaultDirEntry[]
  /** With any, the walk proves no absence. */
  unlisted: string[]
}

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1)

/** What a NAS keeps beside the files of its users. */
const isOfServer = (path: string) =>
  /^[.#]/.test(nameOf(path)) || ['@eaDir', '@Recycle'].includes(nameOf(path))

const isLeftOut = ({ relativePath }: VaultDirEntry) =>
  relativePath === VAULT_SNAPSHOTS_DIR ||
  relativePath === VAULT_DEVICES_DIR ||
  isOfServer(relativePath)

/** Photos and documents belong to a record file, which names them. */
const isAttachmentFolder = (path: string) => /^([^/]+\/){3}(Fotos|Dokumente)$/.test(path)

/**
 * All files of records, lists and logs, folder by folder: one listing of the whole would be cut off
 * where a workshop has 20,000 jobs.
 */
export async function walkWorkFolder(start = ''): Promise<WorkFolderWalk> {
  const walk: WorkFolderWalk = { files: [], unlisted: [] }
  let level = [start]
  let count = 0

  async function list(folder: string) {
    const { entries, partialFailureCount } = await listVaultDirectoryDelta(folder, {
      maxEntries: MAX_ENTRIES,
    })
    if (partialFailureCount > 0) walk.unlisted.push(folder)
    const listed = entries.filter((entry) => !isLeftOut(entry))
    count += listed.length
    walk.files.push(...listed.filter(({ isFile }) => isFile))
    return listed
      .filter(({ isDir, relativePath }) => isDir && !isAttachmentFolder(relativePath))
      .map(({ relativePath }) => relativePath)
  }

  while (level.length > 0) {
    const next: string[] = []
    const waiting = level.values()
    const listInTurn = async () => {
      for (const folder of waiting) {
        if (count > MAX_ENTRIES) walk.unlisted.push(folder)
        else next.push(...(await list(folder)))
      }
    }
    await Promise.all(Array.from({ length: AT_ONCE }, listInTurn))
    level = next
  }
  return walk
}
