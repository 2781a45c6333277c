const LONGEST_LABEL = 200

const ABBREVIATION = /^[A-ZÄÖÜ]{1,2}(?:\.[A-ZÄÖÜ]{1,2})*\.?$/

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()

const writeWord = (word: string) =>
  /[+%\d]/.test(word) || ABBREVIATION.test(word) ? word : word.split('-').map(capitalize).join('-')

/** One line that a list of the job can hold. */
export function clampLabel(text: string): string {
  const line = text.replace(/\s+/g, ' ').trim()
  return line.length > LONGEST_LABEL ? `${line.slice(0, LONGEST_LABEL - 1).trimEnd()}…` : line
}

/** Calculations are printed in capitals. */
export const cleanLabel = (name: string) =>
  clampLabel(name.split(/\s+/).filter(Boolean).map(writeWord).join(' '))
