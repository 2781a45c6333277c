import type { Table } from 'dexie'
import { markerOf } from '../../records/merging/isDeleted'
import { type FiledTable, numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import { db } from '../database'
import { noteDeletedFiles } from './deletedFiles'
import { type DeletedRow, noteDeletion } from './noteDeletion'
import type { StampedRecord } from './stampedPut'

/** What the marker of a deleted record tells besides: whether its number is free again. */
export type MarkerFields = Partial<Omit<DeletedRow, 'type' | 'id'>>

/**
 * The folder and the other devices are to forget a record, whenever they can be reached. Belongs into
 * the transaction that deletes it, behind its own write; that has to name `db.auditOutbox` too.
 */
export async function noteRemoval(
  table: FiledTable,
  row: StampedRecord,
  fields: MarkerFields = {},
) {
  const label = numberOfRecord(table, row)
  // Nobody else has seen it.
  if (!label) return
  await noteDeletedFiles(table, row)
  await noteDeletion({ type: RECORD_FACTS[table].marker, ...markerOf(row), label, ...fields })
}

export const removeFiled = <Row extends StampedRecord>(table: Table<Row, string>, id: string) =>
  db.transaction('rw', table, db.auditOutbox, async () => {
    const row = await table.get(id)
    await table.delete(id)
    if (row) await noteRemoval(table.name as FiledTable, row)
  })
