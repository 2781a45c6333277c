/*
 * Reads the labour, parts, cost, paint and remark tables from rows already divided into columns.
 * Labour and parts are read row by row, whereas paint and remarks carry an open entry along,
 * because a stage name or a text can continue on the next line. Except for remarks, rows with
 * figures that can't be placed are returned as `unrecognised`.
 */
import { parseDocNumber } from '../parseDocNumber'
import { figureOf, type Row, textOf } from './columns'
import { codeOf, toZe } from './readDents'
import type { TableLine } from './sections'
import type { LabourRow, PaintRow, PartRow, SilverdatPrintout } from './silverdatPrintout'

/**
 * Tests only the beginning: a letter or digit and three more allowed characters, so longer codes
 * pass as well.
 */
const POSITION_CODE = /^[A-Z0-9][A-Z0-9 ./-]{3}/i

export function readLabour(lines: readonly TableLine[]) {
  const rows: LabourRow[] = []
  const unrecognised: string[] = []
  for (const { row, unit } of lines) {
    if (!row) continue
    const benennung = textOf(row, 3)
    const ze = toZe(figureOf(row, 6), unit)
    const chf = figureOf(row, 7)
    const code = codeOf(row)
    // A row without a position code at its start still counts as labour if it has such a text here
    // and a name. It then gets an empty `dvn`.
    const isPosition = row.columns[2]?.some(({ s }) => POSITION_CODE.test(s.trim())) && benennung
    if (ze !== undefined && (code !== undefined || isPosition)) {
      const art = row.columns[4]?.find(({ s }) => /^[A-Z]$/.test(s.trim()))?.s.trim()
      rows.push({ dvn: code ?? '', benennung, ze, chf, ...(art && { art }) })
    } else if (ze !== undefined || chf !== undefined) unrecognised.push(benennung || row.text)
  }
  return { rows, unrecognised }
}

/** A letter before the name says where the part comes from. */
const ORIGIN = /^\p{L}\s+(?=[\p{L}\d]{4})/u

/** `name` is the column that the names stand in, `count` that of the quantity. */
export function readParts(
  lines: readonly TableLine[],
  kind: 'part' | 'nebenkosten',
  { name, count }: { name: number; count: number },
) {
  const rows: PartRow[] = []
  const unrecognised: string[] = []
  for (const { row } of lines) {
    if (!row) continue
    // For parts, with name 2 and count 3, this joins the cells at indices 1 and 2. Bare numbers of
    // three to five digits are dropped so that a code doesn't enter the name, and "E TUERGRIFF"
    // becomes "TUERGRIFF".
    const benennung = row.columns
      .slice(name - 1, count)
      .flat()
      .map(({ s }) => s.trim())
      .filter((text) => !/^\d{3,5}$/.test(text))
      .join(' ')
      .trim()
      .replace(ORIGIN, '')
    const dvn = codeOf(row, false)
    // The very last cell is taken as the total. A printed text there that is no number, or one
    // without a name, is reported.
    const price = row.columns.at(-1)?.at(-1)?.s
    const total = parseDocNumber(price)
    if (price && (total === undefined || !benennung)) unrecognised.push(row.text)
    if (!benennung) continue
    const part = {
      dvn: dvn ?? '',
      benennung,
      anzahl: figureOf(row, count),
      preis: figureOf(row, count + 1),
      total,
    }
    // Without a total, a named row with a code is a heading and one without a code is dropped.
    if (total !== undefined) rows.push({ ...part, kind })
    else if (dvn !== undefined) rows.push({ ...part, kind: 'group-header' })
  }
  return { rows, unrecognised }
}

const isEmpty = (row: Row, from: number) => row.columns.slice(from).every((cells) => !cells.length)

export function readPaint(lines: readonly TableLine[]) {
  const rows: PaintRow[] = []
  const unrecognised: string[] = []
  // The row that a following line may still extend.
  let open: PaintRow | undefined
  for (const { row, unit = 'std' } of lines) {
    if (!row || /^Lackiermethode/i.test(row.text)) {
      open = undefined
      continue
    }
    const [time, price] = [figureOf(row, 6), figureOf(row, 7)]
    const stufe = textOf(row, 2)
    if (time !== undefined && price !== undefined) {
      const material = figureOf(row, 5)
      // Both units are kept: 90 units are 0.9 hours, and 0.9 hours are 90 units.
      open = {
        stufe,
        benennung: textOf(row, 3),
        std: unit === 'ze' ? time / 100 : time,
        ze: unit === 'ze' ? time : Math.round(time * 100),
        chf: price,
        ...(material !== undefined && { materialkosten: material }),
      }
      // The list holds the same object as `open`, so a later "SETZUNG" completes an "INSTAND"
      // already stored, and nameStage can then recognise the stage.
      rows.push(open)
    } else if (isEmpty(row, 4)) {
      // The name of a stage can be broken over two lines.
      if (open && /^[A-ZÄÖÜ]+$/.test(stufe)) open.stufe += stufe
    } else if (time === undefined && price === undefined) open = undefined
    else unrecognised.push(row.text)
  }
  return { rows, unrecognised }
}

export function readRemarks(lines: readonly TableLine[]) {
  const remarks: SilverdatPrintout['bemerkungen'] = []
  for (const { row } of lines) {
    const text = row && textOf(row, 2)
    if (!text) continue
    const dvn = codeOf(row)
    const last = remarks.at(-1)
    // Text without a code continues the remark above it; before the first code there is none, and
    // the text is dropped.
    if (dvn !== undefined) remarks.push({ dvn, benennung: textOf(row, 1), text })
    else if (last) last.text += ` ${text}`
  }
  return remarks
}
