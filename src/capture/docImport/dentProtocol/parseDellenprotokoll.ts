/*
 * Reads the dent table out of positioned text cells. The heading line gives three column middles,
 * and these decide for every line below which cells are figures and which are the name. Lines
 * above the heading supply the header data. Reading ends at the totals, at a footer line or at the
 * end of the page, and lines that can't be used are collected by their text instead of being
 * skipped silently.
 */
import type { DentCounts } from '../../../engine/hail/panelAw'
import type {
  DocumentHeader,
  ImportedMarker,
  PdfTextDocument,
  PdfTextLine,
  SizeBands,
  TextCell,
} from '../documentTypes'
import { parseDocNumber } from '../parseDocNumber'
import { findPanelId, readMarkers } from './panelNames'

export type ProtocolRow = {
  id: string
  sourceLabel: string
  counts: DentCounts
  markers: { [Marker in ImportedMarker]?: true }
}

export type Dellenprotokoll = {
  rows: ProtocolRow[]
  /** Lines of the table that name no panel, or whose figures can't be read or belong to no name. */
  unmapped: string[]
  /**
   * Missing as well when the totals line is there but its figures can't be read.
   */
  totals?: DentCounts
  /** The table goes on there and is not read any further. */
  nextPage?: number
  bands?: SizeBands
  header: DocumentHeader
}

/** Cells of one heading can lie this far apart. */
const COLUMN_GAP = 12

/** Names end this far left of the first column's middle. */
const LABEL_DISTANCE = 40

const FIGURE_DISTANCE = 30
const HEADING_DISTANCE = 60

const TOTALS = /^Summe\s+Dellen/i

/** What stands below a table without totals. */
const END_OF_TABLE = /^(?:[*=]|Erstellt durch|Gesch|Ihr\b|www|info|P?artner)/i

const HEADER_FIELDS: { [Field in keyof Required<DocumentHeader>]: RegExp } = {
  vehicle: /^Fahrzeug:/i,
  plate: /^Kennzeichen:/i,
  vin: /^FIN:/i,
  jobNumber: /^Vorgangsnummer:/i,
}

const middleOf = ({ x, w }: TextCell) => x + w / 2

/**
 * Joins heading cells that stand close together and returns the middle of each group. Cells from
 * 200 to 210 and from 220 to 240 are 10 apart, so they form one column with its middle at 220.
 * This relies on cells that run from left to right.
 */
function findColumns(header: PdfTextLine): number[] {
  const groups: { left: number; right: number }[] = []
  for (const { x, w, s } of header.cells) {
    if (/Bauteil/i.test(s)) continue
    const group = groups.at(-1)
    if (group && x - group.right <= COLUMN_GAP) group.right = Math.max(group.right, x + w)
    else groups.push({ left: x, right: x + w })
  }
  return groups.map(({ left, right }) => (left + right) / 2)
}

function findNearest(columns: readonly number[], cell: TextCell, reach: number) {
  const distances = columns.map((column) => Math.abs(column - middleOf(cell)))
  // Without columns this is Infinity, which is beyond any reach, so nothing is found. Of two
  // equally near columns the first one wins.
  const nearest = Math.min(...distances)
  return nearest <= reach ? distances.indexOf(nearest) : undefined
}

/** Nothing where a cell is no figure, belongs to no column, or shares its column with another one. */
function readCounts(cells: readonly TextCell[], columns: readonly number[]) {
  // Filled by column and not by order, so it can have gaps. A single 5 below the third heading
  // gives 0, 0 and 5, and a line without figures gives three zeros, which means a panel without
  // dents.
  const counts: number[] = []
  for (const cell of cells) {
    const count = parseDocNumber(cell.s)
    const column = findNearest(columns, cell, FIGURE_DISTANCE)
    if (count === undefined || column === undefined || counts[column] !== undefined)
      return undefined
    counts[column] = count
  }
  const [small = 0, medium = 0, large = 0] = counts
  return { small, medium, large }
}

/**
 * Takes the first number of each heading with "mm", so "≤ 25 mm", "> 25 mm" and "> 50 mm" give 25,
 * 25 and 50. One missing bound makes all of them unknown.
 */
function readBands(header: PdfTextLine, columns: readonly number[]): SizeBands | undefined {
  const bounds: number[] = []
  for (const cell of header.cells) {
    const bound = /mm/i.test(cell.s) ? /\d{1,4}/.exec(cell.s) : null
    const column = findNearest(columns, cell, HEADING_DISTANCE)
    if (bound && column !== undefined) bounds[column] = Number(bound[0])
  }
  const [smallMax, mediumMin, largeMin] = bounds
  if (smallMax === undefined || mediumMin === undefined || largeMin === undefined) return undefined
  return { smallMax, mediumMin, largeMin }
}

function readHeader(lines: readonly PdfTextLine[]): DocumentHeader {
  const header: DocumentHeader = {}
  for (const { cells } of lines) {
    // The last cell of the line is the value. A label that stands alone has none and is skipped,
    // like a printed dash.
    const [label, ...values] = cells.map(({ s }) => s.trim())
    const value = values.at(-1)
    if (!label || !value || value === '-') continue
    for (const [field, name] of Object.entries(HEADER_FIELDS))
      if (name.test(label)) header[field as keyof DocumentHeader] = value
  }
  return header
}

export function parseDellenprotokoll({ lines }: PdfTextDocument): Dellenprotokoll {
  // If no line has both words the index is -1, the heading is undefined and the result stays
  // empty.
  const start = lines.findIndex(({ text }) => /Bauteil/i.test(text) && /mm/i.test(text))
  const heading = lines[start]
  const result: Dellenprotokoll = { rows: [], unmapped: [], header: {} }
  if (!heading) return result
  result.header = readHeader(lines.slice(0, start))
  const columns = findColumns(heading)
  const [firstColumn = 0] = columns
  // The header data are kept even if the table can't be read. The empty rows then lead to a
  // blocker.
  if (columns.length !== 3) return result
  result.bands = readBands(heading, columns)

  // With a first column at 220 the border is 180: cells that start further right are figures, the
  // others make up the name.
  const border = firstColumn - LABEL_DISTANCE
  for (const { page, cells } of lines.slice(start + 1)) {
    if (page !== heading.page) {
      // A later page counts as a continuation only if one of its lines starts with a known panel.
      const goesOn = lines.some((line) => line.page === page && findPanelId(line.cells[0]?.s ?? ''))
      if (goesOn) result.nextPage = page
      break
    }
    const figures = cells.filter(({ x }) => x > border)
    const label = cells
      .filter(({ x }) => x <= border)
      .map(({ s }) => s)
      .join(' ')
      .trim()
    const counts = readCounts(figures, columns)
    if (!label) {
      // Figures without a name are reported only if one lies under a column, so stray numbers such
      // as those in a margin don't fail the check.
      const lost = figures.filter((cell) => parseDocNumber(cell.s) !== undefined)
      if (lost.some((cell) => findNearest(columns, cell, FIGURE_DISTANCE) !== undefined))
        result.unmapped.push(lost.map(({ s }) => s).join(' / '))
      continue
    }
    // Totals and footer are looked for before the panel name, since they would otherwise be listed
    // as unmapped.
    if (TOTALS.test(label)) {
      result.totals = counts
      break
    }
    if (END_OF_TABLE.test(label)) break
    const id = findPanelId(label)
    // A known panel with unreadable figures is reported too, rather than taken over with zero
    // dents.
    if (id && counts)
      result.rows.push({ id, sourceLabel: label, counts, markers: readMarkers(label) })
    else result.unmapped.push(label)
  }
  return result
}
