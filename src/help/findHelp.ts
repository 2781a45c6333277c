import { findWord, matchesWords, splitWords } from '../data/search/matchesWords'
import type { TextTable } from '../locales/types'
import { fillLabels } from './HelpText'
import type { HelpSection, HelpSubsection } from './helpContent'

type Hit = {
  section: HelpSection
  /** Undefined while nothing is looked for. */
  articleIds: readonly string[] | undefined
}

/** The sections in which something is found, each with its articles; all of them for an empty query. */
export function findHelp(sections: readonly HelpSection[], query: string, t: TextTable): Hit[] {
  if (!query.trim()) return sections.map((section) => ({ section, articleIds: undefined }))
  return sections.flatMap((section) => {
    const found = section.subsections.filter(({ title, searchText }) =>
      matchesWords([fillLabels(title, t), searchText], query),
    )
    if (found.length > 0) return [{ section, articleIds: found.map(({ id }) => id) }]
    const hasTitle = matchesWords([fillLabels(section.title, t)], query)
    return hasTitle ? [{ section, articleIds: section.subsections.map(({ id }) => id) }] : []
  })
}

/**
 * The section to show while none of the hits is open: one with a title that says it, else one where the
 * words begin a word. Who looks for "drucken" means no "Vordrücken".
 */
export function chooseHit(hits: readonly Hit[], query: string): Hit | undefined {
  const words = splitWords(query).map(
    (word) => new RegExp(`(?<![\\p{L}\\p{N}])(?:${findWord(word).source})`, 'iu'),
  )
  const findWhere = (read: (article: HelpSubsection) => string) =>
    hits.find(({ section }) =>
      section.subsections.some((article) => words.every((word) => word.test(read(article)))),
    )
  return findWhere(({ title }) => title) ?? findWhere(({ searchText }) => searchText) ?? hits[0]
}
