export function stringOrEmpty(value: unknown) {
  return typeof value === 'string' ? value : ''
}

export function collapseWhitespace(value: unknown) {
  return stringOrEmpty(value).replace(/\s+/g, ' ').trim()
}

/** What is copied from contacts or web pages brings signs along that nobody sees. */
export const withoutInvisible = (text: string) => text.replace(/\p{Cf}/gu, '')

/** "Zürich" becomes "Zurich". */
export const removeAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '')

/** For a pattern that matches the text as it stands. */
export function escapeRegExp(text: string) {
  return text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
}

/** For the headers of a mail, where a line break would begin another header. */
export function stripLineBreaks(value: unknown) {
  return stringOrEmpty(value).replace(/[\r\n]/g, '')
}
