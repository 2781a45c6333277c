import { isDesktopHost } from '../host/detect'
import type { VaultDirEntry } from '../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../host/workFolder/vaultListing'
import { VAULT_DEVICES_DIR, VAULT_SNAPSHOTS_DIR } from '../host/workFolder/workFolderLayout'

/** More than any workshop has; a folder that links to itself ends here. */
const MAX_ENTRIES = 1_000_000

/** A slow server answers several questions in the time of one. */
const AT_ONCE = 8

/** A disk gives the jobs of a customer in one answer, as long as nobody who types waits for it. */
const MOST_AT_ONCE = 5_000
const isCompany = (path: string) => /^\d{4}\/[^/]+$/.test(path)

export type WorkFolderWalk = {
  files: VaultDirEntry[]
  /** With any, the walk proves no absence. */
  unlisted: string[]
}

/** What a NAS keeps beside the files of its users. */
const isOfServer = (path: string) => /(^|\/)([.#]|@(eaDir|Recycle)(\/|$))/.test(path)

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

  function take(entries: readonly VaultDirEntry[]) {
    const listed = entries.filter((entry) => !isLeftOut(entry))
    count += listed.length
    for (const entry of listed) if (entry.isFile) walk.files.push(entry)
    return listed
  }

  /** False where one answer doesn't hold all of it. */
  async function listAtOnce(company: string) {
    const { entries, partialFailureCount } = await listVaultDirectoryDelta(company, {
      recursive: true,
      skipAttachmentDirs: true,
      maxEntries: MOST_AT_ONCE,
    })
    if (partialFailureCount === 0) take(entries)
    return partialFailureCount === 0
  }

  async function list(folder: string) {
    if (isDesktopHost() && isCompany(folder) && (await listAtOnce(folder))) return []
    const { entries, partialFailureCount } = await listVaultDirectoryDelta(folder, {
      maxEntries: MAX_ENTRIES,
    })
    if (partialFailureCount > 0) walk.unlisted.push(folder)
    return take(entries)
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
