/*
 * Splits a printout into its tables and the lines of its summary, once the letterhead is dropped.
 * The headings are confirmed first; the stretch from one to the next, or to the summary, is then
 * read with the columns of the latest header line in it. Stretches with the same heading end up in
 * one list, in the order of the document.
 */
import type { PdfTextLine } from '../documentTypes'
import { dropLetterhead } from '../letterhead'
import { type Layout, type Row, readLayout, readRow } from './columns'

const TIME = /^(?:ZE|Std\.?)$/i
const TOTAL = /^Gesamtpr/i
const named = (name: string) => new RegExp(`^${name}$`, 'i')
const DVN = /^DVN$/

type TableDef = {
  heading: RegExp
  columns: readonly RegExp[]
  /** A header line, also one whose columns can't be told. */
  header: (text: string) => boolean
  firstRight?: number
}

const hasTime = (text: string) => /\bDVN\b/.test(text) && /\b(?:ZE|Std)\b/.test(text)
const hasWords =
  (...words: RegExp[]) =>
  (text: string) =>
    /\bDVN\b/.test(text) && words.every((word) => word.test(text))

const TABLES = {
  dents: {
    heading: /^Lackschadenfreie Reparatur:/i,
    columns: [DVN, named('RC'), named('Benennung'), named('Dellen'), TIME, TOTAL],
    header: hasTime,
  },
  labour: {
    heading: /^Arbeitslohn\b/i,
    columns: [DVN, ...['RC', 'APN', 'Benennung', 'Art', 'Stufe'].map(named), TIME, TOTAL],
    header: hasTime,
  },
  parts: {
    heading: /^Ersatzteile\b/i,
    columns: [DVN, ...['ETN', 'Benennung', 'Anzahl'].map(named), /^Preis/i, TOTAL],
    header: hasWords(/\bBenennung\b/i),
  },
  costs: {
    heading: /^Nebenkosten\b/i,
    columns: [DVN, ...['RC', 'ETN', 'Benennung', 'Anzahl'].map(named), /^Preis/i, TOTAL],
    header: hasWords(/\bBenennung\b/i),
  },
  paint: {
    heading: /^Lackierung$/i,
    columns: [DVN, ...['LS', 'Stufe', 'Benennung', 'Material', 'Material'].map(named), TIME, TOTAL],
    header: hasWords(/\bStufe\b/i, /\bMaterial\b/i),
    firstRight: 4,
  },
  remarks: {
    heading: /^Bemerkungen$/i,
    columns: [DVN, named('Benennung'), named('Bemerkungen')],
    header: hasWords(/\bBemerkungen\b/i),
  },
} satisfies { [name: string]: TableDef }

type TableName = keyof typeof TABLES

const NAMES = Object.keys(TABLES) as TableName[]

const SUMMARY = /^Zusammenfassung/i

/** Lines that stand between those of a table. */
const NO_DATA =
  /^(?:SilverDAT|Tel\.|Fax|e-mail|www\.|Hinweis:|Exakte Angaben|Berücksichtigung|Diese Kalkulation|DAT System|\d+ \/ \d+$)/i

export const isNoData = (line: PdfTextLine) => NO_DATA.test(line.text)

export type TableUnit = 'ze' | 'std' | undefined

/** `unit` is that of the header above the row; a header itself has no row. */
export type TableLine = { row: Row | undefined; unit: TableUnit }

const layoutOf = (name: TableName, line: PdfTextLine): Layout | undefined => {
  // The wider type lets `firstRight` be read also from a table that doesn't set it.
  const { columns, firstRight }: TableDef = TABLES[name]
  return readLayout(line, columns, firstRight)
}

function readUnit({ cells }: PdfTextLine): TableUnit {
  const unit = cells.map(({ s }) => s.trim()).find((text) => TIME.test(text))
  if (unit === undefined) return undefined
  // What passes TIME without being ZE is "Std" or "Std.", so both give 'std'.
  return /^ZE$/i.test(unit) ? 'ze' : 'std'
}

function readTable(name: TableName, lines: readonly PdfTextLine[]): TableLine[] {
  let layout: Layout | undefined
  let unit: TableUnit
  const rows: TableLine[] = []
  for (const line of lines) {
    // A header whose columns or unit can't be told keeps those of the header before it. It still
    // adds an entry without a row, which marks the place where the table starts anew. Lines before
    // the first readable header are dropped, as there is no layout to read them by.
    if (TABLES[name].header(line.text)) {
      layout = layoutOf(name, line) ?? layout
      unit = readUnit(line) ?? unit
      rows.push({ row: undefined, unit })
    } else if (layout && !isNoData(line)) rows.push({ row: readRow(line, layout), unit })
  }
  return rows
}

export type Sections = { tables: { [Name in TableName]: TableLine[] }; summary: PdfTextLine[] }

const headingOf = ({ text }: PdfTextLine) => NAMES.find((name) => TABLES[name].heading.test(text))

/**
 * A remark or a line of the summary can begin like a heading. One is real when the header of its
 * table follows before the next.
 */
function findHeadings(lines: readonly PdfTextLine[]) {
  const headings: { name: TableName; start: number }[] = []
  // The latest line that looks like a heading and still waits for its header. Another such line
  // replaces it, so a remark that begins with "Ersatzteile" is forgotten when the next real
  // heading comes. Once confirmed it is cleared, and a header repeated further down doesn't add
  // the heading again.
  let open: { name: TableName; start: number } | undefined
  for (const [index, line] of lines.entries()) {
    const name = headingOf(line)
    if (name) open = { name, start: index }
    else if (open && layoutOf(open.name, line)) {
      headings.push(open)
      open = undefined
    }
  }
  return headings
}

export function readSections(all: readonly PdfTextLine[]): Sections {
  const isOfTable = ({ text }: PdfTextLine) =>
    /\bDVN\b/.test(text) || /GROESSE|^25 ?%|\d\.\d\d$/.test(text)
  const lines = dropLetterhead(all, isOfTable)
  // Headings are looked for only above the summary, whose lines can begin with the same words.
  // Without a summary the tables may run to the last line.
  const summaryStart = lines.findIndex(({ text }) => SUMMARY.test(text))
  const end = summaryStart < 0 ? lines.length : summaryStart
  const headings = findHeadings(lines.slice(0, end))
  // Every table gets a list, so one that the document lacks is empty and not undefined.
  const tables = Object.fromEntries(NAMES.map((name): [string, TableLine[]] => [name, []]))
  for (const [index, { name, start }] of headings.entries()) {
    // The places found by findHeadings hold for `lines` too, because the slice given to it begins
    // at 0. One more skips the heading itself.
    const rows = readTable(name, lines.slice(start + 1, headings[index + 1]?.start ?? end))
    for (const row of rows) tables[name]?.push(row)
  }
  return {
    tables: tables as Sections['tables'],
    summary: summaryStart < 0 ? [] : lines.slice(summaryStart + 1),
  }
}
