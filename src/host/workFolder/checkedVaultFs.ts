import type { HostReply } from '../hostReply'
import { folderPathToSafeRelative, sanitizeSegmentWithFallback } from './pathSegments'
import type { VaultFolderPath, VaultFs } from './vaultFs'

const INVALID_PATH = 'Ungültiger Pfad'

/** Absolute paths, steps upwards, and a ".." anywhere, also inside a name. */
export function isUnsafeVaultPath(path: unknown) {
  return (
    typeof path !== 'string' ||
    /^([\\/]|[a-z]:[\\/])/i.test(path) ||
    path.includes('..') ||
    path.includes('\0') ||
    path.split(/[\\/]/).includes('.')
  )
}

/** Two dots inside the name are fine, a path is not. */
const isFileName = (name: unknown) =>
  typeof name === 'string' && /^[^/\\\0]+$/.test(name) && name !== '.' && name !== '..'

function problemOfPath(path: unknown) {
  if (typeof path !== 'string' || path === '') return 'relativePath fehlt'
  return isUnsafeVaultPath(path) ? INVALID_PATH : undefined
}

const problemOfPaths = (...paths: unknown[]) =>
  paths.every((path) => typeof path === 'string' && path !== '')
    ? paths.map(problemOfPath).find(Boolean)
    : 'Pfade fehlen'

/** The names come from records, also from those of other workshops. */
function problemOfFolder(folderPath: VaultFolderPath | undefined, ...subfolders: string[]) {
  if (!folderPath) return 'folderPath fehlt'
  const folders = [
    ...folderPathToSafeRelative(folderPath).split('/'),
    ...subfolders.map(sanitizeSegmentWithFallback),
  ]
  return folders.every(isFileName) ? undefined : INVALID_PATH
}

function problemOfFile(
  folderPath: VaultFolderPath | undefined,
  { subfolder, filename }: { subfolder?: string; filename: string },
) {
  const problem = problemOfFolder(folderPath, ...(subfolder ? [subfolder] : []))
  return problem ?? (isFileName(filename) ? undefined : INVALID_PATH)
}

const checked =
  <Request, Body extends object>(
    operation: (request: Request) => Promise<HostReply<Body>>,
    findProblem: (request: Request) => string | undefined,
  ) =>
  async (request: Request): Promise<HostReply<Body>> => {
    const error = findProblem(request)
    return error ? { status: 400, body: { error } as HostReply<Body>['body'] } : operation(request)
  }

/**
 * The same work folder, with every request refused that would leave it or hit it as a whole. No
 * operation reaches a host or a server without this check.
 */
export function withCheckedPaths(fs: VaultFs): VaultFs {
  return {
    ...fs,
    readVaultFile: checked(fs.readVaultFile, ({ relativePath }) => problemOfPath(relativePath)),
    writeVaultFile: checked(fs.writeVaultFile, ({ relativePath }) => problemOfPath(relativePath)),
    appendVaultFile: checked(fs.appendVaultFile, ({ relativePath }) => problemOfPath(relativePath)),
    removeVaultPath: checked(fs.removeVaultPath, ({ relativePath }) => problemOfPath(relativePath)),
    renameVaultPath: checked(fs.renameVaultPath, ({ oldPath, newPath }) =>
      problemOfPaths(oldPath, newPath),
    ),
    listVaultDir: checked(fs.listVaultDir, ({ relativePath = '' }) =>
      isUnsafeVaultPath(relativePath) ? INVALID_PATH : undefined,
    ),
    copyMissingFiles: checked(fs.copyMissingFiles, ({ files }) => problemOfPaths(...files.flat())),
    revealJobFolder: checked(fs.revealJobFolder, ({ folderPath }) => problemOfFolder(folderPath)),
    readFile: checked(fs.readFile, (request) => problemOfFile(request.folderPath, request)),
    saveFiles: checked(
      fs.saveFiles,
      ({ folderPath, files = [] }) =>
        problemOfFolder(folderPath) ??
        files.map((file) => problemOfFile(folderPath, file)).find(Boolean),
    ),
    checkExisting: checked(
      fs.checkExisting,
      ({ folderPath, filenames = [] }) =>
        problemOfFolder(folderPath) ?? (filenames.every(isFileName) ? undefined : INVALID_PATH),
    ),
    cleanupSubfolder: checked(fs.cleanupSubfolder, ({ folderPath, subfolder }) =>
      subfolder ? problemOfFolder(folderPath, subfolder) : 'folderPath / subfolder fehlt',
    ),
  }
}
