import type { RecordStamp } from '../records/stamp'
import type { Tombstone } from '../records/tombstone'
import { updatedAtMs } from '../recordVersions'
import { hasSeen, joinSeen, readStamps } from './stamps'

/** What a deletion marker says of the row that it stands for. */
export const markerOf = (row: RecordStamp & { id: string }) => ({
  id: row.id,
  seen: readStamps(row).seen,
})

/**
 * Whether a copy was deleted, wherever it is still found: whoever deleted it had seen all that is in
 * it. Earlier releases write no `seen`: of theirs, the time decides.
 */
export function isDeleted(copy: RecordStamp & { id: string }, markers: readonly Tombstone[]) {
  const own = markers.filter(({ id }) => id === copy.id)
  const seen = own.reduce((joined, marker) => joinSeen(joined, marker.seen ?? {}), {})
  if (hasSeen(seen, readStamps(copy).seen)) return true
  const changedAt = updatedAtMs(copy)
  return own.some((marker) => !marker.seen && changedAt && changedAt < Date.parse(marker.deletedAt))
}
