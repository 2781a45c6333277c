/*
 * Writes one table of open amounts through both file writers and compares what comes out. The CSV
 * is checked as a whole text, byte order mark and line ends included, while the workbook is
 * unzipped and searched for pieces of its XML. The table is shared and isn't changed: the test of
 * several tables spreads it into smaller copies.
 */
import { strFromU8, unzipSync } from 'fflate'
import { expect, test } from 'vitest'
import { currencyColumn, type ExportSheet, numberColumn, stringColumn } from '../sheets/exportSheet'
import { writeExportCsvText } from './writeExportCsvText'
import { writeExportXlsx } from './writeExportXlsx'

/**
 * Each row brings its own trouble: a separator in a name, quotes with a line break, and a text
 * that begins like a formula. The last has a null amount and no age at all, and both must end as
 * empty cells.
 */
const sheet: ExportSheet = {
  name: 'Offen/Debitoren [eine sehr lange Liste]',
  headerText: 'Offene Debitoren per 31.12.2025',
  columns: [
    stringColumn('name', 'Kunde', 12),
    currencyColumn('gross', 'Brutto', 10),
    numberColumn('age', 'Alter', 8),
  ],
  rows: [
    { name: 'Müller; Söhne', gross: 1234567.5, age: 30 },
    { name: 'Garage "Hofer"\nZürich', gross: -100, age: -15 },
    { name: '=HYPERLINK("http://x")', gross: null },
  ],
  summaryRows: [{ name: 'Total', gross: 1234467.5 }],
}

test.each([
  [',', '1234567,50', '-100,00', '1234467,50'],
  ['.', '1234567.50', '-100.00', '1234467.50'],
])('a CSV file can be added up where the decimal sign is %s', (sign, first, second, total) => {
  expect(writeExportCsvText([sheet], sign)).toBe(
    [
      '\uFEFFOffene Debitoren per 31.12.2025',
      '',
      'Kunde;Brutto;Alter',
      `"Müller; Söhne";${first};30`,
      `"Garage ""Hofer""\nZürich";${second};-15`,
      `"'=HYPERLINK(""http://x"")";;`,
      '',
      `Total;${total};`,
      '',
    ].join('\r\n'),
  )
})

test('several tables of a CSV file are told apart by their names', () => {
  const small = { ...sheet, name: 'A', headerText: 'A 2025', rows: [], summaryRows: [] }
  const text = writeExportCsvText([small, { ...small, name: 'B' }], '.')
  // The first character is the byte order mark, which would otherwise stick to the name "A".
  expect(text.slice(1).split('\r\n')).toEqual([
    ...['A', 'A 2025', '', 'Kunde;Brutto;Alter'],
    ...['', 'B', 'A 2025', '', 'Kunde;Brutto;Alter', ''],
  ])
})

test('a workbook holds numbers as numbers, names its maker and leaves room for each amount', async () => {
  const blob = await writeExportXlsx([sheet])
  const parts = unzipSync(new Uint8Array(await blob.arrayBuffer()))
  const read = (path: string) => strFromU8(parts[path] ?? new Uint8Array())
  expect(read('docProps/core.xml')).toContain('<dc:creator>Zelvano</dc:creator>')
  // The name is cut to 31 characters before the forbidden signs are taken out, so 29 remain here.
  expect(read('xl/workbook.xml')).toContain('name="OffenDebitoren eine sehr lang"')
  expect(read('xl/styles.xml')).toContain('formatCode="#,##0.00"')
  const page = read('xl/worksheets/sheet1.xml')
  expect(page).toContain('<mergeCell ref="A1:C1"/>')
  // Row 4 is the first with data, after the title, an empty row and the column headings.
  expect(page).toMatch(/<c r="B4" s="\d+"><v>1234567.5<\/v>/)
  // "1,234,567.50" has 12 characters, and two more for room make 14, which outgrows the column's
  // own 10.
  expect(page).toMatch(/<col min="2" max="2" width="14"/)
})
