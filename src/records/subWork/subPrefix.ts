/** What the numbers of a subcontractor's reports begin with. */
export const SUB_PREFIX_PATTERN = /^SUB-[A-Z]{3}-$/

export const isValidSubPrefix = (text: string) => SUB_PREFIX_PATTERN.test(text)

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'
const ATTEMPTS = 20

/**
 * `Math.random()` stays below 1, so the index runs from 0 to 25.
 */
const randomLetter = () => LETTERS.charAt(Math.floor(Math.random() * LETTERS.length))

export function generateUniqueSubPrefix(inUse: readonly (string | undefined)[]): string {
  // A prefix that is in use costs one attempt; when all are spent the function throws rather than
  // return a duplicate.
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    const prefix = `SUB-${randomLetter()}${randomLetter()}${randomLetter()}-`
    if (!inUse.includes(prefix)) return prefix
  }
  throw new Error(`Could not generate unique sub-prefix in ${ATTEMPTS} attempts`)
}
