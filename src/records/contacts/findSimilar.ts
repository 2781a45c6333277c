import { normalizeName } from '../../utils/textMatching'
import { removeAccents } from '../../utils/texts'
import { SIMILARITY_MIN_KEY_LENGTH, stringSimilarity } from './customerMatching'

/** One letter in four may be wrong, missing or too many. */
const LEAST_SIMILARITY = 0.75
const SHOWN = 8

const wordsOf = (text: string) => removeAccents(normalizeName(text)).split(/[^\p{L}\p{N}]+/u)

/** Each different word is compared once, however many rows have it. */
function createComparison(wanted: string) {
  const known = new Map<string, number>()
  const compare = (word: string) => {
    const lengths = [word.length, wanted.length].sort((a, b) => a - b)
    const canBeSimilar = (lengths[0] ?? 0) >= (lengths[1] ?? 0) * LEAST_SIMILARITY
    return canBeSimilar ? stringSimilarity(word, wanted) : 0
  }
  return (word: string) => {
    const similarity = known.get(word) ?? compare(word)
    known.set(word, similarity)
    return similarity
  }
}

/** For a query that finds nothing: the rows that it may have meant, the most similar first. */
export function findSimilar<Row>(
  rows: readonly Row[],
  query: string,
  nameOf: (row: Row) => string,
): Row[] {
  const wanted = wordsOf(query).filter(({ length }) => length >= SIMILARITY_MIN_KEY_LENGTH)
  if (wanted.length === 0) return []
  const comparisons = wanted.map(createComparison)
  const scored = rows.flatMap((row) => {
    const words = wordsOf(nameOf(row))
    const score = Math.min(...comparisons.map((compare) => Math.max(...words.map(compare))))
    return score >= LEAST_SIMILARITY ? [{ row, score }] : []
  })
  return scored
    .sort((a, b) => b.score - a.score)
    .slice(0, SHOWN)
    .map(({ row }) => row)
}
