/*
 * Describes the dent protocol to the document detection: when it is on offer, how well a document
 * matches and how it is analyzed. The score adds up the size headings, the known panel names and
 * some typical words.
 */
import type { DocumentImportKind, PdfTextDocument } from '../documentTypes'
import { isSwissTariffJob } from '../sizeBands'
import { analyzeDellenprotokoll } from './analyzeDellenprotokoll'
import { findPanelId } from './panelNames'

/**
 * Counts lines whose first cell is a known panel, so a name printed twice counts twice.
 */
function scorePanels({ lines }: PdfTextDocument) {
  const named = lines.filter(({ cells: [first] }) => first && findPanelId(first.s)).length
  if (named >= 10) return 0.4
  return named >= 5 ? 0.2 : 0
}

function score(doc: PdfTextDocument): number {
  const text = doc.lines.map((line) => line.text).join('\n')
  const hasSizes = doc.lines.some(
    ({ cells }) => cells.filter(({ s }) => /\d\s*mm/i.test(s)).length >= 3,
  )
  // Added as whole hundredths and divided once at the end. All parts together make 40 + 40 + 15 +
  // 10 + 5 = 110, hence the cap at 1.
  const hundredths = [
    hasSizes ? 40 : 0,
    100 * scorePanels(doc),
    /Dellenprotokoll/i.test(text) ? 15 : 0,
    /BUHDA|HaSt\b|LADOK/i.test(text) ? 10 : 0,
    /Summe\s+Dellen/i.test(text) ? 5 : 0,
  ]
  return Math.min(1, Math.round(hundredths.reduce((all, part) => all + part, 0)) / 100)
}

export const dentProtocolKind: DocumentImportKind = {
  id: 'dellenprotokoll',
  labelKey: 'docImportKindDellenprotokoll',
  isAvailable: isSwissTariffJob,
  score,
  analyze: analyzeDellenprotokoll,
}
