/**
 * Derives the kind of a document from its file name; the first pattern that matches wins, so their
 * order counts.
 */
type Kinds = readonly (readonly [pattern: RegExp, kind: string])[]

const ALWAYS: Kinds = [
  [/abtretung/, 'abtretung'],
  [/^deckblatt/, 'deckblatt'],
  [/gutschrift|stornorechnung|credit/, 'gutschrift'],
]

/**
 * The last pattern is empty and matches every name, so only invoices can reach the 'rechnung'
 * default.
 */
const OF_JOBS: Kinds = [
  [/parkschaden|park /, 'parkschadenrapport'],
  [/versicherung/, 'rapport_versicherung'],
  [/kunde/, 'rapport_kunde'],
  [/(?:)/, 'rapport'],
]

/** What the stored copy of a sent PDF is filed as. */
export function classifyAttachmentDocKind(filename: string, isInvoice: boolean) {
  const name = filename.toLowerCase()
  const kinds = [...ALWAYS, ...(isInvoice ? [] : OF_JOBS)]
  return kinds.find(([pattern]) => pattern.test(name))?.[1] ?? 'rechnung'
}
