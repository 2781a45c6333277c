/*
 * Gives one way to list and read the work folder, whether a host or the browser's file system API
 * serves it. Opening gets the folder, asking the user if need be, and picks the matching
 * implementation. Reading through the browser rejects when a folder or file is missing, so callers
 * must catch that.
 */
import { getBaseDirectoryHandle, reclaimFsPermission } from '../../host/workFolder/baseDirectory'
import type { BrowserFolder } from '../../host/workFolder/browserFolder'
import { readVaultFile } from '../../host/workFolder/vaultFiles'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { handlePickDirectory } from '../../vault/choosing/handlePickDirectory'

type Entry = { name: string; isDir: boolean; size: number }

/** The work folder as a host or a browser shows it. Paths are relative to it. */
export type FolderTree = {
  /** Null for a folder that isn't there or can't be read. */
  list: (path: string) => Promise<Entry[] | null>
  read: (path: string) => Promise<Uint8Array<ArrayBuffer> | null>
  /** Photos can stay where they lie. */
  isWorkFolder: boolean
}

const hostTree: FolderTree = {
  async list(path) {
    const { entries, partialFailureCount } = await listVaultDirectoryDelta(path)
    // A single failure makes the whole listing null, since a shortened list would pass for a
    // complete one.
    if (partialFailureCount > 0) return null
    return entries.map(({ relativePath, isDir, size }) => ({
      name: baseNameOf(relativePath),
      isDir,
      size,
    }))
  },
  read: readVaultFile,
  isWorkFolder: true,
}

function browserTree(root: BrowserFolder): FolderTree {
  async function open(path: string) {
    let folder: FileSystemDirectoryHandle = root
    // Empty segments are dropped, so an empty path gives the root and "a//b" equals "a/b".
    for (const name of path.split('/').filter(Boolean)) {
      folder = await folder.getDirectoryHandle(name)
    }
    return folder
  }
  return {
    async list(path) {
      try {
        const entries: Entry[] = []
        for await (const [name, handle] of (await open(path)).entries()) {
          const isDir = handle.kind === 'directory'
          // A handle carries no size, so each file has to be fetched for it; directories count as
          // 0.
          const size = isDir ? 0 : (await (handle as FileSystemFileHandle).getFile()).size
          entries.push({ name, isDir, size })
        }
        return entries
      } catch {
        return null
      }
    },
    async read(path) {
      const end = path.lastIndexOf('/')
      const folder = await open(path.slice(0, end))
      const file = await (await folder.getFileHandle(path.slice(end + 1))).getFile()
      return new Uint8Array(await file.arrayBuffer())
    },
    isWorkFolder: false,
  }
}

/** Asks for access again, or for the folder. Null when the user gives none. */
export async function openFolderTree(): Promise<FolderTree | null> {
  // Each further step runs only while there is no folder. The two requests answer just yes or no
  // here, so the handle is read again after a yes.
  let folder = await getBaseDirectoryHandle()
  if (!folder && (await reclaimFsPermission())) folder = await getBaseDirectoryHandle()
  if (!folder && (await handlePickDirectory())) folder = await getBaseDirectoryHandle()
  if (!folder) return null
  // The marker property tells a host's folder from a browser's directory handle, which is walked
  // directly.
  return 'isHostFolder' in folder ? hostTree : browserTree(folder)
}
