/** Enough of them to find the place in the document. */
export const listNames = (names: readonly string[]) => names.slice(0, 3).join(' · ')
