import { getPanelOrientation } from '../../../engine/hail/bvatPanel'
import { type ExtrasNets, toBucketFigures } from '../../../engine/hail/euroTariff'
import { roundTogether } from '../../../engine/money'
import { numberOrZero, sanitizeObjectArray } from '../../../engine/values'
import type { TextTable } from '../../../locales/types'
import { sortByPanelOrder } from '../../../records/jobs/panelOrder'
import type { JobPanel } from '../../../records/types/estimate'
import type { TotalsRow } from '../../page/Totals'
import { listDiscount, listVatAndGross } from '../billRows'
import type { JobReportContext, ReportCell } from '../jobReportModel'
import { getPanelName } from '../panelName'
import { writeUnits } from '../writeUnits'

/** What the reports by the German and the Belgian list have in common. */

type PanelResult = { totalDents: number; outOfRange: boolean; isManual?: true }

export type ListedPanel<Result> = { panel: JobPanel; name: string; result: Result }

/** The results stand in the order of the panels. */
export function listPanels<Result extends PanelResult>(
  { payload, settings, texts }: JobReportContext,
  results: readonly Result[],
): readonly ListedPanel<Result>[] {
  const panels = sanitizeObjectArray<JobPanel>(payload.panels, [])
  const listed = panels.flatMap((panel, index) => {
    const result = results[index]
    if (!result || !(result.totalDents > 0 || panel.neuTeil)) return []
    return [{ panel, name: getPanelName(panel, texts), result }]
  })
  return sortByPanelOrder(listed, ({ panel }) => panel.id, settings.hagelPanelOrder)
}

/** The rows of a table, each with the price of its work: together they cost what all work does. */
export function priceRows<Row>(
  rows: readonly Row[],
  unitsOf: (row: Row) => number,
  priceOf: (units: number) => number,
): [row: Row, amount: number][] {
  const amounts = roundTogether(rows.map(unitsOf), priceOf)
  return rows.map((row, index) => [row, amounts[index] ?? 0])
}

/** Work units set by hand don't leave the tariff. */
export const isOutOfTariff = ({ outOfRange, isManual }: PanelResult) => outOfRange && !isManual

/** In the letters of the document's language. */
export const writeOrientation = ({ id }: JobPanel, t: TextTable) =>
  t[getPanelOrientation(id) === 'horizontal' ? 'orientation.short.h' : 'orientation.short.v']

/** Heads the letters of a language. */
export const nameOrientations = (t: TextTable) =>
  `${t['orientation.short.h']}/${t['orientation.short.v']}`

export function writeMarks(result: PanelResult) {
  if (result.isManual) return '*'
  return result.outOfRange ? '!' : ''
}

export function writeDemontage({ demontageAW }: JobPanel, context: JobReportContext) {
  const aw = numberOrZero(demontageAW)
  return aw > 0 ? writeUnits(aw, context, 1) : ''
}

/** The last two cells of a new part. Its dents are billed too, so the row tells what they cost. */
export function writeNewPart({ texts: { t } }: JobReportContext, amount: number): ReportCell[] {
  const name = (
    <b key="new" className="alarm">
      {t.neuTeil}
    </b>
  )
  return amount > 0 ? [name, { amount }] : ['', name]
}

type Bill = ExtrasNets & {
  discountAmount: number
  netAfterDiscount: number
  vatAfterDiscount: number
  grossAfterDiscount: number
}

/** From the discount to the gross. */
export function listBill(context: JobReportContext, bill: Bill): TotalsRow[] {
  const { t } = context.texts
  return [
    ...listDiscount(context, bill.discountAmount, toBucketFigures(bill)),
    { label: t.total, amount: bill.netAfterDiscount, tone: 'subtotal' },
    ...listVatAndGross(context, bill.vatAfterDiscount, bill.grossAfterDiscount),
  ]
}
