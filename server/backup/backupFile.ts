import { open, readdir, rename, rm, stat } from 'node:fs/promises'
import { join } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { host as german } from '../../src/locales/de/host'
import { makeFolder, removeLeftPartialFile } from '../folder/writeAtomically'
import { createZipWriter } from './zipWriter'

const PARTIAL_NAME = /\.zip\.[0-9a-f-]{36}\.partial$/

/** A host that was killed left them. */
async function removeLeftFiles(folder: string) {
  const left = (await readdir(folder)).filter((name) => PARTIAL_NAME.test(name))
  for (const name of left) await removeLeftPartialFile(join(folder, name)).catch(() => {})
}

const exists = (path: string) =>
  stat(path).then(
    () => true,
    () => false,
  )

export type BackupTarget = 'downloads' | 'vault' | 'safe'

async function findPath(folder: string, name: string, target: BackupTarget) {
  const path = join(folder, name)
  // All devices of a business write the backup of the day under one name.
  if (target === 'vault' || !(await exists(path))) return path
  // Two businesses that began in the same second.
  if (target === 'safe') throw new Refusal(409, german.hostBackupExists)
  for (let number = 2; ; number++) {
    const free = path.replace(/\.zip$/, ` (${number}).zip`)
    if (!(await exists(free))) return free
  }
}

/** A backup that is being written has another name, so that what ends in ".zip" is always whole. */
export async function startBackupFile(folder: string, name: string, id: string, isMade: boolean) {
  if (isMade) await makeFolder(folder)
  await removeLeftFiles(folder).catch(() => {})
  const partial = join(folder, `${name}.${id}.partial`)
  const file = await open(partial, 'wx+')
  const zip = createZipWriter(file)
  return {
    zip,
    async finish(
      target: BackupTarget,
      isReadWhole: boolean,
      beforeNamed: (path: string) => Promise<unknown>,
    ) {
      const sizeBytes = await zip.finish()
      for (const path of isReadWhole ? zip.paths() : ['backup.json']) await zip.check(path)
      await file.close()
      const filePath = await findPath(folder, name, target)
      await beforeNamed(filePath)
      await rename(partial, filePath)
      return { filePath, sizeBytes }
    },
    async discard() {
      await file.close().catch(() => {})
      await rm(partial, { force: true })
    },
  }
}

export type BackupFile = Awaited<ReturnType<typeof startBackupFile>>

/** Names become files of this machine: one alone, that every system takes. */
export function refuseName(name: unknown) {
  const isName =
    typeof name === 'string' && /^[^./\\:*?"<>|\p{Cc}][^/\\:*?"<>|\p{Cc}]*\.zip$/u.test(name)
  if (!isName) throw new Refusal(400, 'Ungültiger Dateiname')
}

/** Whoever unpacks the archive must get its files inside of the folder that he chose. */
export function refuseEntry(path: unknown) {
  const isInside =
    typeof path === 'string' &&
    !/[\\\p{Cc}]|^[a-z]:/iu.test(path) &&
    path.split('/').every((name) => name !== '' && name !== '.' && name !== '..')
  if (!isInside) throw new Refusal(400, 'Ungültiger Pfad')
}
