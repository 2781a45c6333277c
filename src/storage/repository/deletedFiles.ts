import { hasHostFileSystem } from '../../host/detect'
import type { StampedTable } from '../../records/merging/recordParts'
import { db } from '../database'
import type { StampedRecord } from './stampedPut'
import { noteWaitingFile } from './waitingFiles'

/**
 * Records whose files the work folder is to give up: they were deleted, or have another number by now.
 * Each is kept as it stood then, since that tells where its files lie.
 */

const PREFIX = 'gone:'

export type DeletedFiles<Row = StampedRecord> = { key: string; row: Row; deletedAt: string }

const prefixOf = (table: StampedTable, id: string) => `${PREFIX}${table}:${id}:`

/** Belongs into the transaction that deletes the record, behind its own write. */
export async function noteDeletedFiles(table: StampedTable, row: StampedRecord) {
  if (!hasHostFileSystem()) return
  const key = prefixOf(table, row.id) + crypto.randomUUID()
  await db.appStorage.put({ key, value: { row, deletedAt: new Date().toISOString() } })
  await noteWaitingFile(table, row.id)
}

export async function listDeletedFiles<Row extends StampedRecord>(
  table: StampedTable,
  id: string,
): Promise<DeletedFiles<Row>[]> {
  const rows = await db.appStorage.where('key').startsWith(prefixOf(table, id)).toArray()
  return rows.map(({ key, value }) => ({ key, ...(value as Omit<DeletedFiles<Row>, 'key'>) }))
}

export const settleDeletedFiles = ({ key }: Pick<DeletedFiles, 'key'>) => db.appStorage.delete(key)
