import type { Table } from 'dexie'

type Order = {
  /** Rows without its field come last. */
  index?: string
  isNewestFirst?: boolean
  pageSize?: number
  /** Called for rows that can't be read, which are then left out. Without it the reading fails. */
  onUnreadable?: (count: number, failure: unknown) => void
}

async function listIds<Row>(table: Table<Row, string>, { index, isNewestFirst }: Order) {
  const ordered = index ? await table.orderBy(index).primaryKeys() : []
  if (isNewestFirst) ordered.reverse()
  return [...new Set([...ordered, ...(await table.toCollection().primaryKeys())])]
}

/** A damaged row costs only itself. */
async function readReadable<Row>(
  table: Table<Row, string>,
  ids: readonly string[],
  onUnreadable: NonNullable<Order['onUnreadable']>,
) {
  const rows: (Row | undefined)[] = []
  for (const id of ids) {
    rows.push(
      await table.get(id).catch((failure) => {
        onUnreadable(1, failure)
        return undefined
      }),
    )
  }
  return rows
}

/** Every row of a table, as it is stored. The order is that of the start, whatever is saved meanwhile. */
export async function* iterateAllRows<Row>(table: Table<Row, string>, order: Order = {}) {
  const { pageSize = 500, onUnreadable } = order
  const ids = await listIds(table, order)
  for (let start = 0; start < ids.length; start += pageSize) {
    const page = ids.slice(start, start + pageSize)
    const rows = await table.bulkGet(page).catch((failure) => {
      if (!onUnreadable) throw failure
      return readReadable(table, page, onUnreadable)
    })
    for (const row of rows) if (row !== undefined) yield row
  }
}
