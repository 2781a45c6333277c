import { numberOfRecord } from '../../records/recordFacts'
import type { RecordCopy } from '../../storage/repository/takeOverCopy'
import { eachInTurns } from '../../utils/eachInTurns'
import { readRecordFile } from '../records/readRecordFile'
import type { RecordTable } from '../records/recordKinds'
import { listNumbers, type RecordPath } from '../scan/recordPaths'

/** The record files that bear a number, wherever another device has moved them. */
export async function createCopyFinder(records: readonly RecordPath[]) {
  const byNumber = new Map<string, string[]>()
  await eachInTurns(records, ({ table, path }) => {
    for (const number of listNumbers(path)) {
      const key = `${table} ${number}`
      const paths = byNumber.get(key)
      if (paths) paths.push(path)
      else byNumber.set(key, [path])
    }
  })

  /** Nothing when the folder surely has none; "unknown" when nobody can tell now. */
  return async function findCopy<Table extends RecordTable>(table: Table, row: RecordCopy) {
    const number = numberOfRecord(table, row)
    let isKnown = true
    for (const path of byNumber.get(`${table} ${number}`) ?? []) {
      const file = await readRecordFile<RecordCopy>(path)
      if (file.kind !== 'ok') isKnown = false
      else if (file.record.id === row.id) return { path }
    }
    return isKnown ? undefined : 'unknown'
  }
}
