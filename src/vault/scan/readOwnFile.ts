import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import { readRecordFile } from '../records/readRecordFile'
import { type RecordRows, type RecordTable, recordPathOf } from '../records/recordKinds'

/** Where the file of a stored record lies, as far as this device knows. */
export const pathOfRow = (table: RecordTable, row: RecordCopy) =>
  recordPathOf(table, row as RecordRows[typeof table] & RecordCopy)

/** The copy of the work folder; "unknown" when there is one that nobody can read. */
export async function readOwnFile(table: RecordTable, row: RecordCopy) {
  const file = await readRecordFile<RecordCopy>(pathOfRow(table, row))
  if (file.kind === 'broken' || file.kind === 'error') return 'unknown'
  return file.kind === 'ok' && file.record.id === row.id ? file.record : undefined
}
