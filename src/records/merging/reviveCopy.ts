import type { Tombstone } from '../types/tombstone'
import { isDeleted } from './isDeleted'
import type { StampedRow } from './mergeCopies'
import type { StampedTable } from './recordParts'
import { settleCopies } from './settleCopies'
import { readStamps } from './stamps'

/**
 * A copy that was deleted here and is wanted again. By one more line in what it has seen every device
 * tells it from the deleted one; nothing in it counts as changed, so newer copies still win. `writer`
 * is a new reviver.
 */
export function reviveCopy<Row extends StampedRow>(
  table: StampedTable,
  row: Row,
  markers: readonly Tombstone[],
  writer: string,
): Row {
  if (!isDeleted(row, markers)) return row
  const stamps = readStamps(row)
  const { version } = stamps
  const wanted = {
    ...row,
    version,
    stamps: { ...stamps, seen: { ...stamps.seen, [writer]: version } },
  }
  const deletedAt = markers.map((marker) => Date.parse(marker.deletedAt) || 0)
  const updatedAt = new Date(Math.max(Date.now(), ...deletedAt) + 1).toISOString()
  // The markers of earlier releases go by the time alone.
  const living = isDeleted(wanted, markers) ? { ...wanted, updatedAt } : wanted
  return settleCopies(table, living, undefined, markers)?.record ?? living
}
