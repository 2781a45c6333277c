import { findWord, matchesWords, splitWords } from '../data/search/matchesWords'
import type { TextTable } from '../locales/types'
import { fillLabels } from './HelpText'
import type { HelpSection } from './helpContent'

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
 * The section to show while none of the hits is open: one with a title that says it, else the one whose
 * article names it soonest, for its own matter stands first among its keywords. Only where a word
 * begins: who looks for "drucken" means no "Vordrücken".
 */
export function chooseHit(hits: readonly Hit[], query: string): Hit | undefined {
  const words = splitWords(query).map((word) => `(?<![\\p{L}\\p{N}])(?:${findWord(word).source})`)
  const patterns = words.map((word) => new RegExp(word, 'iu'))
  const phrase = new RegExp(words.join('\\s+'), 'iu')
  const titled = hits.find(({ section }) =>
    section.subsections.some(({ title }) => patterns.every((word) => word.test(title))),
  )
  if (titled) return titled
  /** The words as they were typed say more than the same words here and there. */
  function findPlace({ section, articleIds }: Hit) {
    const { searchText = '' } = section.subsections.find(({ id }) => id === articleIds?.[0]) ?? {}
    const places = patterns.map((word) => searchText.search(word))
    if (places.includes(-1)) return Number.MAX_SAFE_INTEGER
    const place = searchText.search(phrase)
    return place < 0 ? searchText.length + Math.max(...places) : place
  }
  const places = new Map(hits.map((hit) => [hit, findPlace(hit)]))
  return hits.toSorted((a, b) => (places.get(a) ?? 0) - (places.get(b) ?? 0))[0]
}
