import { isRecord } from '../../engine/values'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import { parseJsonOrNull } from '../../utils/json'

/** A record with all its photos in it is smaller. Whatever is larger would fill a phone. */
export const RECORD_FILE_MAX_BYTES = 64 * 1024 * 1024

export type RecordFile<Row> =
  | { kind: 'ok'; record: Row; text: string; etag: string | null }
  /** Half a file, or no record: while a folder is being synchronised, that can pass. */
  | { kind: 'broken'; text: string; etag: string | null }
  | { kind: 'absent' }
  /** It could not be read, or is too large: nobody knows what is in it. */
  | { kind: 'error' }

/** The record as it stands in the file: whoever stores it has to fit it first. Never throws. */
export async function readRecordFile<Row extends { id: string }>(
  path: string,
): Promise<RecordFile<Row>> {
  const read = await readVaultFileWithEtagResult(path, { maxResponseBytes: RECORD_FILE_MAX_BYTES })
  if (read.kind !== 'ok') return read
  if (read.bytes.length > RECORD_FILE_MAX_BYTES) return { kind: 'error' }
  const { etag } = read
  const text = new TextDecoder().decode(read.bytes)
  const record = parseJsonOrNull(text)
  const isWhole = isRecord(record) && typeof record.id === 'string' && record.id !== ''
  return isWhole
    ? { kind: 'ok', record: record as Row, text, etag }
    : { kind: 'broken', text, etag }
}
