/*
 * Reads the totals at the end of a calculation in one pass over its lines. Each line is tried
 * against block headings, the wage figures, the fixed amounts, the two labour sums and the paint
 * amounts, and stops at its first match; what remains may be a labour category. Two flags remember
 * whether the pass is inside the paint block and below its wage heading, so the order of lines
 * matters. Values are set with `??=`, so a later line fills a field only while it is still empty.
 */
import type { PdfTextLine, TextCell } from '../documentTypes'
import { parseDocNumber } from '../parseDocNumber'
import { lastFigure } from './readDents'
import { isNoData } from './sections'
import type { PaintSummary, RateLine, SilverdatTotals } from './silverdatPrintout'

const PRINTED_ZE = /^([\d'’.,]+)\s*ZE$/
const RATE = /(?:CHF|EUR)\s*\/\s*(ZE|Std)/i

/** What stands before the currency. */
const readRate = ({ s }: TextCell) => parseDocNumber(s.slice(0, s.search(/CHF|EUR/i)))

const isRate = ({ s }: TextCell) => RATE.test(s)

/**
 * Brings both ways of printing to time units: 2.5 hours become 250, and 125 per Std becomes 1.25
 * per unit.
 */
function readRateLine({ cells }: PdfTextLine, label: string): RateLine {
  const rateCell = cells.find(isRate)
  const [, per] = RATE.exec(rateCell?.s ?? '') ?? []
  const rate = rateCell && readRate(rateCell)
  const inZe = cells.map(({ s }) => PRINTED_ZE.exec(s.trim())?.[1]).find((time) => time)
  // The first cell is the label and the last one the amount, so neither may be mistaken for the
  // hours. A figure marked ZE takes precedence over this one.
  const hours = cells
    .slice(1, -1)
    .filter((cell) => cell !== rateCell)
    .map(({ s }) => parseDocNumber(s))
    .find((time) => time !== undefined)
  return {
    label,
    ze: inZe ? parseDocNumber(inZe) : hours === undefined ? undefined : Math.round(hours * 100),
    ratePerZe: rate !== undefined && /^Std/i.test(per ?? '') ? rate / 100 : rate,
    amount: lastFigure(cells),
  }
}

const readPercent = (text: string) => parseDocNumber(/([\d.,]+)\s*%/.exec(text)?.[1])

const CATEGORIES: { [art: string]: RegExp } = {
  K: /^Karosserie/i,
  E: /^Elektrik/i,
  M: /^Mechanik/i,
  L: /^Lackier/i,
}

/** In the order in which a line is tried. */
const AMOUNTS = {
  ersatzteile: /^laut Einzelaufstellung/i,
  kleinmaterial: /Kleinmaterial/i,
  summeErsatzteile: /^Summe Ersatzteile/i,
  summeNebenkosten: /^Summe Nebenkosten/i,
  nebenkosten: /^Nebenkosten\b/i,
  summeLackierung: /^Summe Lackierung/i,
  reparaturNetto: /^Reparaturkosten netto/i,
  mehrwertsteuer: /^Mehrwertsteuer/i,
  reparaturBrutto: /^Reparaturkosten brutto/i,
} satisfies { [Field in keyof SilverdatTotals]?: RegExp }

const PAINT_AMOUNTS = {
  lackmaterialChf: /^Lackmaterial\b/i,
  musterblech: /^Konstante Musterblech/i,
  entsorgung: /Entsorgungskosten/i,
  summeLohn: /^Summe Lohn/i,
} satisfies { [Field in keyof PaintSummary]?: RegExp }

const keysOf = <Key extends string>(table: { [Name in Key]: RegExp }) => Object.keys(table) as Key[]

/** Three figures below "Lohn": hours, rate and amount. */
function readWage({ cells }: PdfTextLine) {
  const figures = cells.map(({ s }) => parseDocNumber(s))
  // A single cell that isn't a number rejects the line, which then goes on to the other tests.
  if (figures.length < 3 || figures.includes(undefined)) return undefined
  return { lohnZeit: figures[0], lohnRate: figures[1], lohnChf: figures.at(-1) }
}

/** The figures at the end of a calculation. The first line of each kind counts. */
export function readSummary(lines: readonly PdfTextLine[]): SilverdatTotals {
  const totals: SilverdatTotals = { categories: [] }
  let paint: PaintSummary | undefined
  let isInPaint = false
  let isAfterWage = false

  for (const line of lines) {
    const { text, cells } = line
    if (isNoData(line)) continue
    if (/^Summenblock/i.test(text)) {
      // Any other block heading ends the paint block. A second paint block goes on filling the
      // same object.
      isInPaint = /^Summenblock Lackierung/i.test(text)
      isAfterWage = false
      if (isInPaint) paint ??= {}
      continue
    }
    if (isInPaint && /^Lohn$/i.test(text)) {
      isAfterWage = true
      continue
    }
    // Stays open until a line with three figures has been read; after that `lohnZeit` is set and
    // later lines are no longer tried as wages.
    const wage = isInPaint && isAfterWage && paint?.lohnZeit === undefined && readWage(line)
    if (wage) {
      Object.assign(paint ?? {}, wage)
      continue
    }

    const amount = lastFigure(cells)
    // The key order of the table decides between patterns. These amounts are looked for in the
    // paint block too, ahead of its own.
    const field = keysOf(AMOUNTS).find((name) => AMOUNTS[name].test(text))
    if (field) {
      totals[field] ??= amount
      if (field === 'mehrwertsteuer') totals.steuersatz ??= readPercent(text)
      continue
    }
    if (/^Lackschadenfreie Reparatur\b/i.test(text)) {
      totals.lsfr ??= readRateLine(line, 'Lackschadenfreie Reparatur')
      continue
    }
    if (/^Summe Arbeitsl/i.test(text)) {
      totals.summeArbeitsloehne ??= readRateLine(line, 'Summe Arbeitslöhne')
      continue
    }

    if (isInPaint && paint) {
      // Lines of the paint block that match nothing end here, so they can't become labour
      // categories.
      const part = keysOf(PAINT_AMOUNTS).find((name) => PAINT_AMOUNTS[name].test(text))
      if (part) paint[part] ??= amount
      else if (/^Konstante$/i.test(cells[0]?.s.trim() ?? '')) paint.konstante ??= amount
      continue
    }
    // A line with a rate counts as a category only before the labour sum has been read.
    const rate = cells.find(isRate)
    if (rate && readRate(rate) !== undefined && !totals.summeArbeitsloehne) {
      const label = cells[0]?.s.trim() ?? ''
      const art = Object.keys(CATEGORIES).find((letter) => CATEGORIES[letter]?.test(label))
      totals.categories.push({ ...readRateLine(line, label), ...(art && { art }) })
    }
  }
  // `lack` is present only if a paint block was found.
  return paint ? { ...totals, lack: paint } : totals
}
