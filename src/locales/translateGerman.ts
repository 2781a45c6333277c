import { fillPlaceholders } from '../utils/fillPlaceholders'
import { auditLog } from './de/auditLog'
import { history } from './de/history'
import { host } from './de/host'
import type { TextTable } from './types'

/** What was said or stored in German, whatever the language of the screen. */
const GERMAN = { ...host, ...history, ...auditLog }

type Sentence = { key: keyof typeof GERMAN; names: string[]; words: string[] }

const readSentence = ([key, german]: [string, string]): Sentence => ({
  key: key as keyof typeof GERMAN,
  names: german.match(/(?<=\{)[^{}]+(?=\})/g) ?? [],
  words: german.split(/\{[^{}]+\}/),
})

/**
 * What stands in the places of "Verbindung zu {address} verweigert." The words are looked for one after the other:
 * a pattern would try all their places, and the file of a partner could keep it busy for minutes.
 */
function readValues(text: string, [start = '', ...words]: readonly string[]) {
  const values: string[] = []
  let from = text.startsWith(start) ? start.length : Infinity
  for (const [index, word] of words.entries()) {
    const isLast = index === words.length - 1
    const end = isLast ? text.length - word.length : text.indexOf(word, from + 1)
    if (end <= from || !text.startsWith(word, end)) return undefined
    values.push(text.slice(from, end))
    from = end + word.length
  }
  return from === text.length ? values : undefined
}

let sentences: Sentence[] | undefined

/** A longer one is from outside, and may hold sentence within sentence. */
const LONGEST = 1000

function translateSentence(text: string, t: TextTable): string {
  if (text.length > LONGEST) return text
  sentences ??= Object.entries(GERMAN).map(readSentence)
  for (const { key, names, words } of sentences) {
    const found = readValues(text, words)
    if (!found) continue
    // One sentence may hold another.
    const values = names.map((name, index) => [name, translateSentence(found[index] ?? '', t)])
    return fillPlaceholders(t[key], Object.fromEntries(values))
  }
  return text
}

/**
 * What the host of the application answers, the history of earlier releases and the events of the system, in the
 * language of the screen. Any other text stays as it is.
 */
export const translateGerman = (text: string, t: TextTable) =>
  text
    .split('\n\n')
    .map((sentence) => translateSentence(sentence, t))
    .join('\n\n')
