import type { StampedRow } from '../../records/merging/mergeCopies'
import type { StampedTable } from '../../records/merging/recordParts'
import { db } from '../database'
import { putStamped, type SaveKind } from './stampedPut'

/** The rows about a job that have no documents of their own in the lists. */
export type SideTable = Exclude<
  StampedTable,
  'estimates' | 'invoices' | 'receipts' | 'rentalAgreements'
>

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
