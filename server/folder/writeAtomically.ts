import { randomUUID } from 'node:crypto'
import { lstat, mkdir, open, rename, rm } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { hasCode } from '../hasCode'

const PARTIAL_NAME = /^\.[0-9a-f-]{36}\.partial$/

/** Files that are still being written, or were left by a crash: nobody's data. */
export const isPartialFile = (name: string) => PARTIAL_NAME.test(name)

const DAY_MS = 24 * 60 * 60 * 1000

/** A file that is being written belongs to somebody. Only the time of its last change is sure: a copy has the others of its source. */
export async function removeLeftPartialFile(path: string) {
  const { ctimeMs } = await lstat(path)
  if (Date.now() - ctimeMs > DAY_MS) await rm(path, { force: true })
}

export const partialName = () => `.${randomUUID()}.partial`

/** On a drive that takes nothing Node.js says "not found", unless asked for one folder alone. */
export const makeFolder = (path: string) =>
  mkdir(path, { recursive: true }).catch((error: unknown) => {
    if (!hasCode(error, 'ENOENT')) throw error
    return mkdir(path)
  })

/**
 * Readers see the old file or the new one, also after a power cut. `check` refuses by throwing: it runs once
 * the bytes are on the disk, which takes so long that another computer could write meanwhile.
 */
export async function writeAtomically(
  target: string,
  content: string | Uint8Array,
  mode = 0o666,
  check?: () => Promise<void>,
) {
  const partial = join(dirname(target), partialName())
  await makeFolder(dirname(target))
  try {
    const file = await open(partial, 'wx', mode)
    try {
      await file.writeFile(content)
      await file.sync()
    } finally {
      await file.close()
    }
    await check?.()
    await rename(partial, target)
  } catch (error) {
    await rm(partial, { force: true })
    throw error
  }
}
