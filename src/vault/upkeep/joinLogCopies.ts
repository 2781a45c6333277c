import { appendVaultRelative, readVaultFile } from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { joinJsonlLines, parseJsonlLines, parseShardFileName } from '../jsonLines'

/**
 * What cloud clients set beside a log that two devices have written at once, such as "2026 (1).jsonl"
 * and "2026.sync-conflict-20260105-101112-ABCDEFG.jsonl".
 */
const COPY_NAME = /^(_audit\/[^/]+\/)(\d{4}(?:\.[1-9]\d*)?)[ .-][^/]+\.jsonl$/

/** The log that a file is a copy of. */
function originalOf({ isFile, relativePath }: VaultDirEntry) {
  const [, folder = '', log] = COPY_NAME.exec(relativePath) ?? []
  const isShard = parseShardFileName(relativePath.slice(folder.length)) !== undefined
  return isFile && log && folder !== '_audit/archive/' && !isShard
    ? `${folder}${log}.jsonl`
    : undefined
}

async function readLines(path: string) {
  const bytes = await readVaultFile(path)
  return bytes && parseJsonlLines(new TextDecoder().decode(bytes))
}

/** Brings the lines of such copies into their logs, which alone are read everywhere. */
export async function joinLogCopies(entries: readonly VaultDirEntry[]) {
  for (const entry of entries) {
    const log = originalOf(entry)
    if (!log) continue
    const [copied, present] = [await readLines(entry.relativePath), await readLines(log)]
    if (!copied || !present) continue
    const known = new Set(present.map(({ line }) => line))
    const missing = copied.filter(({ row, line }) => row && !known.has(line))
    const text = joinJsonlLines(missing.map(({ line }) => line))
    if (text && !(await appendVaultRelative(log, text, { multiline: true }))) continue
    await removeVaultPath(entry.relativePath)
  }
}
