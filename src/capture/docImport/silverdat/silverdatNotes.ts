/*
 * Collects the remarks shown with an import: times and rates that deserve a look, amounts that
 * don't add up, and lines that were left out. Nothing here passes or fails; each finding becomes a
 * text, in a fixed order. Figures that are missing are mostly passed over in silence, since there
 * is nothing to compare.
 */
import { sum } from '../../../engine/sum'
import { writeCount } from '../../../locales/writeCount'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import type { AnalysisContext } from '../documentTypes'
import { listNames } from '../listNames'
import { matchesAmount, matchesSum } from './printedFigures'
import type { ProbeResult } from './probeAw'
import { readLabourRates } from './silverdatChecks'
import type { SilverdatPrintout } from './silverdatPrintout'

/** What an hour of work costs somewhere, in francs. */
export const PLAUSIBLE_RATE = { min: 20, max: 400 }

const writeAw = (aw = 0) => aw.toFixed(1)

/** More of them don't fit on a screen; their number still says that something is missing. */
const MOST_NAMED = 40

/** Amounts that don't follow from the figures beside or above them. */
function listMiscounted(printout: SilverdatPrintout): string[] {
  const { lsfr, bands, lsfrExtras, parts, totals } = printout
  const wrong: string[] = []
  // Reports nothing unless both figures are there. `matches` takes the counted figure first; sums
  // are given matchesSum in place of the default for single amounts.
  const compare = (
    label: string,
    printed: number | undefined,
    counted: number | undefined,
    matches = matchesAmount,
  ) => {
    if (printed !== undefined && counted !== undefined && !matches(counted, printed))
      wrong.push(`${label} ${printed.toFixed(2)} ≠ ${counted.toFixed(2)}`)
  }
  const priceOf = (ze: number | undefined) =>
    ze === undefined || totals.lsfr?.ratePerZe === undefined
      ? undefined
      : ze * totals.lsfr.ratePerZe
  for (const { benennung, dvn, ze, chf } of lsfr) compare(benennung || dvn, chf, priceOf(ze))
  // The limit in the lines of a row must be that of the document's own size bands: "<" with 20 mm
  // is listed where the bands say 25. Without bands nothing is compared.
  for (const { benennung, details } of lsfr)
    for (const { op, mm } of details)
      if (op === '<' && bands && mm !== bands.smallMax)
        wrong.push(`${benennung} ≤ ${mm} mm ≠ ≤ ${bands.smallMax} mm`)
  // Takes only lines without a row, such as the set-up time. Surcharges of a row are judged in
  // silverdatChecks.
  for (const { parentIndex, label, ze, chf } of lsfrExtras)
    if (parentIndex < 0) compare(label, chf, priceOf(ze))

  // The keys are the kinds of PartRow. Group headers have a sum of their own that isn't compared,
  // so their amounts don't raise the other two.
  const sums = { part: 0, nebenkosten: 0, 'group-header': 0 }
  for (const { kind, benennung, anzahl = 1, preis, total = 0 } of parts) {
    compare(benennung, total, preis === undefined ? undefined : anzahl * preis)
    sums[kind] += total
  }
  compare('Ersatzteile', totals.ersatzteile, sums.part, matchesSum)
  compare(
    'Nebenkosten',
    totals.summeNebenkosten ?? totals.nebenkosten,
    sums.nebenkosten,
    matchesSum,
  )
  const { reparaturNetto: net, steuersatz, mehrwertsteuer, reparaturBrutto } = totals
  if (net !== undefined) {
    const tax = steuersatz === undefined ? undefined : (net * steuersatz) / 100
    compare('Mehrwertsteuer', mehrwertsteuer, tax, matchesSum)
    // Builds on the printed tax, not the computed one, so that a wrong tax isn't reported again in
    // the gross amount. With 1000.00 net and 81.00 tax, 1081.00 is expected.
    compare('Reparaturkosten brutto', reparaturBrutto, net + (mehrwertsteuer ?? 0), matchesSum)
  }
  return wrong
}

/** What the import won't take, and why. `leftOut` names lines with a time or an amount. */
export function silverdatNotes(
  printout: SilverdatPrintout,
  { t }: Pick<AnalysisContext, 't'>,
  probe: readonly ProbeResult[],
  leftOut: readonly string[],
): string[] {
  const { lsfr, labour, bemerkungen, lackierung, totals } = printout
  const notes: string[] = []
  const add = (text: string, values: Parameters<typeof fillPlaceholders>[1]) =>
    notes.push(fillPlaceholders(text, values))

  // The figures of the panel fall back to those of the whole row where the probe gives none.
  for (const { row, verdict, appAw, docAw, appPanelAw = appAw, docPanelAw = docAw } of probe) {
    if (verdict !== 'mixed-size') continue
    add(t.docImportNoteMixedSizeRule, {
      panel: row.benennung || row.dvn,
      appAw: writeAw(appPanelAw),
      docAw: writeAw(docPanelAw),
    })
  }
  for (const { entry, dvn, benennung } of lsfr)
    if (entry && !entry.attested)
      add(t.docImportNoteInferredDvn, { dvn, label: benennung || entry.sample })

  const { min, max } = PLAUSIBLE_RATE
  for (const line of [...totals.categories, ...(totals.lsfr ? [totals.lsfr] : [])]) {
    // Rates are kept per time unit, the bounds are per hour: 1.20 becomes 120 francs and is within
    // them. A missing rate turns into 0 and is passed over.
    const rate = (line.ratePerZe ?? 0) * 100
    if (rate !== 0 && (rate < min || rate > max))
      add(t.docImportNoteRateOutOfBand, { label: line.label, rate: rate.toFixed(2), min, max })
  }

  const rateOf = readLabourRates(printout)
  const unrated = labour.filter((row) => rateOf(row) === undefined)
  // Without any category line no row can have a rate, and a note naming all of them is spared.
  if (totals.categories.length > 0 && unrated.length > 0)
    add(t.docImportNotePriceUnrated, {
      n: unrated.length,
      labels: listNames(unrated.map(({ benennung, dvn }) => benennung || dvn)),
    })

  for (const { benennung, dvn, text } of bemerkungen)
    add(t.docImportNoteBemerkung, { label: benennung || dvn, text })

  const printed = totals.lack?.lackmaterialChf
  // Adds up the material of the paint rows, to be held against the printed sum only if there are
  // such rows.
  const material = sum(lackierung.map(({ materialkosten = 0 }) => materialkosten))
  if (lackierung.length > 0 && printed !== undefined && !matchesSum(material, printed))
    add(t.docImportNoteLackMaterial, { printed: printed.toFixed(2), read: material.toFixed(2) })

  const miscounted = listMiscounted(printout)
  // The count is that of all findings, though the names stop at MOST_NAMED.
  if (miscounted.length > 0)
    notes.push(
      writeCount(t, 'docImportNoteMiscounted', miscounted.length, {
        labels: miscounted.slice(0, MOST_NAMED).join(' · '),
      }),
    )

  if (leftOut.length > 0)
    add(t.docImportNoteUnrecognised, {
      n: leftOut.length,
      labels: leftOut.slice(0, MOST_NAMED).join(' · '),
    })
  return notes
}
