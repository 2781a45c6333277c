import { canonicalJson } from './json'

/** What differs after the change; a field that is gone is `undefined`, as `patchFields` reads it. */
export function changedFields<Fields extends object>(
  before: Fields,
  after: Fields,
): Partial<Fields> {
  const names = Object.keys({ ...before, ...after }) as (keyof Fields)[]
  const changed = names.filter(
    (name) =>
      before[name] !== after[name] && canonicalJson(before[name]) !== canonicalJson(after[name]),
  )
  return Object.fromEntries(changed.map((name) => [name, after[name]])) as Partial<Fields>
}
