import type { Table } from 'dexie'
import { ascending } from '../../utils/ascending'

const PAGE_SIZE = 500

type Dated = { id: string; createdAt?: string; updatedAt?: string }

/** As the index on the field sorts them. */
export const byNewest = (field: 'createdAt' | 'updatedAt') => (a: Dated, b: Dated) =>
  ascending(b[field] ?? '', a[field] ?? '') || ascending(b.id, a.id)

/** Rows without the field are left out. */
export async function listNewestFirst<Row>(table: Table<Row, string>, field: string) {
  return (await table.orderBy(field).toArray()).reverse()
}

/**
 * The order is that of the start: a row that is saved meanwhile neither comes twice nor pushes
 * another one out of the pages.
 */
export async function* iterateNewestFirst<Row>(
  table: Table<Row, string>,
  field: string,
  pageSize = PAGE_SIZE,
) {
  const ids = (await table.orderBy(field).primaryKeys()).reverse()
  yield* readInPages(table, ids, pageSize)
}

export async function* readInPages<Row>(
  table: Table<Row, string>,
  ids: readonly string[],
  pageSize: number,
) {
  for (let start = 0; start < ids.length; start += pageSize) {
    const rows = await table.bulkGet(ids.slice(start, start + pageSize))
    const page = rows.filter((row) => row !== undefined)
    if (page.length > 0) yield page
  }
}
