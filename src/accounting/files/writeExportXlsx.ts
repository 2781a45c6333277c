import writeExcelFile, { type CellObject, type Feature, type Row } from 'write-excel-file/universal'
import { formatAmount } from '../../engine/format'
import type { ExportColumn, ExportSheet, ExportSheetRow, ExportValue } from '../sheets/exportSheet'

/** Each program groups the figures as its user is used to. */
const NUMBER_FORMATS = { currency: '#,##0.00', number: '#,##0', string: undefined }

/** Otherwise bold cells take the font that their program begins with. */
const FONT = { fontFamily: 'Calibri', fontSize: 11 }

const HEADER_FILL = '#F1F5F9'

/** A workbook with a sheet for each table. */
export function writeExportXlsx(sheets: readonly ExportSheet[]): Promise<Blob> {
  const pages = sheets.map((sheet) => ({
    data: writeRows(sheet),
    sheet: sheet.name.slice(0, 31).replace(/[\\/*?[\]:]/g, ''),
    columns: sheet.columns.map((column) => ({ width: findWidth(column, sheet) })),
  }))
  const features = [nameCreator(new Date())]
  return writeExcelFile(pages, { ...FONT, features }).toBlob()
}

function writeRows({ headerText, columns, rows, boldRows, summaryRows = [] }: ExportSheet): Row[] {
  const looks = columns.map(({ type }) => {
    const format = NUMBER_FORMATS[type]
    return format ? ({ format, align: 'right' } as const) : {}
  })
  const write = (row: ExportSheetRow, look: CellObject) =>
    columns.map(({ key }, index) => writeCell(row[key], { ...looks[index], ...look }))
  return [
    [
      {
        value: headerText,
        columnSpan: columns.length,
        fontWeight: 'bold',
        fontSize: 13,
        height: 20,
      },
      ...columns.slice(1).map(() => null),
    ],
    [],
    columns.map(({ header, type }) => ({
      value: header,
      fontWeight: 'bold',
      backgroundColor: HEADER_FILL,
      ...(type !== 'string' && { align: 'right' }),
    })),
    ...rows.map((row) => write(row, boldRows?.has(row) ? { fontWeight: 'bold' } : {})),
    ...(summaryRows.length > 0 ? [[]] : []),
    ...summaryRows.map((row) => write(row, { fontWeight: 'bold', topBorderStyle: 'thin' })),
  ]
}

/** A number has its format only as a number: a text would be shown by it too. */
function writeCell(value: ExportValue, { format, ...look }: CellObject): CellObject {
  if (typeof value === 'number') return { ...look, ...(format && { format }), value }
  return value ? { ...look, value } : look
}

/** Longer names take more than one line of their reader's time anyway. */
const WIDEST = 60

/** A number without room shows as "####", and a text ends at the next cell unless that is empty. */
function findWidth({ key, header, type, width }: ExportColumn, sheet: ExportSheet) {
  const { rows, summaryRows = [] } = sheet
  let widest = Math.max(width, header.length + 2)
  const makeRoom = (length: number) => {
    widest = Math.max(widest, length + 2)
  }
  for (const { [key]: value } of rows) {
    if (typeof value === 'string') makeRoom(value.length)
  }
  if (type === 'currency') {
    for (const { [key]: value } of [...rows, ...summaryRows]) {
      if (typeof value === 'number') makeRoom(formatAmount(value, '.', ',').length)
    }
  }
  return Math.min(widest, WIDEST)
}

/** The library names no maker and no time. */
function nameCreator(created: Date): Feature<Blob> {
  const time = `${created.toISOString().slice(0, 19)}Z`
  const core = 'application/vnd.openxmlformats-package.core-properties+xml'
  const relation =
    'http://schemas.openxmlformats.org/package/2006/relationships/metadata/core-properties'
  return {
    files: {
      transform: {
        '[Content_Types].xml': {
          insert: () => `<Override PartName="/docProps/core.xml" ContentType="${core}"/>`,
        },
        '_rels/.rels': {
          insert: () =>
            `<Relationship Id="rId-core" Type="${relation}" Target="docProps/core.xml"/>`,
        },
      },
      write: {
        files: () => ({
          'docProps/core.xml': `<?xml version="1.0" encoding="UTF-8" standalone="yes"?><cp:coreProperties xmlns:cp="http://schemas.openxmlformats.org/package/2006/metadata/core-properties" xmlns:dc="http://purl.org/dc/elements/1.1/" xmlns:dcterms="http://purl.org/dc/terms/" xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance"><dc:creator>Zelvano</dc:creator><dcterms:created xsi:type="dcterms:W3CDTF">${time}</dcterms:created></cp:coreProperties>`,
        }),
      },
    },
  }
}
