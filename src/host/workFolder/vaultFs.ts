import type { HostReply } from '../hostReply'

/** Names a job folder, or a company folder when the last part is absent. */
export type VaultFolderPath = { year: string; firma: string; jobFolder?: string }

export type VaultDirEntry = {
  /** Below the work folder, with "/" between the segments. */
  relativePath: string
  isFile: boolean
  isDir: boolean
  /** Milliseconds since 1970; both 0 when the host does not know them. */
  mtimeMs: number
  size: number
}

export type VaultListing = {
  entries: VaultDirEntry[]
  /** Largest modification time seen, as decimal text. */
  cursor: string
  /** Folders that could not be listed: with any, the listing proves no absence. */
  partialFailureCount: number
}

/** "binary" content is base64. */
export type VaultEncoding = 'text' | 'binary'

export type VaultFile = {
  filename: string
  subfolder?: string
  content: string
  encoding: VaultEncoding
}

type Done = { success: boolean }
type Reply<Body extends object = Done> = Promise<HostReply<Body>>

/** The work folder as every host offers it. Expected failures are answers, not exceptions. */
export type VaultFs = {
  pickDirectory: () => Reply<Done & { path: string }>
  getStoredPath: () => Reply<{ path: string | null }>
  setStoredPath: (request: { path: string }) => Reply
  clearStoredPath: () => Reply
  queryState: () => Reply<{ state: 'granted' | 'none' | 'denied'; path: string | null }>

  saveFiles: (request: { folderPath: VaultFolderPath; files: VaultFile[] }) => Reply
  readFile: (request: {
    folderPath: VaultFolderPath
    subfolder?: string
    filename: string
  }) => Reply<{ exists: boolean; name: string; base64: string }>
  checkExisting: (request: {
    folderPath: VaultFolderPath
    filenames: string[]
  }) => Reply<{ existing: string[] }>
  cleanupSubfolder: (request: {
    folderPath: VaultFolderPath
    subfolder: string
    keepFilenames: string[]
  }) => Reply
  revealJobFolder: (request: { folderPath: VaultFolderPath }) => Reply

  readVaultFile: (request: {
    relativePath: string
    maxResponseBytes?: number
    /** Gives only what stands from there on, and no more than `maxResponseBytes`, without a tag. */
    fromByte?: number
  }) => Reply<{ base64: string; etag: string }>
  writeVaultFile: (request: {
    relativePath: string
    content: string
    encoding: VaultEncoding
    /** Absent counts as yes. */
    atomic?: boolean
    ifMatch?: string
    ifNoneMatch?: '*'
  }) => Reply<Done & { etag: string; conflict: { currentEtag: string | null } }>
  appendVaultFile: (request: {
    relativePath: string
    line: string
    multiline?: boolean
  }) => Reply<Done & { etag: string; retryCount: number }>
  listVaultDir: (request: {
    relativePath?: string
    recursive?: boolean
    maxEntries?: number
    since?: string
    skipAttachmentDirs?: boolean
  }) => Reply<VaultListing>
  renameVaultPath: (request: { oldPath: string; newPath: string }) => Reply
  removeVaultPath: (request: { relativePath: string }) => Reply<Done & { failures: unknown[] }>
  moveVaultContents: (request: {
    oldPath: string
    newPath: string
    /** A part of it lies there already. */
    isResumed?: boolean
    /** Is left in the old place. */
    note?: string
  }) => Reply<Done & { moved: number; failed: number; errors: string[] }>
  /**
   * Brings files from a work folder of before, which keeps them. Each is named by the places in which it
   * can lie. Answers the first place of those that are in neither folder.
   */
  copyMissingFiles: (request: {
    oldPath: string
    files: string[][]
    /** Only looks, and answers whether the folder of before can be read. */
    isTrial?: boolean
  }) => Reply<{ missing: string[]; isReached: boolean }>
}
