import type { Tombstone } from '../../records/types/tombstone'
import { db } from '../../storage/database'

/** What was deleted with its job comes back with it. */
export async function markersInForce(markers: readonly Tombstone[]) {
  const jobs = markers.flatMap(({ withJob }) => withJob ?? [])
  const living = new Set(await db.estimates.where('id').anyOf(jobs).primaryKeys())
  return markers.filter(({ withJob }) => !withJob || !living.has(withJob))
}
