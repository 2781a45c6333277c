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

/**
 * All sorts of signs, also those that a copied number brings along unseen. Listed one by one: a
 * pattern with "no letter" takes so long to prepare that the list lags behind the typing.
 */
const SIGNS = '!-/:-@\\[-`{-~\\xA1-\\xBF\\u0300-\\u036F\\u200B-\\u206F'

/** Plates and phone numbers are written with signs and blanks. */
export const MARKS = `[\\s${SIGNS}]*`
/** Names are not. */
const MARKS_IN_NAMES = `[${SIGNS}]*`

function spellOut(core: string) {
  const marks = /\d/.test(core) ? MARKS : MARKS_IN_NAMES
  const spell = (letters: string) => {
    const [single, both] = DOUBLES.find((pair) => pair.some((one) => one === letters)) ?? []
    const spelled = [...(both ?? letters)].map(withAccents).join(marks)
    return single ? `(?:${single}|${spelled})` : spelled
  }
  const letters = core.toLowerCase().match(/[aou]e|ss|./gu) ?? []
  return letters.map(spell).join(marks)
}

const COUNTRY_CODE = '(?:3[578]\\d|42\\d|971|[1-9]\\d)'
const FROM_ABROAD = new RegExp(`^(?:\\+|00(?=\\d{7}))(${COUNTRY_CODE})0?(\\d+)$`)

/** A phone number noted with the code of its country is looked for with 0, and the other way round. */
function splitPhone(word: string): [beginning: string, rest: string] {
  const [, code, number] = FROM_ABROAD.exec(word) ?? []
  if (code && number) return [`(?:${spellOut(code)}|0)${MARKS}`, number]
  if (!/^0[1-9]\d*$/.test(word)) return ['', word]
  return [`(?:0|(?:\\+|00)${COUNTRY_CODE})${MARKS}`, word.slice(1)]
}

export function findWord(word: string): RegExp {
  const [beginning, rest] = splitPhone(word)
  const core = lettersAndDigits(rest)
  return new RegExp(core ? beginning + spellOut(core) : escapeRegExp(word), 'iu')
}

/** The blanks of a phone number don't part it. */
const joinPhone = (phone: string) => `${phone.replace(/\(0\)|[^+\d]/g, '')} `

/** A browser can't look for a whole page that somebody pasted by mistake. */
const LONGEST_QUERY = 500

export const splitWords = (query: string) =>
  query
    .slice(0, LONGEST_QUERY)
    .replace(/\+\d[\d\s()/.-]*/g, joinPhone)
    .split(/\s+/)
    .filter(Boolean)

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
