import type { Table } from 'dexie'
import { markerOf } from '../../records/merging/isDeleted'
import type { TombstoneType } from '../../records/types/tombstone'
import { db } from '../database'
import { noteDeletedFiles } from './deletedFiles'
import { type DeletedRow, noteDeletion } from './noteDeletion'
import type { StampedRecord } from './stampedPut'

/** The records with a file of their own, and the field with the number by which people know them. */
const KINDS = {
  estimates: { type: 'estimate', numberField: 'reportNumber' },
  invoices: { type: 'invoice', numberField: 'invoiceNumber' },
  receipts: { type: 'receipt', numberField: 'receiptNumber' },
  rentalAgreements: { type: 'rental', numberField: 'rentalNumber' },
} as const satisfies { [table: string]: { type: TombstoneType; numberField: string } }

export type FiledTable = keyof typeof KINDS

export function filedNumberOf(table: FiledTable, row: object) {
  const number: unknown = Object.entries(row).find(
    ([name]) => name === KINDS[table].numberField,
  )?.[1]
  return typeof number === 'string' ? number.trim() : ''
}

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
  const label = filedNumberOf(table, row)
  // Nobody else has seen it.
  if (!label) return
  await noteDeletedFiles(table, row)
  await noteDeletion({ type: KINDS[table].type, ...markerOf(row), label, ...fields })
}

export const removeFiled = <Row extends StampedRecord>(table: Table<Row, string>, id: string) =>
  db.transaction('rw', table, db.auditOutbox, async () => {
    const row = await table.get(id)
    await table.delete(id)
    if (row) await noteRemoval(table.name as FiledTable, row)
  })
