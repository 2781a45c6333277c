import { lettersAndDigits } from '../../utils/textMatching'
import { findWord, MARKS, splitWords } from './matchesWords'

type Text = string | null | undefined

/**
 * How well a record that matched answers the query: 3 when one of its texts is the query, 2 when
 * one begins with it, else 1. Blanks, marks and the spelling of umlauts don't count.
 */
export function createRanking(query: string): (texts: readonly Text[]) => number {
  const words = splitWords(query).map((word) => findWord(word).source)
  const beginning = new RegExp(`^${MARKS}${words.join(MARKS)}`, 'iu')
  return (texts) => {
    let best = 1
    for (const text of texts) {
      const found = text && beginning.exec(text)
      if (!found) continue
      if (!lettersAndDigits(text.slice(found[0].length))) return 3
      best = 2
    }
    return best
  }
}

/** Milliseconds; 0 for a record that says nothing readable. */
export function recordSortTime(record: { updatedAt?: string; createdAt?: string }): number {
  return Date.parse(record.updatedAt || record.createdAt || '') || 0
}

type ScoredHit<Hit> = { rank: number; time: number; hit: Hit }

/** The best first, among equals the newest. */
export function rankSearchHits<Hit>(scored: readonly ScoredHit<Hit>[], count: number) {
  const ranked = [...scored].sort((a, b) => b.rank - a.rank || b.time - a.time)
  return { hits: ranked.slice(0, count).map(({ hit }) => hit), total: scored.length }
}
