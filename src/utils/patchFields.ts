/**
 * Lays the patch over a copy of the record. What the patch holds as `undefined` is taken out, and never
 * put in first: a record that has lost a field takes several times as long to copy.
 */
export function patchFields<Fields extends object>(fields: Fields, patch: Partial<Fields>): Fields {
  const patched = { ...fields }
  for (const name of Object.keys(patch) as (keyof Fields)[]) {
    const value = patch[name]
    if (value === undefined) delete patched[name]
    else patched[name] = value
  }
  return patched
}
