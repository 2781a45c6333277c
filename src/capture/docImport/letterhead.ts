import type { PdfTextLine } from './documentTypes'

/**
 * What stands with the same text at the same height on two pages is letterhead. A postcode would
 * else pass for the code of a part. Some lines of tables repeat as well: the header of one that goes
 * on, and whatever the caller knows to be no letterhead.
 */
export function dropLetterhead(
  lines: readonly PdfTextLine[],
  isOfTable: (line: PdfTextLine) => boolean,
): PdfTextLine[] {
  const placeOf = ({ y, text }: PdfTextLine) => `${y} ${text}`
  const pages = new Map<string, Set<number>>()
  for (const line of lines) {
    const place = placeOf(line)
    pages.set(place, (pages.get(place) ?? new Set()).add(line.page))
  }
  return lines.filter((line) => (pages.get(placeOf(line))?.size ?? 0) < 2 || isOfTable(line))
}
