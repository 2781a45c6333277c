import type { ListRow } from './changedRow'
import { mergeRow } from './mergeRow'

export type Rows<Row> = readonly (Row | null | undefined)[]

/** The order is that of the first list, then the new ones as `byId` sorts them. */
function mergeRows<Row extends ListRow>(
  first: readonly Row[],
  second: readonly Row[],
  byId: (a: Row, b: Row) => number,
) {
  const newest = new Map(first.map((row) => [row.id, row]))
  let changed = false
  for (const row of second) {
    const present = newest.get(row.id)
    const merged = present ? mergeRow(present, row) : row
    if (merged === present) continue
    newest.set(row.id, merged)
    changed = true
  }
  const merged = first.map((row) => newest.get(row.id) ?? row)
  for (const { id } of first) newest.delete(id)
  return { merged: [...merged, ...[...newest.values()].sort(byId)], changed }
}

const withId = <Row extends ListRow>(rows: Rows<Row>) =>
  rows.filter((row): row is Row => row != null && row.id != null)

/** New ids follow as text. Rows without an id are dropped. */
export const mergeByIdNewestWins = <Row extends ListRow>(
  first: Rows<Row>,
  second: Rows<Row>,
): Row[] =>
  mergeRows(withId(first), withId(second), (a, b) => String(a.id).localeCompare(String(b.id)))
    .merged

const withNumber = <Row extends ListRow>(rows: Rows<Row>) =>
  withId(rows).filter(({ id }) => typeof id === 'number')

/** For lists whose ids are numbers; other rows are dropped. `changed` when the second list had news. */
export const mergeNumericIdLists = <Row extends ListRow>(first: Rows<Row>, second: Rows<Row>) =>
  mergeRows(withNumber(first), withNumber(second), (a, b) => Number(a.id) - Number(b.id))
