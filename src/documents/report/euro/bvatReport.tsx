/*
 * Turns a job priced by the German list into the model that the report prints. The payload's
 * panels are joined with their results by position, then priced in one go with the flat rates of
 * the vehicle. The totals come from the engine's result and are not summed from the table. If
 * getFlatTable returns a table, it takes the place of the panel table, while the totals keep the
 * same form.
 */
import { showDemontageColumn } from '../../../engine/extras'
import type { BvatEstimateResult } from '../../../engine/hail/bvatEngine'
import type { BvatFlatRatesResult } from '../../../engine/hail/bvatFlatRates'
import { BVAT_SURCHARGES, type BvatPanelResult } from '../../../engine/hail/bvatPanel'
import { toBucketFigures } from '../../../engine/hail/euroTariff'
import { round2 } from '../../../engine/money'
import { isPauschalRecord } from '../../../engine/regions/regionDefaults'
import { numberOrZero } from '../../../engine/values'
import type { TextTable } from '../../../locales/types'
import { writePanelCount } from '../../../locales/writePanelCount'
import type { TotalsRow } from '../../page/Totals'
import { Badge } from '../Badge'
import { listExtras } from '../billRows'
import { getFlatTable } from '../flatTable'
import type { Footnote, JobReportContext, JobReportModel, ReportCell } from '../jobReportModel'
import { listRates } from '../listRates'
import { getPanelColumn } from '../panelName'
import { Work } from '../Work'
import { writeUnits } from '../writeUnits'
import {
  isOutOfTariff,
  type ListedPanel,
  listBill,
  listPanels,
  nameOrientations,
  priceRows,
  writeDemontage,
  writeMarks,
  writeNewPart,
  writeOrientation,
} from './euroReport'

type Panel = ListedPanel<BvatPanelResult>

/** A job by the German list. */
export function getBvatReport(context: JobReportContext, bvat: BvatEstimateResult): JobReportModel {
  const { t } = context.texts
  const { pins } = context.totals
  const panels = listPanels(context, bvat.panelResults)
  // Converts work units to hours and hours to money. With a divider of 10 and a rate of 120, 5
  // units are half an hour and cost 60. A divider that is missing or 0 falls back to 10, which
  // also avoids a division by zero.
  const priceOf = (aw: number) =>
    round2((aw / (pins.bvatMoneyDivider || 10)) * numberOrZero(pins.hourlyRateUsed))
  const { demontageAW, demontageRate, demontageLaborNet, laborNet } = bvat.totals
  // The labour includes removal, which has a row of its own in the totals, so the flat table gets
  // only the remainder. Rounding clears what binary subtraction leaves behind, as in 0.3 - 0.1 =
  // 0.19999999999999998.
  const flatTable = getFlatTable(context, round2(laborNet - demontageLaborNet))
  return {
    pricing: flatTable ? t.pauschalProfileLabel : `${t.awListProfileName} (AW-${pins.divider})`,
    ...(flatTable ?? getPanelTable(context, panels, bvat.flatRates, priceOf)),
    notes: listRates(context, { units: demontageAW, rate: demontageRate }),
    footnotes: isPauschalRecord(context.payload) ? [] : listFootnotes(panels, t),
    totals: [
      ...listLabour(bvat, context),
      ...listExtras(toBucketFigures(bvat), t),
      ...listBill(context, bvat),
    ],
  }
}

function getPanelTable(
  context: JobReportContext,
  panels: readonly Panel[],
  flatRates: BvatFlatRatesResult,
  priceOf: (aw: number) => number,
): Pick<JobReportModel, 'columns' | 'rows'> {
  const { t } = context.texts
  const hasDemontage = showDemontageColumn(context.payload)
  // The cells must follow the columns below one by one. A new part leaves dents, size and
  // surcharges blank and gets its last two cells from writeNewPart, so both forms have 7 cells, or
  // 8 with removal. A change to the columns has to be made in both.
  const writeRow = ({ panel, name, result }: Panel, amount: number): ReportCell[] => {
    const { totalDents, roundedSize, finalAW } = result
    // An empty list rather than an empty cell, because without removal the column itself is
    // absent.
    const demontage = hasDemontage ? [writeDemontage(panel, context)] : []
    const head = [name, writeOrientation(panel, t)]
    if (panel.neuTeil) {
      return [...head, '', '', '', ...demontage, ...writeNewPart(context, amount)]
    }
    return [
      ...head,
      totalDents,
      roundedSize,
      listSurcharges(panel, t),
      ...demontage,
      <Work key="work" marks={writeMarks(result)}>
        {writeUnits(finalAW, context)}
      </Work>,
      { amount },
    ]
  }
  // The flat rates join the panels before pricing, so that the rounding is shared across the whole
  // column. Priced as two lists, each would match only its own sum.
  const work = [...panels, ...listFlatRates(flatRates, t)]
  // A flat rate has just three cells. ReportTable stretches its label over 5 of 7 columns, or 6 of
  // 8, so that units and amount end up in the last two.
  return {
    columns: [
      getPanelColumn(
        panels.map(({ name }) => name),
        t,
      ),
      { label: nameOrientations(t) },
      { label: t['bvat.dents'], isFigure: true },
      { label: 'Ø\u00a0mm', isFigure: true },
      { label: t.zuschlage },
      ...(hasDemontage ? [{ label: t.deMontageAWColumn, isFigure: true }] : []),
      { label: t.aw, isFigure: true },
      { label: t.betrag, isFigure: true },
    ],
    rows: priceRows(work, countUnits, priceOf).map(([row, amount]) =>
      'panel' in row
        ? writeRow(row, amount)
        : [row.label, <Work key="work">{writeUnits(row.aw, context)}</Work>, { amount }],
    ),
  }
}

/**
 * The key 'panel' tells the two kinds of row apart, so a FlatRate must never get a field of that
 * name.
 */
const countUnits = (row: Panel | FlatRate) => ('panel' in row ? row.result.finalAW : row.aw)

/**
 * The rates are fractions from the engine's own table, so a rate of 0.25 reads as 25% and a change
 * there reaches the badges too.
 */
function listSurcharges({ aluminium, glueTech, vordrucken }: Panel['panel'], t: TextTable) {
  const { aluminum, glue, pushToPaint } = BVAT_SURCHARGES
  return (
    <>
      {aluminium && <Badge tone="more">{`${t.aluminium} +${aluminum.rate * 100}%`}</Badge>}
      {glueTech && <Badge tone="more">{`${t.glueTech} +${glue.rate * 100}%`}</Badge>}
      {vordrucken && <Badge tone="less">{`${t.vordrucken} −${pushToPaint.discount * 100}%`}</Badge>}
    </>
  )
}

type FlatRate = { label: string; aw: number }

/** What the vehicle costs beside its panels. */
function listFlatRates(rates: BvatFlatRatesResult, t: TextTable): FlatRate[] {
  // The label is built even if there is no finish to bill; its row then goes with the filter, like
  // the other rates of 0.
  const finish = `${t['flatRate.finish']} (${writePanelCount(rates.finishPanelCount, t)})`
  return [
    { label: t['flatRate.setup'], aw: rates.setupAW },
    { label: finish, aw: rates.finishAW },
    { label: t['flatRate.overreach'], aw: rates.overreachAW },
    { label: t['flatRate.cavity'], aw: rates.cavityProtectionAW },
    { label: t['flatRate.transfer'], aw: rates.transferAW },
  ].filter(({ aw }) => aw > 0)
}

/**
 * Each mark is explained once, however many panels call for it. A panel set by hand doesn't call
 * for the '!', even if it is out of range, which agrees with writeMarks testing for manual first.
 */
function listFootnotes(panels: readonly Panel[], t: TextTable): Footnote[] {
  return [
    ...(panels.some(({ result }) => isOutOfTariff(result))
      ? [{ mark: '!', text: t.outOfTariffFootnote }]
      : []),
    ...(panels.some(({ result }) => result.isManual)
      ? [{ mark: '*', text: t.awManuallyAdjusted }]
      : []),
  ]
}

function listLabour({ totals }: BvatEstimateResult, context: JobReportContext): TotalsRow[] {
  const { t } = context.texts
  // Labour is split so that removal isn't counted twice: 500 with 80 for removal is shown as 420
  // and 80. Without removal the 500 stands alone. The total of units is written even at 0; the
  // conditional rows turn into false and are filtered out at the end.
  const { totalAW, demontageAW, laborNet, demontageLaborNet, materialNet } = totals
  const rows: (TotalsRow | false)[] = [
    { label: t.totalAW, text: writeUnits(totalAW, context) },
    demontageAW > 0 && { label: t.deMontageAWLabel, text: writeUnits(demontageAW, context) },
    { label: t.laborCost, amount: laborNet - demontageLaborNet },
    demontageLaborNet > 0 && { label: t.demontageArbeit, amount: demontageLaborNet },
    materialNet > 0 && { label: t.surchargeMaterial, amount: materialNet },
  ]
  return rows.filter((row) => row !== false)
}
