/*
 * Builds the structured printout from the text lines of a PDF. readSections first divides the
 * lines into tables and the summary, then one reader handles each table, and lines that a table
 * reader can't place are gathered in `unrecognised`. Vehicle, job number and currency are searched
 * in all lines.
 */
import type { PdfTextDocument, SizeBands } from '../documentTypes'
import { countBySize, readDentTable } from './readDents'
import { readSummary } from './readSummary'
import { readLabour, readPaint, readParts, readRemarks } from './readTables'
import { readJobNumber, readVehicle } from './readVehicle'
import { readSections, type TableLine } from './sections'
import type { SilverdatPrintout } from './silverdatPrintout'

/**
 * The first line that carries a unit decides for its table.
 */
const unitOf = (lines: readonly TableLine[]) => lines.find(({ unit }) => unit)?.unit

/** The expected sizes only decide how the dents are sorted. */
export function parseSilverdat(
  { lines }: PdfTextDocument,
  expected: SizeBands | undefined,
): SilverdatPrintout {
  const { tables, summary } = readSections(lines)
  const dents = readDentTable(tables.dents)
  // Has to follow readDentTable, which leaves the counts at zero. Row order is kept, so the
  // `parentIndex` of the extras stays valid.
  const { rows, bands } = countBySize(dents.rows, expected)
  const labour = readLabour(tables.labour)
  const parts = readParts(tables.parts, 'part', { name: 2, count: 3 })
  const costs = readParts(tables.costs, 'nebenkosten', { name: 3, count: 4 })
  const paint = readPaint(tables.paint)
  // CHF wins when both currencies occur, and is also assumed when neither does.
  const namesCurrency = (currency: RegExp) => lines.some(({ text }) => currency.test(text))
  return {
    lsfr: rows,
    bands,
    lsfrExtras: dents.extras,
    labour: labour.rows,
    parts: [...parts.rows, ...costs.rows],
    lackierung: paint.rows,
    bemerkungen: readRemarks(tables.remarks),
    totals: readSummary(summary),
    vehicle: readVehicle(lines),
    auftragsNr: readJobNumber(lines),
    unit: unitOf(tables.dents) ?? unitOf(tables.labour),
    currency: !namesCurrency(/\bCHF\b/) && namesCurrency(/\bEUR\b|€/) ? 'EUR' : 'CHF',
    unrecognised: [dents, labour, parts, costs, paint].flatMap((table) => table.unrecognised),
  }
}
