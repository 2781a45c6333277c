/**
 * A spreadsheet runs a text that begins like a formula, and names come from other workshops and scans.
 * Behind an apostrophe it stays a text. Own amounts must stay numbers: they never pass here.
 */
export const guardFormula = (text: string) => (/^\s*[=+\-@]/.test(text) ? `'${text}` : text)
