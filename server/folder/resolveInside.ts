import { lstat, realpath } from 'node:fs/promises'
import { dirname, join, sep } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { host as german } from '../../src/locales/de/host'
import { hasCode } from '../hasCode'

export const isInside = (root: string, path: string) =>
  path === root || path.startsWith(root.endsWith(sep) ? root : root + sep)

const isDeadLink = (path: string) =>
  lstat(path).then(
    (entry) => entry.isSymbolicLink(),
    () => false,
  )

/** The real place of the deepest part of the path that exists; null behind a link without a target. */
async function realPlace(path: string): Promise<string | null> {
  try {
    return await realpath(path)
  } catch (error) {
    if (!hasCode(error, 'ENOENT', 'ENOTDIR')) throw error
    return (await isDeadLink(path)) ? null : realPlace(dirname(path))
  }
}

/**
 * The absolute path of a place in the work folder. Throws for everything that leaves the folder,
 * also through links, and when the folder itself cannot be reached: an unplugged drive must never
 * look like an empty folder.
 */
export async function resolveInside(root: string, relativePath: string) {
  const realRoot = await realpath(root).catch(() => {
    throw new Refusal(500, german.hostFolderAway)
  })
  const path = join(realRoot, relativePath)
  const place = isInside(realRoot, path) && (await realPlace(path))
  if (!place || !isInside(realRoot, place)) throw new Refusal(400, 'Ungültiger Pfad')
  return path
}
