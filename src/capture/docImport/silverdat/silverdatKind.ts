/*
 * Describes this kind of document for the import and rates how likely a text is to be one, from 0
 * to 1. Known codes in the first column and a few typical phrases each add hundredths.
 */
import { sum } from '../../../engine/sum'
import type { DocumentImportKind, PdfTextDocument } from '../documentTypes'
import { isSwissTariffJob } from '../sizeBands'
import { analyzeSilverdat } from './analyzeSilverdat'
import { findDvn, normalizeDvn } from './dvnTable'

function scoreCodes({ lines }: PdfTextDocument) {
  const codes = lines
    .map(({ cells: [first] }) => first?.s ?? '')
    .filter((text) => /^\d{3,5}\+?$/.test(text) && findDvn(text))
  // Counts different codes, so one that is repeated on many rows adds no more than once.
  const known = new Set(codes.map(normalizeDvn)).size
  if (known >= 5) return 50
  return known >= 3 ? 30 : 0
}

const SIGNS: readonly (readonly [sign: RegExp, hundredths: number])[] = [
  [/GROESSE\s*[<>]=?\s*\d+\s*MM/i, 30],
  [/\b1\s?(?:Stunde|heure|ora|hour)\s?=\s?100\s?ZE|CHF\s?\/\s?Std/i, 10],
  [/calculatePro|SilverDAT/i, 10],
]

function score(doc: PdfTextDocument): number {
  const text = doc.lines.map((line) => line.text).join('\n')
  const signs = SIGNS.map(([sign, hundredths]) => (sign.test(text) ? hundredths : 0))
  // Codes and signs reach exactly 100 at most now (50 + 30 + 10 + 10); the limit matters once a
  // sign is added.
  return Math.min(100, scoreCodes(doc) + sum(signs)) / 100
}

export const silverdatKind: DocumentImportKind = {
  id: 'silverdat',
  labelKey: 'docImportKindSilverdat',
  isAvailable: isSwissTariffJob,
  score,
  analyze: analyzeSilverdat,
}
