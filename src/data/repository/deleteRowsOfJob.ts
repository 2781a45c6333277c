import type { Table } from 'dexie'
import type { MirroredTable } from '../../host/workFolder/workFolderMirror'
import { db } from '../database'
import { announceDeletion, type DeletedRow } from './announceDeletion'

/**
 * Nothing is deleted that could not be read: without its marker it would come back from the other
 * devices.
 */
export const takeRowsOfJob = <Row extends { id: string }>(
  table: Table<Row, string>,
  jobId: string,
) =>
  db.transaction('rw', table, async () => {
    const found = await table.where('estimateId').equals(jobId).toArray()
    await table.bulkDelete(found.map((row) => row.id))
    return found
  })

export async function deleteRowsOfJob<Row extends { id: string }>(
  table: Table<Row, string>,
  jobId: string,
  describe: (row: Row) => DeletedRow,
) {
  const rows = await takeRowsOfJob(table, jobId)
  if (rows.length > 0) await announceDeletion(table.name as MirroredTable, rows.map(describe))
}
