import type { StampedTable } from '../../records/merging/recordParts'
import { db } from '../database'

/**
 * What follows from a copy of another device, links to other records and totals, is set after it was
 * stored. Until then the copy is noted here, since the application can end in between.
 */

const PREFIX = 'follow:'

export type UnfollowedCopy<Copy> = {
  table: StampedTable
  id: string
  /** How it changed a record that was here before. */
  copy?: Copy
}

const keyOf = (table: StampedTable, id: string) => `${PREFIX}${table}:${id}:`

/** Belongs into the transaction that stores the copy. */
export const noteUnfollowed = <Copy>(row: UnfollowedCopy<Copy>) =>
  db.appStorage.put({ key: keyOf(row.table, row.id) + crypto.randomUUID(), value: row })

export async function listUnfollowed<Copy>(): Promise<UnfollowedCopy<Copy>[]> {
  const rows = await db.appStorage.where('key').startsWith(PREFIX).toArray()
  return rows.map(({ value }) => value as UnfollowedCopy<Copy>)
}

export async function settleUnfollowed(ids: ReadonlySet<string>) {
  const keys = await db.appStorage.where('key').startsWith(PREFIX).primaryKeys()
  const idOf = (key: string) => /^[^:]*:[^:]*:(.*):[^:]*$/.exec(key)?.[1] ?? ''
  await db.appStorage.bulkDelete(keys.filter((key) => ids.has(idOf(key))))
}
