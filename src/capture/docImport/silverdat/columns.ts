import type { PdfTextLine, TextCell } from '../documentTypes'
import { parseDocNumber } from '../parseDocNumber'

/** Names of the headings, each for a whole cell. */
type Headings = readonly RegExp[]

export type Layout = {
  anchors: readonly number[]
  rights: readonly number[]
  /** Of the first column whose cells stand at the right, where a table has such. */
  firstRight?: number
}

/** Texts can begin a little before their heading. */
const INDENT = 3

/** What stands at the right begins this far before its heading. */
const RIGHT_INDENT = 12

/** Nothing where the line isn't the header of such a table. */
export function readLayout(
  { cells }: PdfTextLine,
  headings: Headings,
  firstRight?: number,
): Layout | undefined {
  const found: TextCell[] = []
  let next = 0
  for (const heading of headings) {
    const place = cells.findIndex(({ s }, index) => index >= next && heading.test(s.trim()))
    const cell = cells[place]
    const last = found.at(-1)
    if (!cell || (last && cell.x <= last.x)) return undefined
    found.push(cell)
    next = place + 1
  }
  return {
    anchors: found.map(({ x }) => x),
    rights: found.map(({ x, w }) => x + w),
    ...(firstRight !== undefined && { firstRight }),
  }
}

const middle = (places: readonly number[], index: number) =>
  ((places[index] ?? 0) + (places[index + 1] ?? 0)) / 2

/** A long name reaches into the next column, so texts go by where they begin. */
function findColumn({ x, w, s }: TextCell, { anchors, rights, firstRight }: Layout) {
  if (firstRight !== undefined) {
    if (x >= (anchors[firstRight] ?? 0) - RIGHT_INDENT) {
      let column = firstRight
      while (column + 1 < rights.length && x + w >= middle(rights, column)) column++
      return column
    }
    let column = 0
    while (column + 1 < firstRight && x >= middle(anchors, column)) column++
    return column
  }
  if (parseDocNumber(s) === undefined)
    return Math.max(
      0,
      anchors.findLastIndex((anchor) => anchor - INDENT <= x),
    )
  let column = 0
  while (column + 1 < anchors.length && x + w / 2 >= middle(anchors, column)) column++
  return column
}

/** The cells of a line by their column. */
export type Row = { text: string; columns: readonly (readonly TextCell[])[] }

export function readRow(line: PdfTextLine, layout: Layout): Row {
  const columns: TextCell[][] = layout.anchors.map(() => [])
  for (const cell of line.cells) columns[findColumn(cell, layout)]?.push(cell)
  return { text: line.text, columns }
}

export const textOf = ({ columns }: Row, column: number) =>
  (columns[column] ?? [])
    .map(({ s }) => s)
    .join(' ')
    .trim()

/** Of the first cell, since a column holds one figure. */
export const figureOf = ({ columns }: Row, column: number) =>
  parseDocNumber(columns[column]?.[0]?.s)
