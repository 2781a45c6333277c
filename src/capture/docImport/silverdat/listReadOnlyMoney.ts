/*
 * Lists the amounts and hourly rates of a document that the patch doesn't take over, as rows ready
 * for display. The patch therefore has to be complete before the call, since a key missing from it
 * is what brings the matching total into the list. Small material and the net total depend on no
 * key and appear whenever they are printed.
 */
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import type { AnalysisContext, DocumentPatch, ReadOnlyAmount } from '../documentTypes'
import { writeHourlyRate, writeTime } from './printedFigures'
import type { SilverdatPrintout } from './silverdatPrintout'

/** Amounts of the document that don't enter the job, so that none goes missing unseen. */
export function listReadOnlyMoney(
  printout: SilverdatPrintout,
  patch: DocumentPatch,
  { t, formatMoney }: Pick<AnalysisContext, 't' | 'formatMoney'>,
): ReadOnlyAmount[] {
  const { totals, unit, currency } = printout
  const write = (amount: number) =>
    currency === 'CHF'
      ? (formatMoney?.(amount) ?? amount.toFixed(2))
      : `${amount.toFixed(2)} ${currency}`
  const rows: ReadOnlyAmount[] = []
  // Only a missing amount is skipped; a printed 0 still makes a row.
  const add = (label: string, amount: number | undefined, note?: string) => {
    if (amount !== undefined) rows.push({ label, value: write(amount), ...(note && { note }) })
  }
  // Amounts in another currency have a note of their own.
  const notYet = currency === 'CHF' ? t.docImportMoneyNotYet : undefined
  if (!patch.teile) add(t.docImportMoneyParts, totals.ersatzteile, notYet)
  if (!patch.nebenkosten)
    add(t.docImportMoneyNebenkosten, totals.nebenkosten ?? totals.summeNebenkosten, notYet)
  const { categories } = totals
  if (!patch.demontageItems && categories.length > 0) {
    // One category without a time turns the whole time into a dash, because a partial sum would
    // look like the full one. Missing amounts count as 0.
    const isTimed = categories.every(({ ze }) => ze !== undefined)
    const time = writeTime(isTimed ? sum(categories.map(({ ze = 0 }) => ze)) : undefined, unit)
    const amount = sum(categories.map(({ amount: part = 0 }) => part))
    rows.push({
      label: t.docImportMoneyDemontage,
      value: `${time} · ${write(amount)}`,
      ...(notYet && { note: notYet }),
    })
  }
  if (!patch.lackierung) add(t.docImportMoneyLackierung, totals.summeLackierung, notYet)
  add(t.docImportMoneyKleinmaterial, totals.kleinmaterial, t.docImportMoneyKleinmaterialNote)

  // Groups labels by hourly rate, so equal rates share one row. Rounding with round2, as
  // importRate does, makes the keys match the patch's rate, which the delete below relies on.
  const rates = new Map<number, string[]>()
  const noteRate = (label: string, rate: number | undefined) => {
    if (rate) rates.set(round2(rate), [...(rates.get(round2(rate)) ?? []), label])
  }
  // These rates are per time unit: 1.25 becomes 125 per hour. A missing rate becomes 0, which
  // noteRate ignores.
  for (const line of [...(totals.lsfr ? [totals.lsfr] : []), ...categories])
    noteRate(line.label, (line.ratePerZe ?? 0) * 100)
  // The wage rate of the paint block goes in as it is, without the factor of 100.
  noteRate(t.docImportMoneyLackierung, totals.lack?.lohnRate)
  // The review offers it among what is taken over.
  if (patch.hourlyRate !== undefined) rates.delete(patch.hourlyRate)
  for (const [rate, labels] of rates)
    rows.push({
      label: `${labels.join(' · ')} — ${t.docImportMoneyRate}`,
      value: writeHourlyRate(rate, printout),
      note: t.docImportMoneyRateNote,
    })
  add(t.docImportMoneyNetto, totals.reparaturNetto)
  return rows
}
