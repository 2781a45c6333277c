import { bytesToBase64 } from '../../utils/base64'
import { Refusal, replyWith } from '../refusal'
import { withCheckedPaths } from '../workFolder/checkedVaultFs'
import { jobFolderOperations } from '../workFolder/jobFolderOperations'
import { appendLine, contentBytes, pieceOf, sha256EntityTag } from '../workFolder/vaultContent'
import type { VaultDirEntry, VaultFs } from '../workFolder/vaultFs'
import { parentOf } from '../workFolder/vaultPaths'
import { isListedInWalk, newestOf } from '../workFolder/vaultWalk'

type Entry = { bytes: Uint8Array | null; mtimeMs: number }

const isBelow = (path: string, folder: string) => folder === '' || path.startsWith(`${folder}/`)

/** A work folder that lasts as long as the test: the measure for the real ones. */
export function createMemoryVaultFs(): VaultFs {
  /** Folders have no bytes. */
  const entries = new Map<string, Entry>([['', { bytes: null, mtimeMs: 0 }]])
  let storedPath: string | null = null

  function makeFolder(path: string) {
    if (entries.get(path)?.bytes) throw new Error(`${path} is a file`)
    if (entries.has(path)) return
    makeFolder(parentOf(path))
    entries.set(path, { bytes: null, mtimeMs: Date.now() })
  }

  function put(path: string, bytes: Uint8Array) {
    if (entries.has(path) && !entries.get(path)?.bytes) throw new Error(`${path} is a folder`)
    makeFolder(parentOf(path))
    entries.set(path, { bytes, mtimeMs: Date.now() })
    return { success: true, etag: sha256EntityTag(bytes) }
  }

  function checkConditions(path: string, ifMatch?: string, ifNoneMatch?: string) {
    const present = entries.get(path)?.bytes
    const currentEtag = present ? sha256EntityTag(present) : null
    const isFree = ifNoneMatch ? !present?.length : !ifMatch || currentEtag === ifMatch
    if (!isFree) throw new Refusal(412, 'precondition failed', { conflict: { currentEtag } })
  }

  function list(folder: string, recursive = false, skipAttachmentDirs = false) {
    const options = { recursive, skipAttachmentDirs }
    const found: VaultDirEntry[] = []
    for (const [relativePath, { bytes, mtimeMs }] of entries) {
      if (!relativePath || parentOf(relativePath) !== folder) continue
      const entry = {
        relativePath,
        isFile: !!bytes,
        isDir: !bytes,
        mtimeMs,
        size: bytes?.length ?? 0,
      }
      if (!isListedInWalk(entry, options)) continue
      found.push(entry)
      if (recursive && entry.isDir) found.push(...list(relativePath, recursive, skipAttachmentDirs))
    }
    return found
  }

  const files = {
    exists: async (path: string) => entries.has(path),

    readVaultFile: ({ relativePath, maxResponseBytes = Infinity, fromByte }) =>
      replyWith(async () => {
        const entry = entries.get(relativePath)
        if (!entry) throw new Refusal(404, 'Datei nicht gefunden')
        if (!entry.bytes) throw new Error(`${relativePath} is a folder`)
        if (fromByte !== undefined) {
          return { base64: pieceOf(bytesToBase64(entry.bytes), fromByte, maxResponseBytes) }
        }
        if (entry.bytes.length > maxResponseBytes) {
          throw new Refusal(413, 'Datei zu gross', { code: 'ECONTENTTOOLARGE' })
        }
        return { base64: bytesToBase64(entry.bytes), etag: sha256EntityTag(entry.bytes) }
      }, ''),

    writeVaultFile: ({ relativePath, content, encoding, ifMatch, ifNoneMatch }) =>
      replyWith(async () => {
        checkConditions(relativePath, ifMatch, ifNoneMatch)
        return put(relativePath, contentBytes(content, encoding))
      }, ''),

    listVaultDir: ({ relativePath = '', recursive, maxEntries = 50_000, skipAttachmentDirs }) =>
      replyWith(async () => {
        const all = list(relativePath, recursive, skipAttachmentDirs)
        const listed = all.slice(0, maxEntries)
        const partialFailureCount = all.length > maxEntries ? 1 : 0
        return { entries: listed, cursor: newestOf(listed), partialFailureCount }
      }, ''),

    removeVaultPath: ({ relativePath }) =>
      replyWith(async () => {
        for (const path of [...entries.keys()]) {
          if (path === relativePath || isBelow(path, relativePath)) entries.delete(path)
        }
        return { success: true }
      }, ''),
  } satisfies Partial<VaultFs> & { exists: (path: string) => Promise<boolean> }

  return withCheckedPaths({
    ...files,
    ...jobFolderOperations(files),

    appendVaultFile: ({ relativePath, line }) =>
      replyWith(async () => {
        const bytes = entries.get(relativePath)?.bytes ?? new Uint8Array()
        return put(relativePath, appendLine(bytes, line))
      }, ''),

    renameVaultPath: ({ oldPath, newPath }) =>
      replyWith(async () => {
        if (!entries.has(oldPath)) return { success: false, code: 'OLD_MISSING' }
        if (entries.has(newPath)) return { success: false, code: 'NEW_EXISTS' }
        if (isBelow(newPath, oldPath)) throw new Error('A folder cannot move into itself')
        makeFolder(parentOf(newPath))
        for (const [path, entry] of [...entries]) {
          if (path !== oldPath && !isBelow(path, oldPath)) continue
          entries.delete(path)
          entries.set(newPath + path.slice(oldPath.length), entry)
        }
        return { success: true }
      }, ''),

    revealJobFolder: async () => ({ status: 400, body: { error: 'NOT_AVAILABLE' } }),
    copyMissingFiles: async () => ({ status: 400, body: { error: 'NOT_AVAILABLE' } }),
    moveVaultContents: async () => ({ status: 400, body: { error: 'NOT_AVAILABLE' } }),

    pickDirectory: async () => {
      storedPath = 'memory'
      return { status: 200, body: { success: true, path: storedPath } }
    },
    getStoredPath: async () => ({ status: 200, body: { path: storedPath } }),
    setStoredPath: async ({ path }) => {
      storedPath = path
      return { status: 200, body: { success: true } }
    },
    clearStoredPath: async () => {
      storedPath = null
      return { status: 200, body: { success: true } }
    },
    queryState: async () => ({
      status: 200,
      body: { state: storedPath === null ? 'none' : 'granted', path: storedPath },
    }),
  })
}
