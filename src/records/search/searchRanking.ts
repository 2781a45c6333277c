import { findWord, MARKS, splitWords } from './matchesWords'

type Text = string | null | undefined

const LETTER_OR_DIGIT = /[\p{L}\p{N}]/u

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
      if (!LETTER_OR_DIGIT.test(text.slice(found[0].length))) return 3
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

/** As if all were sorted, in one pass: the first letter of a search matches thousands. */
function takeFirst<Item>(items: readonly Item[], count: number, compare: Compare<Item>) {
  let first: Item[] = []
  for (const item of items) {
    const last = first[count - 1]
    if (!last || compare(item, last) < 0) first = [...first, item].sort(compare).slice(0, count)
  }
  return first
}

type Compare<Item> = (a: Item, b: Item) => number

/** The best first, among equals the newest, then as `compareEquals` says. */
export function rankSearchHits<Hit>(
  scored: readonly ScoredHit<Hit>[],
  count: number,
  compareEquals: Compare<Hit> = () => 0,
) {
  const best = takeFirst(
    scored,
    count,
    (a, b) => b.rank - a.rank || b.time - a.time || compareEquals(a.hit, b.hit),
  )
  return { hits: best.map(({ hit }) => hit), total: scored.length }
}
