import { createHash } from 'node:crypto'
import { createReadStream } from 'node:fs'
import {
  cp,
  lstat,
  mkdir,
  open,
  readdir,
  realpath,
  rename,
  rm,
  rmdir,
  writeFile,
} from 'node:fs/promises'
import { basename, dirname, join, sep } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { sameVaultPath } from '../../src/host/workFolder/vaultPaths'
import { MOVED_FILE, VAULT_INDEX_DIR } from '../../src/host/workFolder/workFolderLayout'
import { host as german } from '../../src/locales/de/host'
import { errorText } from '../../src/utils/errorText'
import { withKeyedLock } from '../../src/utils/keyedLock'
import { hasCode } from '../hasCode'
import { resolveInside } from './resolveInside'
import type { VaultRequest } from './vaultRequest'
import { partialName } from './writeAtomically'

const statusOf = (path: string) =>
  lstat(path).catch((error: unknown) => {
    if (hasCode(error, 'ENOENT', 'ENOTDIR')) return null
    throw error
  })

export async function renameVaultPath(root: string, request: VaultRequest<'renameVaultPath'>) {
  const oldPath = await resolveInside(root, request.oldPath)
  const newPath = await resolveInside(root, request.newPath)
  // Nothing may come to lie at the new path between the look and the renaming.
  return withKeyedLock(newPath, async () => {
    const source = await statusOf(oldPath)
    if (!source) return { success: false, code: 'OLD_MISSING' }
    const target = await statusOf(newPath)
    // Where upper and lower case or the forms of accents are one, a new spelling finds the old entry.
    const isNewSpelling =
      oldPath !== newPath && sameVaultPath(oldPath, newPath) && target?.ino === source.ino
    if (target && !isNewSpelling) return { success: false, code: 'NEW_EXISTS' }
    await mkdir(dirname(newPath), { recursive: true })
    await rename(oldPath, newPath)
    return { success: true }
  })
}

export async function removeVaultPath(
  root: string,
  { relativePath }: VaultRequest<'removeVaultPath'>,
) {
  const path = await resolveInside(root, relativePath)
  await rm(path, { recursive: true, force: true, maxRetries: 3 })
  return { success: true }
}

/** Written by this application on its own, also into a folder that was only just chosen, or left. */
const isPresenceFile = (path: string) =>
  /[\\/](_devices[\\/][^\\/]+|_index[\\/]heartbeat\.json|_moved\.json)$/.test(path)

async function holdsData(folder: string) {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true })
  return entries.some((entry) => {
    const path = join(entry.parentPath, entry.name)
    return !entry.isDirectory() && !entry.name.startsWith('.') && !isPresenceFile(path)
  })
}

/** A copy lies in memory for a while: with its source gone, a power cut would take both. */
async function flushToDisk(path: string) {
  if (!(await lstat(path)).isFile()) return
  const file = await open(path)
  // Windows has no such thing for a file that is open for reading.
  await file.sync().catch(() => {})
  await file.close()
}

/** Nobody sees half of it. */
async function copyWhole(source: string, target: string) {
  const partial = join(dirname(target), partialName())
  try {
    await cp(source, partial, { preserveTimestamps: true, verbatimSymlinks: true })
    await flushToDisk(partial)
    await rename(partial, target)
  } catch (error) {
    await rm(partial, { force: true })
    throw error
  }
}

async function moveAcrossDrives(source: string, target: string) {
  await copyWhole(source, target)
  await removeMoved(source)
}

/** What a read-only drive keeps lies in the new folder all the same. */
const removeMoved = (source: string) =>
  rm(source).catch((error: unknown) => {
    if (!hasCode(error, 'EROFS', 'EACCES', 'EPERM')) throw error
  })

async function digestOf(path: string) {
  const hash = createHash('sha256')
  for await (const piece of createReadStream(path)) hash.update(piece)
  return hash.digest('hex')
}

/** Copied by a move that was cut off before it had removed the source. */
async function isCopied(source: string, target: string) {
  const [from, to] = await Promise.all([lstat(source), lstat(target)])
  if (!from.isFile() || !to.isFile() || from.size !== to.size) return false
  return (await digestOf(source)) === (await digestOf(target))
}

/** Never replaces data: saving goes on during the move, and what is there already is newer. */
const moveFile = (source: string, target: string) =>
  withKeyedLock(target, async () => {
    if (await statusOf(target)) {
      if (isPresenceFile(target) || (await isCopied(source, target))) return removeMoved(source)
      throw new Error(`${basename(target)} ist im neuen Ordner schon vorhanden`)
    }
    await rename(source, target).catch((error: unknown) => {
      if (!hasCode(error, 'EXDEV')) throw error
      return moveAcrossDrives(source, target)
    })
  })

/** Other devices know the folder by its index: with that gone they leave the rest alone. */
async function listToMove(source: string) {
  const names = (await readdir(source)).filter((name) => name !== MOVED_FILE)
  const isIndex = (name: string) => Number(name === VAULT_INDEX_DIR)
  return names.sort((a, b) => isIndex(b) - isIndex(a))
}

/** What cannot be moved stays and holds nothing else up. Answers why. */
async function moveEach(source: string, target: string, names?: readonly string[]) {
  const errors: string[] = []
  let moved = 0
  for (const name of names ?? (await readdir(source))) {
    try {
      await moveEntry(join(source, name), join(target, name))
      moved += 1
    } catch (error) {
      errors.push(`${name}: ${errorText(error)}`)
      // Nobody may take the old folder for whole when only a part of it is left.
      if (error instanceof PartlyMoved) moved += 1
    }
  }
  return { moved, errors }
}

class PartlyMoved extends Error {}

async function moveEntry(source: string, target: string): Promise<void> {
  if (!(await lstat(source)).isDirectory()) return moveFile(source, target)
  // As a whole only on the same drive, and while nothing was saved there yet.
  const isMoved = await rename(source, target).then(
    () => true,
    () => false,
  )
  if (isMoved) return
  await mkdir(target, { recursive: true })
  const { moved, errors } = await moveEach(source, target)
  if (errors.length > 0) throw new (moved > 0 ? PartlyMoved : Error)(errors.join(', '))
  await rmdir(source).catch((error: unknown) => {
    // Empty, or full of what it keeps.
    if (!hasCode(error, 'EROFS', 'EACCES', 'EPERM', 'ENOTEMPTY')) throw error
  })
}

/**
 * Moves every entry of one work folder into another, both absolute and chosen by the user before.
 * `isResumed` goes on with a move that was cut off, or waits for it where it still runs.
 */
export const moveVaultContents = (
  oldFolder: string,
  newFolder: string,
  { isResumed = false, note }: { isResumed?: boolean; note?: string } = {},
) => withKeyedLock('moving', () => moveContents(oldFolder, newFolder, isResumed, note))

/** Other devices still look for the folder in the old place, also while it is on its way. */
async function leaveNote(folder: string, note: string) {
  await writeFile(join(folder, MOVED_FILE), note).catch(() => undefined)
}

const removeNote = (folder: string) => rm(join(folder, MOVED_FILE), { force: true })

async function moveContents(
  oldFolder: string,
  newFolder: string,
  isResumed: boolean,
  note: string | undefined,
) {
  const [source, target] = await Promise.all([realpath(oldFolder), realpath(newFolder)])
  if (source === target) return { success: false, code: 'SAME_PATH', moved: 0, failed: 0 }
  if (target.startsWith(source + sep)) {
    throw new Refusal(400, german.hostFolderWithin, { code: 'TARGET_WITHIN', moved: 0, failed: 0 })
  }
  if (!isResumed && (await holdsData(target))) {
    return { success: false, code: 'TARGET_NOT_EMPTY', moved: 0, failed: 0 }
  }
  // Both may have been left by earlier moves.
  for (const folder of [source, target]) await removeNote(folder)
  if (note) await leaveNote(source, note)
  const { moved, errors } = await moveEach(source, target, await listToMove(source))
  if (moved === 0 && !isResumed) await removeNote(source)
  return { success: errors.length === 0, moved, failed: errors.length, errors }
}

async function findFile(root: string, places: readonly string[]) {
  for (const place of places) {
    const path = await resolveInside(root, place).catch(() => null)
    const status = path ? await statusOf(path) : null
    if (status?.isFile() && status.size > 0) return place
  }
  return undefined
}

async function copyFile(oldFolder: string, root: string, place: string) {
  const source = await resolveInside(oldFolder, place)
  const target = await resolveInside(root, place)
  return withKeyedLock(target, async () => {
    await mkdir(dirname(target), { recursive: true })
    if (!(await statusOf(target))) await copyWhole(source, target)
    return true
  })
}

/** Others may still work in the old folder, so everything stays there. */
export async function copyMissingFiles(
  root: string,
  oldFolder: string,
  { files, isTrial }: Pick<VaultRequest<'copyMissingFiles'>, 'files' | 'isTrial'>,
) {
  let isReached = await readdir(oldFolder).then(
    () => true,
    () => false,
  )
  const missing: string[] = []
  for (const places of files) {
    if (await findFile(root, places)) continue
    const place = isReached ? await findFile(oldFolder, places) : undefined
    const isCopied =
      place !== undefined &&
      (isTrial || (await copyFile(oldFolder, root, place).catch(() => (isReached = false))))
    if (!isCopied) missing.push(places[0] ?? '')
  }
  return { missing, isReached }
}
