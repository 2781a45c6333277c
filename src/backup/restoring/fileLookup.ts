import { hasHostFileSystem } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { isSurelyAbsent, listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { comparable } from '../../host/workFolder/vaultPaths'

/** A photo or document of this device that a backup has too. */
export type OwnFile = {
  id: string
  estimateId: string | undefined
  /** Only its row is left: the work folder that had its file is another one, or has lost it. */
  isLost: boolean
}

/** Null where nobody can look. */
async function listFiles(folder: string) {
  const { entries, partialFailureCount } = await listVaultDirectoryDelta(folder, {
    recursive: true,
  })
  if (partialFailureCount > 0 && !(await isSurelyAbsent(folder))) return null
  const whole = entries.filter(({ isFile, size }) => isFile && size > 0)
  return new Set(whole.map(({ relativePath }) => comparable(relativePath)))
}

/** Tells which files lie in the work folder. */
export async function createFileLookup() {
  const hasFolder = hasHostFileSystem() && Boolean(await getStoredDirectoryPath())
  const folders = new Map<string, ReturnType<typeof listFiles>>()
  let isAway = false
  return {
    hasFolder,
    /** What may be there in a folder that is away is not lost. */
    async isGone(path: string) {
      if (!hasFolder) return true
      // All jobs of a company at once: each look takes as long as ten photos.
      const folder = path.split('/').slice(0, 2).join('/')
      const listing = folders.get(folder) ?? listFiles(folder)
      folders.set(folder, listing)
      const files = await listing
      if (!files) isAway = true
      return files !== null && !files.has(comparable(path))
    },
    isAway: () => isAway,
  }
}

export type FileLookup = Awaited<ReturnType<typeof createFileLookup>>
