import { appendVaultRelative } from '../../host/workFolder/vaultFiles'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import {
  AUDIT_SHARD_ROLLOVER_BYTES,
  currentShardYear,
  parseShardFileName,
  shardFilePath,
} from '../jsonLines'
import { isJsonlMigrationInProgress } from './migrationFlag'

/** Many lines cost no more than one. */
export const appendLines = async (path: string, lines: readonly string[]) =>
  !isJsonlMigrationInProgress() &&
  appendVaultRelative(path, lines.join('\n'), { multiline: lines.length > 1 })

/** To the one file of this year. */
export const appendYearlyJsonl = (folder: string, ...lines: string[]) =>
  appendLines(shardFilePath(folder, currentShardYear()), lines)

/** Where each log went on last, for a folder that can't be listed. */
const lastShardPartByDir = new Map<string, { year: string; part: number }>()

async function choosePart(folder: string, year: string, addedBytes: number) {
  const parts = (await listVaultDirectory(folder)).flatMap(({ relativePath, isFile, size }) => {
    const shard = parseShardFileName(relativePath.slice(folder.length + 1))
    return isFile && shard?.year === year ? [{ part: shard.part, size }] : []
  })
  const [newest] = parts.sort((a, b) => b.part - a.part)
  if (newest) {
    const isFull = newest.size + addedBytes > AUDIT_SHARD_ROLLOVER_BYTES
    return newest.part + (isFull ? 1 : 0)
  }
  const last = lastShardPartByDir.get(folder)
  return last?.year === year ? last.part : 1
}

/** To the newest part of the year, or to a new one before that grows too large. */
export async function appendToShardOfYear(folder: string, year: string, lines: readonly string[]) {
  if (isJsonlMigrationInProgress()) return false
  const addedBytes = new TextEncoder().encode(lines.join('\n')).length + 1
  const part = await choosePart(folder, year, addedBytes)
  lastShardPartByDir.set(folder, { year, part })
  return appendLines(shardFilePath(folder, year, part), lines)
}

export const appendToRollingShard = (folder: string, ...lines: string[]) =>
  appendToShardOfYear(folder, currentShardYear(), lines)
