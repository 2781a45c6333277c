import { fillPlaceholders } from '../utils/fillPlaceholders'
import { germanTexts } from './de'
import { translateKey } from './translateKey'
import type { TextKey, TextTable } from './types'

/**
 * A stored sentence holds a mark in place of each text, so that everybody reads it in his own language:
 * "ARB-1 ⟦auditEdited⟧", "⟦photoPathHealToast¦n=3⟧".
 */
const MARK = /⟦([^⟦⟧]*)⟧/g

/** The places of a text stay open within its mark, for whoever fills them in. */
function markOf([key, text]: [string, string]) {
  const places = new Set(text.match(/(?<=\{)[^{}]+(?=\})/g))
  return [key, `⟦${[key, ...[...places].map((name) => `${name}={${name}}`)].join('¦')}⟧`]
}

let marks: TextTable | undefined

/** Each text is its own mark. */
export function getMarkedTexts() {
  marks ??= Object.fromEntries(Object.entries(germanTexts).map(markOf)) as Record<TextKey, string>
  return marks
}

/** Texts are filled into others. Deeper than this only a file from outside goes. */
const DEEPEST = 3

const readValue = (value: string) => {
  const end = value.indexOf('=')
  return [value.slice(0, end), value.slice(end + 1)]
}

/** Nothing where a text is meant that this release doesn't know. */
export function tellMarked(sentence: string, t: TextTable, depth = DEEPEST): string | undefined {
  if (!sentence.includes('⟦')) return sentence
  let isKnown = depth > 0
  const told = sentence.replace(MARK, (_, content: string) => {
    const [key = '', ...values] = content.split('¦')
    const text = translateKey(t, key)
    isKnown &&= text !== undefined
    return fillPlaceholders(text ?? '', Object.fromEntries(values.map(readValue)))
  })
  return isKnown ? tellMarked(told, t, depth - 1) : undefined
}
