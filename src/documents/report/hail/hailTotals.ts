/*
 * Writes the totals of a hail report: listLabour gives the lines up to the consumables, and
 * listBill goes on from the extras to the gross. Labour is not summed from the rows but is what
 * the other lines leave of the subtotal, so the printed lines meet it exactly.
 */
import { getPauschal } from '../../../engine/hail/euroTariff'
import { round2 } from '../../../engine/money'
import { sum } from '../../../engine/sum'
import type { TotalsRow } from '../../page/Totals'
import { listDiscount, listExtras, listVatAndGross } from '../billRows'
import type { JobReportContext } from '../jobReportModel'
import { writeUnits } from '../writeUnits'
import type { HailFigures } from './hailFigures'

/** It takes the rest: a cent at most, where the tariff rounds only its total. */
export function getLabour({ demontage, consumables, extras, subtotal }: HailFigures): number {
  const { teileTotal, fremdleistungenTotal, nebenkostenTotal } = extras
  const others = [demontage.price, consumables, teileTotal, fremdleistungenTotal, nebenkostenTotal]
  // A subtotal of 768.30 less 79.00, 13.80, 80.00, 300.00 and 20.00 leaves a labour of 275.50.
  return round2(subtotal - sum(others))
}

export function listLabour(
  context: JobReportContext,
  figures: HailFigures,
  isAustrian: boolean,
): TotalsRow[] {
  const { payload, texts } = context
  const { t } = texts
  const { rows, preparation, demontage, consumables } = figures
  const pauschal = getPauschal(payload)
  // A flat amount in money has no units, and Number turns the false of that case into 0. Units of
  // panels are rounded before they are summed, as each is printed rounded.
  const panelUnits = pauschal
    ? Number(pauschal.mode === 'AW' && pauschal.aw)
    : sum(rows.map(({ units }) => round2(units)))
  // Swiss units include the preparation: 9 for a panel and 10 for the preparation make 19.
  // Austrian hours leave it out.
  const units = panelUnits + (isAustrian ? 0 : round2(preparation.units))
  const result: (TotalsRow | false)[] = [
    {
      label: isAustrian && !pauschal ? t.ausbeulenStd : t.ausbeulenAW,
      text: writeUnits(units, context),
    },
    { label: t.ausbeulenArbeit, amount: getLabour(figures) },
    demontage.units > 0 && {
      label: isAustrian ? t.deMontageStdLabel : t.demontageAW,
      text: writeUnits(demontage.units, context),
    },
    demontage.price > 0 && { label: t.demontageArbeit, amount: demontage.price },
    { label: isAustrian ? t.kleinmaterial : t.consumables, amount: consumables },
  ]
  return result.filter((row) => row !== false)
}

/** From the extras to what is to be paid. */
export function listBill(context: JobReportContext, figures: HailFigures): TotalsRow[] {
  const { t } = context.texts
  const { extras, subtotal, net, gross } = figures
  // Taken as the difference of two rounded sums, so subtotal, discount and net agree to the cent.
  const discount = listDiscount(context, round2(subtotal - net), extras)
  return [
    ...listExtras(extras, t),
    ...(discount.length > 0
      ? [{ label: t.zwischentotal, amount: subtotal, tone: 'subtotal' } as const, ...discount]
      : []),
    { label: t.total, amount: net, tone: 'subtotal' },
    ...listVatAndGross(context, round2(gross - net), gross),
  ]
}
