import type { VaultFs } from '../../host/workFolder/vaultFs'
import { parentOf } from '../../host/workFolder/vaultPaths'
import { isSmallTalk } from './folder'
import type { World } from './world'

const DAY_MS = 24 * 60 * 60_000

type File = { base64: string; etag: string }
type Files = Map<string, File>

async function readFiles(folder: VaultFs): Promise<Files> {
  const files: Files = new Map()
  const { body } = await folder.listVaultDir({ recursive: true, maxEntries: 1_000_000 })
  for (const { relativePath, isFile } of body.entries ?? []) {
    if (!isFile) continue
    const { base64 = '', etag = '' } = (await folder.readVaultFile({ relativePath })).body
    files.set(relativePath, { base64, etag })
  }
  return files
}

async function put(folder: VaultFs, relativePath: string, file: File | undefined) {
  if (file) {
    await folder.writeVaultFile({ relativePath, content: file.base64, encoding: 'binary' })
    return
  }
  await folder.removeVaultPath({ relativePath })
  // Nothing is left of a folder that another device has moved.
  for (let path = parentOf(relativePath); path; path = parentOf(path)) {
    const { entries = [] } = (await folder.listVaultDir({ relativePath: path })).body
    if (entries.length > 0) return
    await folder.removeVaultPath({ relativePath: path })
  }
}

const asideName = (path: string, device: string) =>
  path.replace(/(\.[^./]+)?$/, (ending) => ` (${device}'s conflicted copy 2026-06-01)${ending}`)

/**
 * Joins folders that lie on the devices, as the clients of a cloud do: file by file, in any order. Of
 * two that changed at once one is set aside, or is gone where the client keeps no copies.
 */
export function createCloud({ random, now }: World, keepsCopies: boolean) {
  const files: Files = new Map()

  /** The computer that wrote it was switched off before all of it was through. */
  const heldUntil = new Map<string, number>()
  function isHeld(path: string, isWhole: boolean) {
    const until = heldUntil.get(path)
    if (until !== undefined) return now() < until
    if (isWhole || !path.endsWith('_record.json') || random() > 0.01) return false
    heldUntil.set(path, now() + DAY_MS)
    return true
  }

  return (device: string, folder: VaultFs) => {
    /** As both sides had it last. */
    const known: Files = new Map()

    /** Gives how many files it has moved. */
    return async ({ isWhole = false } = {}) => {
      const local = await readFiles(folder)
      let moved = 0
      for (const path of new Set([...local.keys(), ...files.keys(), ...known.keys()])) {
        const [here, there, before] = [local, files, known].map((side) => side.get(path))
        if (here?.etag === there?.etag) {
          if (here) known.set(path, here)
          else known.delete(path)
          continue
        }
        if (!isWhole && random() < 0.2) continue
        if (there?.etag !== before?.etag && isHeld(path, isWhole)) continue
        if (!isSmallTalk(path)) moved += 1
        const isChangedThere = there?.etag !== before?.etag
        const isChangedHere = here?.etag !== before?.etag
        // Whoever changed a file wants it, though another device removed it.
        const isKept = isChangedThere && there && (!isChangedHere || keepsCopies || !here)
        if (isKept || !isChangedHere) {
          if (isChangedHere && here) files.set(asideName(path, device), here)
          await put(folder, path, there)
          if (there) known.set(path, there)
          else known.delete(path)
        } else {
          if (here) files.set(path, here)
          else files.delete(path)
          if (here) known.set(path, here)
          else known.delete(path)
        }
      }
      return moved
    }
  }
}
