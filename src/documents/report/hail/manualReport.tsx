/*
 * Reports a hail job with typed prices or hours, as one line for the vehicle or as a line for each
 * panel followed by the refitting work. The pricing mode decides between vehicle and panels and
 * between hours and prices, and label, rows and notes follow from that. The rows carry the labour
 * themselves, so the totals start with the extras from listBill.
 */
import { formatMoney } from '../../../engine/format'
import { type HailRnRItem, hailRnRItemAmount } from '../../../engine/hail/hailPricingModes'
import { round2 } from '../../../engine/money'
import { asList, numberOrZero } from '../../../engine/values'
import type { JobReportContext, JobReportModel, ReportCell } from '../jobReportModel'
import { writeRate } from '../listRates'
import { getPanelName } from '../panelName'
import type { HailFigures } from './hailFigures'
import { getLabour, listBill } from './hailTotals'

/** A job whose prices or hours are typed, as Australian workshops do it. */
export function getManualReport(context: JobReportContext, figures: HailFigures): JobReportModel {
  const { payload, texts } = context
  const { t } = texts
  const { hailPricingMode: mode } = payload
  const isTriage = mode === 'TRIAGE'
  const isPerVehicle = isTriage || mode === 'FLAT'
  // A triage job goes by price whatever flatUnit says; a flat one goes by that unit, and panels go
  // by hours in one mode alone.
  const isByHours = isPerVehicle
    ? !isTriage && payload.flatUnit === 'HOURS'
    : mode === 'MANUAL_HOURS'
  const perPanel = isByHours ? t.hailModeManualHours : t.hailModeManualPrice
  const perVehicle = isTriage ? t.hailModeTriage : t.hailModeFlatPerVehicle

  // The hours are there to explain the amount, which comes ready from the caller: 2 hours at 145
  // stand beside 290.00.
  const writeLine = (label: string, hours: unknown, amount: number): ReportCell[] => [
    <>
      {label}
      {isByHours && (
        <small>
          {' '}
          {numberOrZero(hours)} {t.hailHoursAbbrev} ×{' '}
          {formatMoney(figures.hourlyRate, context.currency)}
        </small>
      )}
    </>,
    { amount },
  ]
  const vehicle = (isTriage && payload.triageTierLabel) || perVehicle
  // Each item is rounded by itself, as it is printed: half an hour at 145 gives 72.50.
  const refitted = asList<HailRnRItem>(payload.hailRnRItems).map((item) =>
    writeLine(
      item.label ?? '',
      item.hours,
      round2(hailRnRItemAmount(item, figures.hourlyRate, isByHours)),
    ),
  )
  // The single line for a vehicle takes the labour left over from the subtotal, so row and bill
  // agree.
  return {
    pricing: isPerVehicle ? perVehicle : perPanel,
    columns: [{ label: t.panel }, { label: t.betrag, isFigure: true }],
    rows: isPerVehicle
      ? [writeLine(vehicle, payload.flatHours, getLabour(figures))]
      : [
          ...figures.rows.map(({ panel, price }) =>
            writeLine(getPanelName(panel, texts), panel.manualHours, price),
          ),
          ...(refitted.length > 0 ? [[<b key="heading">{t.hailRnRHeading}</b>], ...refitted] : []),
        ],
    notes: isByHours ? [writeRate(t.pdfStundenansatz, figures.hourlyRate, context)] : [],
    footnotes: [],
    totals: listBill(context, figures),
  }
}
