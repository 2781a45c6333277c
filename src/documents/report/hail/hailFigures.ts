/*
 * Brings the results of two pricing engines into one shape, HailFigures, so that the report can be
 * written without asking each time which engine ran. readSwissCalc takes over sums that are
 * already rounded and rounds the single prices by the money rules of the job. readAustrianEstimate
 * rounds to cents, picks the panels to list and gets its sums from getAustrianSums, which works
 * backwards from the job total.
 */
import { type BucketFigures, computeBucketFigures } from '../../../engine/bucketFigures'
import type { AustrianEstimateResult } from '../../../engine/hail/austrianEngine'
import type { EstimateCalc, EstimateCalcRow } from '../../../engine/hail/estimateCalc'
import { round2 } from '../../../engine/money'
import { getMoneyRules } from '../../../engine/moneyRules'
import { awToMoney } from '../../../engine/regions/regions'
import { numberOrZero, sanitizeObjectArray } from '../../../engine/values'
import type { JobTotals } from '../../../jobs/pricing/jobTotals'
import type { TextTable } from '../../../locales/types'
import type { JobPanel } from '../../../records/types/estimate'
import type { JobReportContext } from '../jobReportModel'

export type HailRow = {
  panel: JobPanel
  /** Work units, or hours under the Austrian table. */
  units: number
  price: number
  surcharges: readonly string[]
  /** Refer to the footnotes. */
  marks: string
}

/** A hail job as its report tells it, whichever engine priced it. All money is rounded. */
export type HailFigures = {
  rows: readonly HailRow[]
  preparation: { units: number; price: number }
  hourlyRate: number
  demontage: { units: number; price: number; rate: number }
  consumables: number
  extras: Required<BucketFigures>
  /** Before the discount. */
  subtotal: number
  /**
   * After the discount and before VAT.
   */
  net: number
  gross: number
}

function writeSurcharge({ name, factor }: EstimateCalcRow['surcharges'][number], t: TextTable) {
  // Aluminium and hfSteel share one printed label. The factor is a fraction with a sign: 0.25 is
  // written as +25% and -0.2 as -20%.
  const label = [t.aluminium, t.hfSteel].includes(name) ? t.aluHf : name
  const percent = Math.round(Math.abs(factor) * 100)
  return `${label} ${factor < 0 ? '-' : '+'}${percent}%`
}

/**
 * One row can carry several marks in this order, such as !* for a panel outside the tariff whose
 * units were set by hand.
 */
const getSwissMarks = ({ zurichOutOfScope, outOfTariff, isManual }: EstimateCalcRow) =>
  `${zurichOutOfScope ? '†' : ''}${outOfTariff?.isOutOfTariff ? '!' : ''}${isManual ? '*' : ''}`

export function readSwissCalc(context: JobReportContext, calc: EstimateCalc): HailFigures {
  const { job, payload, texts } = context
  const { round } = getMoneyRules({ ...job, estimatePayload: payload }, 'job')
  // The price of the preparation is worked out here from its units: 5 AW at a rate of 145 give
  // 72.50. Removal without a rate of its own is shown at the labour rate.
  return {
    rows: calc.breakdown.map((row) => ({
      panel: row.panelData,
      units: row.aw,
      price: round(row.price),
      surcharges: row.surcharges.map((surcharge) => writeSurcharge(surcharge, texts.t)),
      marks: getSwissMarks(row),
    })),
    preparation: {
      units: calc.preparationAW,
      price: round(awToMoney(calc.preparationAW, calc.effectiveHourlyRate)),
    },
    hourlyRate: calc.effectiveHourlyRate,
    demontage: {
      units: calc.demontageAW,
      price: round(calc.demontageLaborCost),
      rate: calc.effectiveDemontageRate ?? calc.effectiveHourlyRate,
    },
    consumables: round(calc.consumables),
    extras: computeBucketFigures(payload, round),
    subtotal: calc.zwischentotalRounded,
    net: calc.subtotalAfterDiscountRounded,
    gross: calc.grandTotalRounded,
  }
}

/**
 * The tariff rounds only VAT and gross. What is printed before them follows from both, so that all
 * lines add up.
 */
export function getAustrianSums(
  { subtotal, discountPercent, vatAmount }: AustrianEstimateResult,
  { total, pins }: Pick<JobTotals, 'total' | 'pins'>,
) {
  const gross = numberOrZero(total)
  // A gross of 120 with a VAT of 20 gives a net of 100. Without a pinned VAT rate, or with one of
  // 0, net and gross are the same.
  const net = pins.mwstRateUsed ? round2(gross - vatAmount) : gross
  // Without a discount the subtotal is the net itself, so no stray cent can look like a discount.
  return { subtotal: discountPercent > 0 ? round2(subtotal) : net, net, gross }
}

/** Hours set by hand are billed without dents too, so such a panel is listed. */
export function readAustrianEstimate(
  { payload, totals, texts: { t } }: JobReportContext,
  estimate: AustrianEstimateResult,
): HailFigures {
  const { ansatz, vorrichtenStd, totalDemontageAW } = estimate
  const panels = sanitizeObjectArray<JobPanel>(payload.panels, [])
  const rows = panels.flatMap((panel, index): HailRow[] => {
    // Panel and result belong together by their index, so the list must not be sorted or filtered
    // before this point. A panel without a result is left out.
    const result = estimate.panels[index]
    const isListed = result && (result.totalAW > 0 || panel.neuTeil || result.demontageAW > 0)
    if (!isListed) return []
    // Typed hours of 0 count as set by hand too, as the check is for null and undefined. A new
    // part is not marked.
    const isManual = !panel.neuTeil && panel.manualAW != null
    // A surcharge that does not apply leaves a value that is no string, which the filter takes
    // out.
    return [
      {
        panel,
        units: result.totalAW,
        price: round2(result.totalAW * ansatz),
        surcharges: [panel.aluminium && 'ALU', panel.glueTech && t.glueTech].filter(
          (text) => typeof text === 'string',
        ),
        marks: `${result.outOfRange ? '!' : ''}${isManual ? '*' : ''}`,
      },
    ]
  })
  return {
    rows,
    preparation: { units: vorrichtenStd, price: round2(estimate.vorrichtenCost) },
    hourlyRate: ansatz,
    demontage: {
      units: totalDemontageAW,
      price: round2(estimate.demontageLaborCost),
      rate: estimate.demontageAnsatz,
    },
    consumables: round2(estimate.kleinmaterialAmount),
    extras: computeBucketFigures(payload, round2),
    ...getAustrianSums(estimate, totals),
  }
}
