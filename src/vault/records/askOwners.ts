import { RECORD_FACTS } from '../../records/recordFacts'
import { db } from '../../storage/database'
import { noteWaitingFile, noteWaitingFiles } from '../../storage/repository/waitingFiles'
import { listNumbers } from '../scan/recordPaths'
import { RECORD_TABLES, type RecordRows, type RecordTable, recordPathOf } from './recordKinds'

const ownersOf = <Table extends RecordTable>(table: Table, path: string) =>
  db
    .table<RecordRows[Table], string>(table)
    .where(RECORD_FACTS[table].numberField)
    .anyOf(listNumbers(path))

/** Whoever has a record that a broken file may have held writes it anew. */
export async function askOwners(table: RecordTable, path: string) {
  for (const id of await ownersOf(table, path).primaryKeys()) await noteWaitingFile(table, id)
}

/** "RE-7 (2) - Backup.json" is the place of another RE-7. */
const withoutCopyNumber = (path: string) => path.replace(/ \(\d\)(?=\/[^/]*$| - [^/]*$)/, '')

/**
 * Where two devices gave out one number, the client of a cloud keeps one of both files: the other record
 * gets a place of its own.
 */
export async function askDisplaced(table: RecordTable, path: string, id: string) {
  for (const row of await ownersOf(table, path).toArray()) {
    const isThere = withoutCopyNumber(recordPathOf(table, row)) === withoutCopyNumber(path)
    if (row.id !== id && isThere) await noteWaitingFile(table, row.id)
  }
}

/**
 * The same for all records at once: nobody tells when one file takes the place of another. Few numbers
 * are borne by several.
 */
export async function askNamesakes() {
  for (const table of RECORD_TABLES) {
    const byNumber = db.table<object, string>(table).orderBy(RECORD_FACTS[table].numberField)
    const shared = new Set<string>()
    let last = ''
    await byNumber.eachKey((key) => {
      const number = String(key)
      if (number && number === last) shared.add(number)
      last = number
    })
    if (shared.size === 0) continue
    const rows = db.table<object, string>(table).where(RECORD_FACTS[table].numberField)
    await noteWaitingFiles(table, await rows.anyOf([...shared]).primaryKeys())
  }
}
