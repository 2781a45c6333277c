import { isRecord } from '../engine/values'
import { parseJsonOrNull } from '../utils/json'

/** The logs of the work folder: one object a line, in a file for each year. */

/** The next part of a year begins before a part would grow beyond it. */
export const AUDIT_SHARD_ROLLOVER_BYTES = 4 * 1024 * 1024

/** So much of one log is read in one run. */
export const AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES = 64 * 1024 * 1024

export const SHARD_FILE_PATTERN = /^(\d{4})(?:\.([1-9]\d*))?\.jsonl$/

/** Nothing for any other file. */
export function parseShardFileName(name: string) {
  const [, year, part = '1'] = SHARD_FILE_PATTERN.exec(name) ?? []
  return year ? { year, part: Number(part) } : undefined
}

export const shardFilePath = (folder: string, year: string, part = 1) =>
  part > 1 ? `${folder}/${year}.${part}.jsonl` : `${folder}/${year}.jsonl`

/** By the clock of the world, so that devices in different zones choose the same file. */
export const currentShardYear = () => new Date().toISOString().slice(0, 4)

export type JsonlLine = {
  line: string
  timestamp: string | undefined
  /** Nothing where the line is no JSON. */
  row: { [field: string]: unknown } | undefined
}

/** Blank lines are left out; half a line is kept as it stands. */
export function parseJsonlLines(text: string): JsonlLine[] {
  const lines = text.split(/\r?\n/).map((line) => line.trim())
  return lines.filter(Boolean).map((line) => {
    const parsed = parseJsonOrNull(line)
    const row = isRecord(parsed) ? parsed : undefined
    return { line, row, timestamp: typeof row?.timestamp === 'string' ? row.timestamp : undefined }
  })
}

export const joinJsonlLines = (lines: readonly string[]) =>
  lines.map((line) => `${line}\n`).join('')

/** A file that was cut off in its last line doesn't spoil the first one of the next. */
export const concatJsonlChunks = (chunks: readonly Uint8Array[]) =>
  chunks
    .map((chunk) => new TextDecoder().decode(chunk))
    .map((text) => (text && !text.endsWith('\n') ? `${text}\n` : text))
    .join('')
