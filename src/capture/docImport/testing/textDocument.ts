/*
 * Builds a read document by hand, without any PDF; each line stands 12 points below the last.
 */
import type { PdfTextDocument } from '../documentTypes'

type Line = readonly (string | number | undefined)[]

/** A read document whose columns begin at the given places. */
export const textDocument = (
  columns: readonly number[],
  lines: readonly Line[],
): PdfTextDocument => ({
  modality: 'pdf-text',
  fileName: 'estimate.pdf',
  pageCount: 1,
  lines: lines.map((line, index) => {
    // An undefined entry gives no cell but still uses up its column.
    const cells = line.flatMap((text, column) =>
      text === undefined ? [] : [{ x: columns[column] ?? 0, w: 10, s: String(text) }],
    )
    return { page: 1, y: 800 - 12 * index, cells, text: cells.map(({ s }) => s).join(' ') }
  }),
})
