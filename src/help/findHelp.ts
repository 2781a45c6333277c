import type { TextTable } from '../locales/types'
import { findWord, matchesWords, splitWords } from '../records/search/matchesWords'
import { lettersAndDigits } from '../utils/textMatching'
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

/** Only where a word begins: who looks for "drucken" means no "Vordrücken". */
const atBeginning = (word: string) => `(?<![\\p{L}\\p{N}])(?:${findWord(word).source})`

/** Shorter words are mostly "wie", "una" or "does". */
const SHORT = 4

/** Longer ones that only ask: "comment" would find whatever begins with "commencer". */
const ASKING =
  /^(?:warum|wieso|woher|welche[mnrs]?|where|which|comment|pourquoi|combien|quelles?|faire|perché|quando|quanto|dónde|cuándo|cuánto|quais)$/iu

/**
 * Whoever asks in a whole sentence uses words that no article has. Then those count that the article
 * has which knows most of them, and long ones say more than short ones. "lösche" is as good as
 * "löschen".
 */
export function keepKnownWords(sections: readonly HelpSection[], query: string, t: TextTable) {
  if (findHelp(sections, query, t).length > 0) return query
  const words = splitWords(query.replace(/['’]/g, ' '))
    .map(lettersAndDigits)
    .filter((word) => !ASKING.test(word))
    .map((word) => ({ beginning: word.slice(0, -1), weight: word.length - SHORT }))
    .filter(({ weight }) => weight > 0)
    .map((word) => ({ ...word, pattern: new RegExp(atBeginning(word.beginning), 'iu') }))
  const weigh = (known: typeof words) => known.reduce((sum, { weight }) => sum + weight, 0)
  const [best = []] = sections
    .flatMap(({ subsections }) => subsections)
    .map(({ title, searchText }) => `${fillLabels(title, t)} ${searchText}`)
    .map((text) => words.filter(({ pattern }) => pattern.test(text)))
    .toSorted((a, b) => weigh(b) - weigh(a))
  return best.map(({ beginning }) => beginning).join(' ') || query
}

/**
 * The section to show while none of the hits is open: one with an article whose keywords begin with it,
 * for its own matter stands first among them, else one with a title that says it, else the one whose
 * article names it soonest.
 */
export function chooseHit(hits: readonly Hit[], query: string): Hit | undefined {
  const words = splitWords(query).map(atBeginning)
  const patterns = words.map((word) => new RegExp(word, 'iu'))
  const phrase = new RegExp(words.join('[^\\p{L}\\p{N}]+'), 'iu')
  const findTitle = (meant: readonly RegExp[]) =>
    hits.find(({ section }) =>
      section.subsections.some(({ title }) => meant.every((word) => word.test(title))),
    )
  const wholeWords = words.map((word) => new RegExp(`${word}(?![\\p{L}\\p{N}])`, 'iu'))
  // "Vom ersten Auftrag bis zur Zahlung" is about other things.
  const first = new RegExp(`^${phrase.source}(?![\\p{L}\\p{N}])`, 'iu')
  const listOwn = ({ section, articleIds }: Hit) =>
    section.subsections
      .filter(({ id, searchText }) => articleIds?.includes(id) && first.test(searchText))
      .map(({ id }) => id)
  const own = hits.find((hit) => listOwn(hit).length > 0)
  // The first article opens, though others of the section may name the word too.
  if (own) return { ...own, articleIds: [...new Set([...listOwn(own), ...(own.articleIds ?? [])])] }
  const best = findTitle(wholeWords) ?? findTitle(patterns)
  if (best) return best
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
