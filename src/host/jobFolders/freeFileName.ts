import { sanitizeDocumentFileName } from './attachmentFiles'

/** The ending keeps its dot. A name that begins with its only one has none. */
export function splitFileName(name: string): [base: string, ending: string] {
  const dot = name.lastIndexOf('.')
  return dot > 0 ? [name.slice(0, dot), name.slice(dot)] : [name, '']
}

/** What differs only in letter case or signs ends in one file. */
const fileOf = (name: string) => sanitizeDocumentFileName(name).toLowerCase()

/** Numbered from 2 on when another file has the name. */
export function findFreeName(name: string, taken: readonly string[]) {
  const files = new Set(taken.map(fileOf))
  const [base, ending] = splitFileName(name)
  let free = name
  for (let number = 2; files.has(fileOf(free)); number++) free = `${base} (${number})${ending}`
  return free
}

/** "Offerte.pdf" and another "Offerte.pdf" become "Offerte.pdf" and "Offerte (2).pdf". */
export function numberEqualNames(names: readonly string[]) {
  const free: string[] = []
  for (const name of names) free.push(findFreeName(name, free))
  return free
}
