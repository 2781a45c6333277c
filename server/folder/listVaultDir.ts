import type { Dirent } from 'node:fs'
import { lstat, readdir } from 'node:fs/promises'
import { join } from 'node:path'
import type { VaultDirEntry } from '../../src/host/workFolder/vaultFs'
import { isListedInWalk, newestOf } from '../../src/host/workFolder/vaultWalk'
import { hasCode } from '../hasCode'
import { resolveInside } from './resolveInside'
import type { VaultRequest } from './vaultRequest'
import { isPartialFile, removeLeftPartialFile } from './writeAtomically'

/** Enough to keep the disk busy without holding a promise for every file of a large folder. */
const FOLDERS_AT_ONCE = 64

/** Links are not followed, and not passed off as absent either: null counts as a failure. */
async function describe(root: string, path: string, entry: Dirent): Promise<VaultDirEntry | null> {
  if (entry.isSymbolicLink()) return null
  const status = await lstat(join(root, path)).catch(() => null)
  if (!status) return null
  const isDir = entry.isDirectory()
  const { mtimeMs, size } = status
  return { relativePath: path, isFile: entry.isFile(), isDir, mtimeMs: Math.trunc(mtimeMs), size }
}

async function readFolder(root: string, folder: string, request: VaultRequest<'listVaultDir'>) {
  const found = await readdir(join(root, folder), { withFileTypes: true })
  for (const { name } of found) {
    // Cloud folders would carry it to every device.
    if (isPartialFile(name)) removeLeftPartialFile(join(root, folder, name)).catch(() => {})
  }
  const described = await Promise.all(
    found
      .filter(({ name }) => !isPartialFile(name))
      .map((entry) => describe(root, folder ? `${folder}/${entry.name}` : entry.name, entry)),
  )
  return described.filter((entry) => !entry || isListedInWalk(entry, request))
}

async function walk(
  root: string,
  start: string,
  request: VaultRequest<'listVaultDir'>,
  maxEntries: number,
) {
  const entries: VaultDirEntry[] = []
  let failures = 0
  const readOrCount = (folder: string) =>
    readFolder(root, folder, request).catch((error: unknown) =>
      // Only the folder asked for may be missing; one that vanishes during the walk is a failure.
      folder === start && hasCode(error, 'ENOENT') ? [] : [null],
    )
  const waiting = [start]
  while (waiting.length > 0 && entries.length <= maxEntries) {
    const found = await Promise.all(waiting.splice(0, FOLDERS_AT_ONCE).map(readOrCount))
    for (const entry of found.flat()) {
      if (!entry) failures++
      else entries.push(entry)
      if (request.recursive && entry?.isDir) waiting.push(entry.relativePath)
    }
  }
  if (entries.length > maxEntries) failures++
  return { entries: entries.slice(0, maxEntries), failures }
}

/**
 * Always lists everything below the folder: readers take a missing entry for a deleted one.
 * What could not be read is counted, never passed off as absent.
 */
export async function listVaultDir(root: string, request: VaultRequest<'listVaultDir'>) {
  const { relativePath = '', maxEntries = 50_000 } = request
  const realRoot = await resolveInside(root, '').catch(() => null)
  if (!realRoot) return { entries: [], cursor: '0', partialFailureCount: 1 }
  await resolveInside(root, relativePath)
  const start = relativePath.split('/').filter(Boolean).join('/')
  const { entries, failures } = await walk(realRoot, start, request, maxEntries)
  return { entries, cursor: newestOf(entries), partialFailureCount: failures }
}
