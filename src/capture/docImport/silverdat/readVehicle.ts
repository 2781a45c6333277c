/*
 * Reads the vehicle's data and the job number out of a printout's text lines. Both readers first
 * cut out the block between two headings and search only there, so that a similar word elsewhere
 * isn't taken for a label.
 */
import type { PdfTextLine } from '../documentTypes'
import { isNoData } from './sections'
import type { SilverdatVehicle } from './silverdatPrintout'

const VEHICLE = /^Halter und Fahrzeugdaten/i
const JOB = /^Auftragsdaten/i
const END = /^(?:Sonderausstattung|Ersatzteile)/i

/** A value this far from its label belongs to another one. */
const VALUE_DISTANCE = 400

/**
 * Counted from the line below the heading. It keeps the search short where the vehicle's heading
 * is missing and the block runs on to the end of the document.
 */
const JOB_LINES = 11

const LABELS: { [Field in keyof Required<SilverdatVehicle>]: RegExp } = {
  make: /^Hersteller$/i,
  haupttyp: /^Haupttyp$/i,
  untertyp: /^Untertyp$/i,
  licensePlate: /^Kontrollschild$/i,
  vin: /^VIN$/i,
  firstRegistration: /^1\.\s*Inverkehrssetzung$/i,
  kmStand: /^Laufleistung/i,
}

const FIELDS = Object.keys(LABELS) as (keyof SilverdatVehicle)[]

const findField = (text: string) => FIELDS.find((name) => LABELS[name].test(text.trim()))

/**
 * Leaves out both heading lines. Without the start there is no block; without the end it takes all
 * remaining lines.
 */
function takeBlock(lines: readonly PdfTextLine[], start: RegExp, end: RegExp) {
  const first = lines.findIndex(({ text }) => start.test(text))
  if (first < 0) return []
  const block = lines.slice(first + 1)
  const last = block.findIndex(({ text }) => end.test(text))
  return last < 0 ? block : block.slice(0, last)
}

/** Labels and values alternate, in one or two pairs a line. */
export function readVehicle(lines: readonly PdfTextLine[]): SilverdatVehicle {
  const vehicle: SilverdatVehicle = {}
  for (const line of takeBlock(lines, VEHICLE, END)) {
    if (isNoData(line)) continue
    // Each cell is tried as a label for its right neighbour. In "VIN | X1 | Laufleistung | 12000"
    // the pair of X1 and Laufleistung drops out, as X1 is no label.
    for (const [index, label] of line.cells.entries()) {
      const value = line.cells[index + 1]
      const text = value?.s.trim()
      if (!value || !text || text === '-') continue
      // Measured from the right edge of the label to the left edge of the value.
      if (value.x - (label.x + label.w) > VALUE_DISTANCE) continue
      const field = findField(label.s)
      // Where a value is missing, the next label follows.
      if (field && !findField(text)) vehicle[field] = text
    }
  }
  return vehicle
}

export function readJobNumber(lines: readonly PdfTextLine[]): string | undefined {
  return takeBlock(lines, JOB, VEHICLE)
    .slice(0, JOB_LINES)
    .filter(({ cells }) => /^Vorgangsbezeichnung/i.test(cells[0]?.s ?? ''))
    .map(({ cells }) => (cells.length > 1 ? cells.at(-1)?.s.trim() : undefined))
    .findLast((number) => number && number !== '-')
}
