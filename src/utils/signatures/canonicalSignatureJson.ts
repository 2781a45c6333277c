/**
 * The one text that stands for a value, whoever writes it: members sorted by their names, no
 * blanks. Signatures are made over it.
 */
export function canonicalSignatureJson(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(canonicalSignatureJson).join()}]`
  if (typeof value !== 'object' || value === null) return JSON.stringify(value)
  // Not `JSON.stringify` of a sorted object: it writes names that are numbers first.
  const members = Object.entries(value)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([name, inner]) => `${JSON.stringify(name)}:${canonicalSignatureJson(inner)}`)
  return `{${members.join()}}`
}
