/*
 * Builds the whole CSV text in memory, one table under the other, with semicolons between cells
 * and CRLF between lines. Cells pass through a single formatter that knows their column, while
 * titles and headings are only escaped.
 */
import { guardFormula } from '../../utils/guardFormula'
import type { ExportColumn, ExportSheet, ExportSheetRow, ExportValue } from '../sheets/exportSheet'

/** So that Excel reads umlauts as such. */
const BYTE_ORDER_MARK = '\uFEFF'

/**
 * A text with a semicolon, quote or line break is put in quotes, and its own quotes are doubled.
 */
const escapeCsvValue = (text: string) =>
  /[;"\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text

function formatCsvCell(value: ExportValue, { type }: ExportColumn, decimalSep: string) {
  // The guard goes first, so that what it adds ends up inside the quotes. Null and missing values
  // become empty cells.
  if (typeof value !== 'number') return escapeCsvValue(guardFormula(value ?? ''))
  return type === 'currency' ? value.toFixed(2).replace('.', decimalSep) : String(value)
}

/** A spreadsheet adds up amounts only with the decimal sign of its country. */
export function writeExportCsvText(sheets: readonly ExportSheet[], decimalSep: string) {
  const lines = sheets.flatMap(({ name, headerText, columns, rows, summaryRows = [] }, index) => {
    const write = (row: ExportSheetRow) =>
      columns.map((column) => formatCsvCell(row[column.key], column, decimalSep)).join(';')
    return [
      ...(index > 0 ? [''] : []),
      ...(sheets.length > 1 ? [escapeCsvValue(name)] : []),
      escapeCsvValue(headerText),
      '',
      columns.map(({ header }) => escapeCsvValue(header)).join(';'),
      ...rows.map(write),
      ...(summaryRows.length > 0 ? ['', ...summaryRows.map(write)] : []),
    ]
  })
  return `${BYTE_ORDER_MARK}${lines.join('\r\n')}\r\n`
}
