import type { StampedRow } from '../../records/merging/mergeCopies'
import type { SideTable } from '../../records/recordFacts'
import { db } from '../database'
import { putStamped, type SaveKind } from './stampedPut'

/** Changes the row as it is stored by now. Nothing when it is gone. */
export const changeSideRow = (
  name: SideTable,
  id: string,
  change: (row: StampedRow) => StampedRow,
  kind: SaveKind = {},
) => {
  const table = db.table<StampedRow, string>(name)
  return db.transaction('rw', table, async () => {
    const row = await table.get(id)
    return row && putStamped(table, change(row), kind)
  })
}
