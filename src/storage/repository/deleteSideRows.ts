import type { Table } from 'dexie'
import type { StampedTable } from '../../records/merging/recordParts'
import { db } from '../database'
import { type DeletedRow, noteDeletion } from './noteDeletion'
import { noteWaitingFile } from './waitingFiles'

type Describe<Row> = (row: Row) => DeletedRow

/** What hangs on a job: one file of the work folder holds all rows of a table. */
async function deleteRows<Row>(table: Table<Row, string>, rows: readonly DeletedRow[]) {
  await table.bulkDelete(rows.map(({ id }) => id))
  await noteDeletion(...rows)
  for (const { id } of rows) await noteWaitingFile(table.name as StampedTable, id)
}

/** What is not here may still stand in the work folder. */
export const deleteSideRow = <Row>(
  table: Table<Row, string>,
  unknown: DeletedRow,
  describe: Describe<Row>,
) =>
  db.transaction('rw', [table, db.auditOutbox], async () => {
    const row = await table.get(unknown.id).catch(() => undefined)
    await deleteRows(table, [row ? describe(row) : unknown])
  })

/**
 * Nothing is deleted that could not be read: without its marker it would come back from the other
 * devices.
 */
export const deleteRowsOfJob = <Row>(
  table: Table<Row, string>,
  jobId: string,
  describe: Describe<Row>,
) =>
  db.transaction('rw', [table, db.auditOutbox], async () => {
    const found = await table.where('estimateId').equals(jobId).toArray()
    await deleteRows(table, found.map(describe))
  })
