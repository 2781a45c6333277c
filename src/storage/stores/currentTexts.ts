import { de } from '../../locales/de'
import { getLoadedLanguage } from '../../locales/loadLanguage'
import { getMarkedTexts, tellMarked } from '../../locales/markedTexts'
import type { TextTable } from '../../locales/types'
import { useSettings } from './settings'

let marked: TextTable | undefined

/** The texts on screen, for functions outside it; components take them from `useI18n()`. */
export const currentTexts = () =>
  marked ?? (getLoadedLanguage(useSettings.getState().language ?? 'de') ?? de).t

/** The same once more, with marks for the texts. What can't be written so is told as it stands. */
function writeMarked<Result>(write: () => Result): Result | undefined {
  marked = getMarkedTexts()
  try {
    return write()
  } catch {
    return undefined
  } finally {
    marked = undefined
  }
}

function keepMarks(summary: string, told = summary) {
  const isSame = told !== summary && tellMarked(told, currentTexts()) === summary
  return isSame ? { summary, told } : { summary }
}

/**
 * A sentence for the history, which people read in several languages. `write` runs twice and waits for
 * nothing; its texts come from `currentTexts()`.
 */
export function writeForAll(write: () => string) {
  const told = writeMarked(write)
  return keepMarks(write(), told)
}

/** The same for whole lines. */
export function writeLinesForAll<Line extends { summary: string }>(write: () => readonly Line[]) {
  const told = writeMarked(write)
  return write().map((line, index) => ({
    ...line,
    ...keepMarks(line.summary, told?.[index]?.summary),
  }))
}
