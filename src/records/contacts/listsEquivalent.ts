import { isRecord } from '../../engine/values'
import { canonicalJson } from '../../utils/json'

/** The content of each row by its id; nothing when a row has none or shares it. */
function contentById(rows: readonly unknown[]) {
  const contents = new Map<unknown, string>()
  for (const row of rows) {
    const id = isRecord(row) ? row.id : undefined
    const content = canonicalJson(row)
    const isKnown = typeof id === 'number' || typeof id === 'string'
    if (!isKnown || contents.has(id) || content === '') return undefined
    contents.set(id, content)
  }
  return contents
}

/** Whether both hold the same rows, in whatever order. */
export function listsEquivalent(a: unknown, b: unknown) {
  if (!Array.isArray(a) || !Array.isArray(b) || a.length !== b.length) return false
  const contents = contentById(a)
  const others = contentById(b)
  if (!contents || !others) return false
  return [...others].every(([id, content]) => contents.get(id) === content)
}
