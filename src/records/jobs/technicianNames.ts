import {
  isCustomerPlaceholderName,
  normalizeTechnicianName,
  parseTechnicianList,
} from '../../engine/technicians/technicians'

/** The names whose key is neither empty, nor known, nor met before. */
function namesNotKnown(names: readonly string[], known: readonly string[]) {
  const keys = new Set(['', ...known.map(normalizeTechnicianName)])
  return names.filter((name) => {
    const key = normalizeTechnicianName(name)
    return !keys.has(key) && keys.add(key)
  })
}

/** Whoever is named twice in a job worked on it once. */
export const listTechnicians = (field: string | undefined) =>
  namesNotKnown(parseTechnicianList(field), [])

const extended = (list: readonly string[], added: string[]) =>
  added.length > 0 ? [...list, ...added] : null

/** Adds what was typed to a job's technicians, in the spelling of the known names; null: nothing new. */
export function addTypedTechnicians(
  text: string,
  current: readonly string[],
  known: readonly string[],
): string[] | null {
  const inKnownSpelling = (name: string) =>
    known.find((other) => normalizeTechnicianName(other) === normalizeTechnicianName(name)) ?? name
  return extended(current, namesNotKnown(parseTechnicianList(text), current).map(inKnownSpelling))
}

/** What a technician field names that another one doesn't. */
export function technicianNamesNotIn(field: string | undefined, other: string | undefined) {
  return namesNotKnown(parseTechnicianList(field), parseTechnicianList(other))
}

/** The list of the settings learns new names, but never the customer's or the owner's; null: nothing new. */
export function addNewTechnicianNames(
  stored: readonly string[] | undefined,
  names: readonly string[],
  owner = '',
): string[] | null {
  const list = stored ?? []
  const added = namesNotKnown(names, [...list, owner]).filter(
    (name) => !isCustomerPlaceholderName(name),
  )
  return extended(
    list,
    added.map((name) => name.trim()),
  )
}

/** Null when there is nothing to remove. */
export function dedupeTechnicianNames(list: unknown): string[] | null {
  if (!Array.isArray(list)) return null
  const names = namesNotKnown(list, [])
  return names.length < list.length ? names : null
}
