/*
 * Appends lines to the logs of the work folder and chooses the part file they go to. Rolling logs
 * pass from appendToRollingShard through choosePart to appendLines, while yearly logs go there
 * directly. In an unguarded folder the device writes only parts of its own and replaces the whole
 * file; elsewhere the host appends to shared parts. A result of false means that the lines still
 * have to be written.
 */
import { appendLine } from '../../host/workFolder/vaultContent'
import {
  appendVaultRelative,
  readVaultFileWithEtagResult,
  writeVaultRelative,
} from '../../host/workFolder/vaultFiles'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import {
  AUDIT_SHARD_ROLLOVER_BYTES,
  currentShardYear,
  parseShardFileName,
  shardFilePath,
} from '../jsonLines'
import { isJsonlMigrationInProgress } from './migrationFlag'
import { FIRST_OWN_PART, isUnguardedFolder, OWN_PART_STEP, ownPart } from './ownParts'

/** Nobody else writes it. */
async function appendToOwnFile(path: string, text: string) {
  const read = await readVaultFileWithEtagResult(path)
  // Only a file that is really absent may start empty. After a failed read, writing would replace
  // the whole log with just the new lines.
  if (read.kind === 'error') return false
  const before = read.kind === 'ok' ? read.bytes : new Uint8Array()
  return writeVaultRelative(path, appendLine(before, text))
}

/** Many lines cost no more than one. */
export async function appendLines(path: string, lines: readonly string[]) {
  if (isJsonlMigrationInProgress()) return false
  const text = lines.join('\n')
  if (await isUnguardedFolder()) return appendToOwnFile(path, text)
  return appendVaultRelative(path, text, { multiline: lines.length > 1 })
}

/** To the one file of this year. */
export async function appendYearlyJsonl(folder: string, ...lines: string[]) {
  const part = (await isUnguardedFolder()) ? ownPart() : 1
  return appendLines(shardFilePath(folder, currentShardYear(), part), lines)
}

/** Where each log went on last, for a folder that can't be listed. */
const lastShardPartByDir = new Map<string, { year: string; part: number }>()

async function choosePart(folder: string, year: string, addedBytes: number) {
  const own = (await isUnguardedFolder()) ? ownPart() : undefined
  // Shared parts lie below FIRST_OWN_PART. A device's own parts leave the remainder own when
  // divided by OWN_PART_STEP, so adding that step gives its next part without touching another
  // device's.
  const isWrittenHere = (part: number) =>
    own === undefined ? part < FIRST_OWN_PART : part % OWN_PART_STEP === own
  const parts = (await listVaultDirectory(folder)).flatMap(({ relativePath, isFile, size }) => {
    const shard = parseShardFileName(relativePath.slice(folder.length + 1))
    const isNext = isFile && shard?.year === year && isWrittenHere(shard.part)
    return isNext ? [{ part: shard.part, size }] : []
  })
  const [newest] = parts.sort((a, b) => b.part - a.part)
  if (newest) {
    // With the limit of 4194304 bytes, a part of 4194000 takes 201 more, but 401 more would make
    // 4194401 and open the next part.
    const isFull = newest.size + addedBytes > AUDIT_SHARD_ROLLOVER_BYTES
    return newest.part + (isFull ? (own === undefined ? 1 : OWN_PART_STEP) : 0)
  }
  // No part was listed: the log is new this year, or the listing gave nothing. The remembered part
  // keeps a log from falling back to its first one, but counts only for the same year.
  const last = lastShardPartByDir.get(folder)
  return last?.year === year ? last.part : (own ?? 1)
}

/** To the newest part of the year, or to a new one before that grows too large. */
export async function appendToShardOfYear(folder: string, year: string, lines: readonly string[]) {
  // appendLines asks this again, because a migration can begin while the folder is being listed.
  if (isJsonlMigrationInProgress()) return false
  // Bytes are counted, not characters, and the one more is for the line break at the end.
  const addedBytes = new TextEncoder().encode(lines.join('\n')).length + 1
  const part = await choosePart(folder, year, addedBytes)
  lastShardPartByDir.set(folder, { year, part })
  return appendLines(shardFilePath(folder, year, part), lines)
}

export const appendToRollingShard = (folder: string, ...lines: string[]) =>
  appendToShardOfYear(folder, currentShardYear(), lines)
