import { isRecord } from '../engine/values'
import { changedFields } from './changedFields'
import { patchFields } from './patchFields'

/**
 * Makes the change between two states of a record on a third one. Whoever changes different fields
 * keeps both changes, also inside a field that is a record itself, such as an address.
 */
export function layChanges<Fields extends object>(
  onto: Fields,
  before: Fields,
  after: Fields,
): Fields {
  const changes = changedFields(before, after)
  for (const name of Object.keys(changes) as (keyof Fields)[]) {
    const [now, then, next] = [onto[name], before[name], after[name]]
    if (isRecord(now) && isRecord(then) && isRecord(next)) {
      changes[name] = layChanges(now, then, next)
    }
  }
  return patchFields(onto, changes)
}
