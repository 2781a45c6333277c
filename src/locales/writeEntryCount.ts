import type { TextTable } from './types'

/** "1 Eintrag", "25 Einträge"; `more` marks a count that goes on. */
export const writeEntryCount = (count: number, t: TextTable, more = '') =>
  `${count}${more} ${count === 1 ? t.entryCount : t.entriesCount}`
