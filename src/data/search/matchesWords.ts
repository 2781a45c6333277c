import { lettersAndDigits } from '../../utils/textMatching'
import { escapeRegExp } from '../../utils/texts'

/** Each is found as any other of its group: nobody types "Škoda". */
const ACCENTS = [
  'aáàâãäå',
  'cçćč',
  'eéèêë',
  'iíìîï',
  'nñ',
  'oóòôõöø',
  'sšśß',
  'uúùûü',
  'yýÿ',
  'zžźż',
]

/** Two spellings of one name. */
const DOUBLES = [
  ['ä', 'ae'],
  ['ö', 'oe'],
  ['ü', 'ue'],
  ['ß', 'ss'],
] as const

const withAccents = (letter: string) => {
  const group = ACCENTS.find((letters) => letters.includes(letter))
  return group ? `[${group}]` : letter
}

export function findWord(word: string): RegExp {
  const core = lettersAndDigits(word)
  if (!core) return new RegExp(escapeRegExp(word))
  // Plates and phone numbers are written with all sorts of blanks; names are not.
  const marks = /\d/.test(core) ? '[^\\p{L}\\p{N}]*' : '[^\\p{L}\\p{N}\\s]*'
  const spell = (letters: string) => {
    const [single, both] = DOUBLES.find((pair) => pair.some((one) => one === letters)) ?? []
    const spelled = [...(both ?? letters)].map(withAccents).join(marks)
    return single ? `(?:${single}|${spelled})` : spelled
  }
  const letters = core.toLowerCase().match(/[aou]e|ss|./gu) ?? []
  return new RegExp(letters.map(spell).join(marks), 'iu')
}

export const splitWords = (query: string) => query.split(/\s+/).filter(Boolean)

/** Thousands of records are asked for the same words, one after the other. */
let last = { query: '', words: [] as readonly RegExp[] }

/**
 * Whether every word of the query stands in one of the texts, in any order: "müller anna", "golf
 * mueller", "zh100123". An empty query matches everything.
 */
export function matchesWords(texts: readonly unknown[], query: string): boolean {
  if (query !== last.query) {
    last = { query, words: splitWords(query).map(findWord) }
  }
  return last.words.every((word) => texts.some((text) => text != null && word.test(String(text))))
}

/** The text in pieces: every second one is a word of the query, as it is spelled here. */
export function splitAtHits(text: string, query: string): string[] {
  const words = splitWords(query).filter(lettersAndDigits).map(findWord)
  if (words.length === 0) return [text]
  return text.split(new RegExp(`(${words.map(({ source }) => source).join('|')})`, 'iu'))
}
