/*
 * Sorts import candidates by category, with a marker for those that have none, so that they can be
 * counted and chosen like the rest.
 */
import type { ContactImportCandidate } from '../../records/contactImport/parseContactsExport'

/** Stands for contacts without any. */
export const NO_CATEGORY = '__none__'

export const categoriesOf = ({ categories }: ContactImportCandidate) =>
  categories.length > 0 ? categories : [NO_CATEGORY]

/** The most frequent first, those without any last. */
export function countCategories(candidates: readonly ContactImportCandidate[]) {
  const counts = new Map<string, number>()
  // A candidate with two categories counts in both.
  for (const category of candidates.flatMap(categoriesOf)) {
    counts.set(category, (counts.get(category) ?? 0) + 1)
  }
  const isNone = (name: string) => Number(name === NO_CATEGORY)
  // A difference of 0 passes on to the next criterion: B 2, A 2 and none 5 become A, B, none.
  return [...counts].sort(
    ([a, countOfA], [b, countOfB]) =>
      isNone(a) - isNone(b) || countOfB - countOfA || a.localeCompare(b),
  )
}
