import { fillPlaceholders } from '../utils/fillPlaceholders'
import { escapeRegExp } from '../utils/texts'
import { auditLog } from './de/auditLog'
import { history } from './de/history'
import { host } from './de/host'
import type { TextTable } from './types'

/** What was said or stored in German, whatever the language of the screen. */
const GERMAN = { ...host, ...history, ...auditLog }

type Sentence = { key: keyof typeof GERMAN; names: string[]; pattern: RegExp }

/** "Verbindung zu {address} verweigert.", with whatever address. */
function readSentence([key, german]: [string, string]): Sentence {
  const words = german.split(/\{[^{}]+\}/).map(escapeRegExp)
  return {
    key: key as keyof typeof GERMAN,
    names: german.match(/(?<=\{)[^{}]+(?=\})/g) ?? [],
    pattern: new RegExp(`^${words.join('([^]+?)')}$`),
  }
}

let sentences: Sentence[] | undefined

/** Partners write longer ones, and only to keep the search busy. */
const LONGEST = 1000

function translateSentence(text: string, t: TextTable): string {
  if (text.length > LONGEST) return text
  sentences ??= Object.entries(GERMAN).map(readSentence)
  for (const { key, names, pattern } of sentences) {
    const found = pattern.exec(text)
    if (!found) continue
    // One sentence may hold another.
    const values = names.map((name, index) => [name, translateSentence(found[index + 1] ?? '', t)])
    return fillPlaceholders(t[key], Object.fromEntries(values))
  }
  return text
}

/**
 * What the host of the application answers, the history of earlier releases and the events of the system, in the
 * language of the screen.
 * Any other text stays as it is.
 */
export const translateGerman = (text: string, t: TextTable) =>
  text
    .split('\n\n')
    .map((sentence) => translateSentence(sentence, t))
    .join('\n\n')
