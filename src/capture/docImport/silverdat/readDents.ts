/*
 * Reads the dent table into rows, their size details and their surcharges, then sorts the dents
 * into small, medium and large. readDentTable comes first and depends on line order, as details
 * and surcharges belong to the row above them. countBySize then derives the size bands from all
 * details together and fills in the counts. The small helpers for codes, times and figures also
 * serve the other readers.
 */
import { sum } from '../../../engine/sum'
import type { SizeBands } from '../documentTypes'
import { parseDocNumber } from '../parseDocNumber'
import { figureOf, type Row, textOf } from './columns'
import { findDvn, normalizeDvn } from './dvnTable'
import type { TableLine, TableUnit } from './sections'
import type { DentExtra, DentRow } from './silverdatPrintout'

/**
 * "3 DELLEN GROESSE < 20 MM" yields 3, "<" and 20. An equals sign after the comparison is accepted
 * and dropped.
 */
const DETAIL = /^(\d{1,5})\s+DELLE(?:N|\(N\))?\s+GROESSE\s*([<>])=?\s*(\d{1,4})\s*MM/i
const SURCHARGE = /^25\s*%/
const SET_UP = /^R(?:Ü|UE)STZEIT/i
const LIGHT_METAL = /LEICHTMETALL|HOCHFEST|\bALU/i
const GLUE = /KLEB/i

/** Below a heading of hours, a time is written in them. */
export const toZe = (time: number | undefined, unit: TableUnit) =>
  time !== undefined && unit === 'std' ? Math.round(time * 100) : time

/** The position code at the beginning of a row. */
export function codeOf(row: Row, canBeMarked = true): string | undefined {
  // Looks in the first column alone. With `canBeMarked` false, a code with a trailing plus is not
  // taken as one.
  const code = row.columns[0]?.find(({ s }) =>
    (canBeMarked ? /^\d{3,5}\+?$/ : /^\d{3,5}$/).test(s.trim()),
  )
  return code && normalizeDvn(code.s)
}

/**
 * Light metal is tested first, so a label that names both it and glue becomes aluminium.
 */
function kindOf(label: string): DentExtra['kind'] {
  if (LIGHT_METAL.test(label)) return 'aluminium'
  return GLUE.test(label) ? 'glueTech' : 'other'
}

export function readDentTable(lines: readonly TableLine[]) {
  const rows: DentRow[] = []
  const extras: DentExtra[] = []
  const unrecognised: string[] = []
  for (const { row, unit } of lines) {
    if (!row) continue
    const label = textOf(row, 2)
    // Whole time units from here on: 1.25 hours become 125.
    const ze = toZe(figureOf(row, 4), unit)
    const chf = figureOf(row, 5)
    const anzahl = figureOf(row, 3)
    const code = codeOf(row)
    const entry = code === undefined ? undefined : findDvn(code)
    const detail = DETAIL.exec(label)
    const last = rows.at(-1)
    const hasFigures = [anzahl, ze, chf].some((figure) => figure !== undefined)
    // Where rows say how many dents they have, an unknown code alone is the postcode of a letterhead.
    const isPostcode = !entry && !hasFigures && last?.anzahl !== undefined
    if (code !== undefined && !isPostcode) {
      const printedQty = textOf(row, 4)
      // The zero counts are placeholders until countBySize has run. An asterisk at the end of the
      // printed time marks the row as manual.
      rows.push({
        dvn: code,
        entry,
        benennung: label,
        anzahl,
        counts: { small: 0, medium: 0, large: 0 },
        details: [],
        ze,
        chf,
        manual: printedQty.endsWith('*'),
        printedQty,
      })
    } else if (detail && last) {
      const [, n, op, mm] = detail
      last.details.push({ n: Number(n), op: op === '<' ? '<' : '>', mm: Number(mm) })
    } else if (ze !== undefined && SURCHARGE.test(label))
      extras.push({ label, parentIndex: rows.length - 1, ze, chf, kind: kindOf(label) })
    else if (ze !== undefined && SET_UP.test(label))
      extras.push({ label, parentIndex: -1, ze, chf, kind: 'other' })
    else if (ze !== undefined || chf !== undefined) unrecognised.push(label || row.text)
  }
  return { rows, extras, unrecognised }
}

/** By which sizes the document has counted; those of the job win where they fit. */
function findBands(rows: readonly DentRow[], expected: SizeBands | undefined) {
  // Without any detail there are no bands, and the counts stay at zero.
  const details = rows.flatMap((row) => row.details)
  if (details.length === 0) return undefined
  const below = details.filter(({ op }) => op === '<').map(({ mm }) => mm)
  const above = [...new Set(details.filter(({ op }) => op === '>').map(({ mm }) => mm))]
  above.sort((a, b) => a - b)
  // One size outside the expected bands rejects them all. A document without "<" details can still
  // fit, since `every` holds for an empty list.
  const fits =
    expected &&
    below.every((mm) => mm === expected.smallMax) &&
    above.every((mm) => mm === expected.mediumMin || mm === expected.largeMin)
  if (fits) return expected

  // Details of <20, >20 and >50 give 20, 20 and 50. With only <20 and >50, medium starts at 50 and
  // `largeMin` is 0, which means that there is no large size.
  const smallMax = below.reduce((least, mm) => Math.min(least, mm), below[0] ?? above[0] ?? 0)
  const mediumMin = above.includes(smallMax) ? smallMax : (above[0] ?? smallMax)
  const largeMin = above.find((mm) => mm > mediumMin) ?? 0
  return { smallMax, mediumMin, largeMin }
}

export function countBySize(rows: readonly DentRow[], expected: SizeBands | undefined) {
  const bands = findBands(rows, expected)
  if (!bands) return { rows: [...rows], bands }
  const isLarge = (mm: number) => bands.largeMin > 0 && mm >= bands.largeMin
  // These are new row objects, so maps keyed by row must be built from this result. With bands 20,
  // 20 and 50, two dents of >50 count as large and three of >20 as medium.
  const counted = rows.map((row): DentRow => {
    const count = (belongs: (detail: DentRow['details'][number]) => boolean) =>
      sum(row.details.filter(belongs).map(({ n }) => n))
    return {
      ...row,
      counts: {
        small: count(({ op }) => op === '<'),
        medium: count(({ op, mm }) => op === '>' && !isLarge(mm)),
        large: count(({ op, mm }) => op === '>' && isLarge(mm)),
      },
    }
  })
  return { rows: counted, bands }
}

/**
 * Reads from the end, passing over texts that hold no number; undefined if none does.
 */
export const lastFigure = (texts: readonly { s: string }[]) =>
  texts.map(({ s }) => parseDocNumber(s)).findLast((figure) => figure !== undefined)
