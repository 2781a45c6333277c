import {
  readVaultFile,
  readVaultFileWithEtagResult,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listFolder } from '../../host/workFolder/vaultListing'
import { removeVaultPath, renameVaultPath } from '../../host/workFolder/vaultMoving'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../../host/workFolder/workFolderLayout'
import { AUDIT_SHARD_ROLLOVER_BYTES, parseShardFileName, shardFilePath } from '../jsonLines'
import { shardFolderFor, shardYearFor } from './flatLogs'
import { readLogPieces } from './readLogPieces'

const MOST_PARTS = 999

type Target = {
  shards: readonly VaultDirEntry[]
  /** Where nothing lies yet. Each is taken once. */
  free: Iterable<string>
}

async function findTarget({ relativePath, mtimeMs, size }: VaultDirEntry): Promise<Target> {
  const folder = shardFolderFor(relativePath)
  if (!folder) throw new Error('unmapped')
  const shards = await listFolder(folder)
  if (!shards) throw new Error('target folder could not be listed')
  const year = shardYearFor(mtimeMs)
  const parts = shards.flatMap((shard) => {
    const name = parseShardFileName(baseNameOf(shard.relativePath))
    return name?.year === year ? [name.part] : []
  })
  // Some logs grow on in the first part alone, so nothing large becomes that.
  const first = Math.max(size > AUDIT_SHARD_ROLLOVER_BYTES ? 1 : 0, ...parts) + 1
  const free = Array.from({ length: MOST_PARTS }, (_, n) => shardFilePath(folder, year, first + n))
  return { shards, free: free.values() }
}

/** In one step, so neither a crash nor a device that appends meanwhile loses or doubles a line. */
async function moveWhole(path: string, { free }: Target) {
  for (const shard of free) {
    const { success, code, error } = await renameVaultPath(path, shard)
    if (success || code === 'OLD_MISSING') return
    if (code !== 'NEW_EXISTS') throw new Error(error ?? code ?? 'flat rename failed')
  }
  throw new Error('no free shard')
}

/** Left there by a run that was broken off. */
async function isThere(piece: Uint8Array, shards: readonly VaultDirEntry[]) {
  for (const { relativePath, size } of shards) {
    const bytes = size === piece.length ? await readVaultFile(relativePath) : null
    if (bytes?.every((byte, index) => byte === piece[index])) return true
  }
  return false
}

async function writeNew(bytes: Uint8Array, { free }: Target) {
  for (const shard of free) {
    const written = await writeVaultRelativeWithEtag(shard, bytes, { createOnly: true })
    if (written.ok) return
    if (!written.conflict) throw new Error('target shard could not be written')
  }
}

async function split(path: string, target: Target) {
  for await (const piece of readLogPieces(path)) {
    if (!(await isThere(piece, target.shards))) await writeNew(piece, target)
  }
  if (!(await removeVaultPath(path))) {
    throw new Error('flat delete failed (content is safe in shard)')
  }
}

/** Brings a log of an earlier release among the yearly files. Throws what went wrong. */
export async function consolidateFlatJsonlFile(file: VaultDirEntry) {
  const path = file.relativePath
  if (file.size > AUDIT_SHARD_READ_CEILING_BYTES) return split(path, await findTarget(file))
  // The size is 0 also where the host doesn't know it.
  const isEmpty = file.size === 0 && (await readVaultFileWithEtagResult(path)).kind === 'absent'
  if (!isEmpty) return moveWhole(path, await findTarget(file))
  if (!(await removeVaultPath(path))) throw new Error('empty flat delete failed')
}
