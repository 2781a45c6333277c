import { groupBy } from '../../engine/groupBy'
import type { Tombstone } from '../../records/types/tombstone'
import { readTombstones } from '../../vault/logs/readTombstones'
import { markersInForce } from '../../vault/upkeep/markersInForce'

/** What was deleted, as far as this device knows, by the id of the record. */
export async function readMarkersById() {
  const markers = groupBy(await markersInForce(await readTombstones()), ({ id }) => id)
  return (id: string): readonly Tombstone[] => markers.get(id) ?? []
}
