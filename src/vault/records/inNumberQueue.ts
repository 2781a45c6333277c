import { withKeyedLock } from '../../utils/keyedLock'
import { withinTime } from '../../utils/withinTime'
import { type RecordRows, type RecordTable, recordPathOf } from './recordKinds'

/** A call to a network drive that was switched off may never return. */
const LONGEST_MS = 60_000

/**
 * A number that is free again can be given out before the old file is removed: what writes and what
 * removes under one number never do so at once.
 */
export const inNumberQueue = <Table extends RecordTable, Result>(
  table: Table,
  row: RecordRows[Table],
  action: () => Promise<Result>,
  late: Result,
) =>
  withKeyedLock(`record file:${recordPathOf(table, row)}`, () =>
    withinTime(action(), LONGEST_MS, late),
  )
