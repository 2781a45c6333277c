import { compareRecordVersions, recordVersionOf } from '../recordVersions'
import type { Tombstone } from '../types/tombstone'
import { isDeleted } from './isDeleted'
import { type MergedCopy, mergeCopies, type StampedRow } from './mergeCopies'
import type { StampedTable } from './recordParts'
import { hasStamps, readStamps } from './stamps'

/**
 * Earlier releases go by the version alone: they would write a copy that was deleted, or that somebody
 * has seen and changed, over the one that stands, again and again.
 */
function raiseVersion<Row extends StampedRow>(row: Row, beaten: readonly { version?: number }[]) {
  const version = Math.max(...beaten.map(recordVersionOf)) + 1
  if (recordVersionOf(row) >= version) return row
  return { ...row, version, ...(hasStamps(row) && { stamps: { ...readStamps(row), version } }) }
}

/** What stands of the copy here and the one in the work folder. Nothing when all of it was deleted. */
export function settleCopies<Row extends StampedRow>(
  table: StampedTable,
  local: Row | undefined,
  file: Row | undefined,
  markers: readonly Tombstone[],
): MergedCopy<Row> | undefined {
  const copies = [...new Set([local, file])].filter((copy) => copy !== undefined)
  const deleted = copies.filter((copy) => isDeleted(copy, markers))
  const [first, second] = copies.filter((copy) => !deleted.includes(copy))
  if (!first) return undefined
  const merged = second ? mergeCopies(table, first, second) : { record: first, conflicts: [] }
  const { record } = merged
  const beaten = copies.filter((copy) => compareRecordVersions(record, copy) < 0)
  const outlived = markers.filter(({ id }) => id === first.id)
  return { ...merged, record: raiseVersion(record, [...deleted, ...beaten, ...outlived]) }
}
