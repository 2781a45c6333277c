/*
 * Gives the page one function that reads a PDF handed over as base64, runs the analysis of each
 * detected document kind and returns the line count, or the reason why reading failed.
 */
import { detectKinds } from '../../src/capture/docImport/documentKinds'
import { readPdfText } from '../../src/capture/docImport/reading/readPdfText'
import { de } from '../../src/locales/de'

const PROFILE = 'vffs-2025'

async function readAndAnalyze(base64: string) {
  // `atob` yields one character per byte, so each character code is the byte itself.
  const data = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0))
  const file = new File([data], 'estimate.pdf')
  const result = await readPdfText(file)
  if (!result.ok) return result.reason
  const context = { region: 'CH', profileId: PROFILE, dispatchModel: 'swiss' }
  const money = { fremdAllowed: true, teilePricingAllowed: true }
  for (const { kind } of detectKinds(result.doc, context))
    kind.analyze(result.doc, { t: de.t, profileId: PROFILE, money })
  return `${result.doc.lines.length} lines`
}

const works = { readAndAnalyze }
export type Works = typeof works
Object.assign(globalThis, { works })
