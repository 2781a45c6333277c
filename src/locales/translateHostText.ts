import { fillPlaceholders } from '../utils/fillPlaceholders'
import { escapeRegExp } from '../utils/texts'
import { host } from './de/host'
import type { TextTable } from './types'

type Sentence = { key: keyof typeof host; names: string[]; pattern: RegExp }

/** "Verbindung zu {address} verweigert.", with whatever address. */
function readSentence([key, german]: [string, string]): Sentence {
  const words = german.split(/\{[^{}]+\}/).map(escapeRegExp)
  return {
    key: key as keyof typeof host,
    names: german.match(/(?<=\{)[^{}]+(?=\})/g) ?? [],
    pattern: new RegExp(`^${words.join('([^]+?)')}$`),
  }
}

let sentences: Sentence[] | undefined

function translateSentence(text: string, t: TextTable): string {
  sentences ??= Object.entries(host).map(readSentence)
  for (const { key, names, pattern } of sentences) {
    const found = pattern.exec(text)
    if (!found) continue
    // One sentence may hold another.
    const values = names.map((name, index) => [name, translateSentence(found[index + 1] ?? '', t)])
    return fillPlaceholders(t[key], Object.fromEntries(values))
  }
  return text
}

/** What the host of the application has answered, in the language of the screen. */
export const translateHostText = (text: string, t: TextTable) =>
  text
    .split('\n\n')
    .map((sentence) => translateSentence(sentence, t))
    .join('\n\n')
