import type { PdfTextDocument, SizeBands } from '../documentTypes'
import { countBySize, readDentTable } from './readDents'
import { readSummary } from './readSummary'
import { readLabour, readPaint, readParts, readRemarks } from './readTables'
import { readJobNumber, readVehicle } from './readVehicle'
import { readSections, type TableLine } from './sections'
import type { SilverdatPrintout } from './silverdatPrintout'

const unitOf = (lines: readonly TableLine[]) => lines.find(({ unit }) => unit)?.unit

/** The expected sizes only decide how the dents are sorted. */
export function parseSilverdat(
  { lines }: PdfTextDocument,
  expected: SizeBands | undefined,
): SilverdatPrintout {
  const { tables, summary } = readSections(lines)
  const dents = readDentTable(tables.dents)
  const { rows, bands } = countBySize(dents.rows, expected)
  const labour = readLabour(tables.labour)
  const paint = readPaint(tables.paint)
  const namesCurrency = (currency: RegExp) => lines.some(({ text }) => currency.test(text))
  return {
    lsfr: rows,
    bands,
    lsfrExtras: dents.extras,
    labour: labour.rows,
    parts: [
      ...readParts(tables.parts, 'part', { name: 2, count: 3 }),
      ...readParts(tables.costs, 'nebenkosten', { name: 3, count: 4 }),
    ],
    lackierung: paint.rows,
    bemerkungen: readRemarks(tables.remarks),
    totals: readSummary(summary),
    vehicle: readVehicle(lines),
    auftragsNr: readJobNumber(lines),
    unit: unitOf(tables.dents) ?? unitOf(tables.labour),
    isInFrancs: namesCurrency(/\bCHF\b/) || !namesCurrency(/\bEUR\b|€/),
    unrecognised: [...dents.unrecognised, ...labour.unrecognised, ...paint.unrecognised],
  }
}
