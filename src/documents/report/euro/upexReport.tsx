/*
 * Turns a job priced by the Belgian list into the model that the report prints. Panels are joined
 * with their results by position and get one row each, with the dents counted by size band. The
 * bill comes from the engine's result, but the split of labour into repair and removal is worked
 * out here. If getFlatTable returns a table, it replaces the panel table, and the footnotes and
 * labour rows are left out with it.
 */
import { showDemontageColumn } from '../../../engine/extras'
import { toBucketFigures } from '../../../engine/hail/euroTariff'
import type { UpexEstimateResult } from '../../../engine/hail/upexEngine'
import type { UpexPanelResult } from '../../../engine/hail/upexPanel'
import { UPEX_TABLE } from '../../../engine/hail/upexTable'
import { round2 } from '../../../engine/money'
import { numberOrZero } from '../../../engine/values'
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

type Panel = ListedPanel<UpexPanelResult>

/** A job by the Belgian list. */
export function getUpexReport(context: JobReportContext, upex: UpexEstimateResult): JobReportModel {
  const { t } = context.texts
  const panels = listPanels(context, upex.panelResults)
  const rate = numberOrZero(context.totals.pins.hourlyRateUsed)
  // Prices both the panel rows and the repair row of the totals, so the two rest on the same rate
  // and rounding. If an hour had 10 units, 25 units at a rate of 60 would cost 150.
  const priceOf = (ae: number) => round2((ae / UPEX_TABLE.meta.aePerHour) * rate)
  const { laborNet, demontageUT, demontageRate } = upex.totals
  // Gets the labour with removal included, because the labour rows that would show removal
  // separately are omitted beside a flat table.
  const flatTable = getFlatTable(context, laborNet)
  const extras = listExtras(toBucketFigures(upex), t)
  const bill = listBill(context, upex)
  // The subtotal before the discount is printed only if there is a discount to take from it;
  // otherwise the total from listBill follows the extras directly.
  const isDiscounted = upex.discountAmount > 0
  return {
    pricing: flatTable ? t.pauschalProfileLabel : t.upexProfileName,
    ...(flatTable ?? getPanelTable(context, panels, priceOf)),
    notes: listRates(context, { units: demontageUT, rate: demontageRate }),
    footnotes: flatTable ? [] : listFootnotes(panels, context),
    totals: [
      ...(flatTable ? [] : listLabour(upex, priceOf, context)),
      ...extras,
      ...(isDiscounted ? [subtotal(t.zwischentotal, upex.zwischentotal)] : []),
      ...bill,
    ],
  }
}

const subtotal = (label: string, amount: number): TotalsRow => ({ label, amount, tone: 'subtotal' })

function getPanelTable(
  context: JobReportContext,
  panels: readonly Panel[],
  priceOf: (ae: number) => number,
): Pick<JobReportModel, 'columns' | 'rows'> {
  const { t } = context.texts
  const hasDemontage = showDemontageColumn(context.payload)
  // Takes the pairs of priceRows as they come. The six blanks of a new part stand for four size
  // bands, the base units and the surcharges, so both forms have 10 cells, or 11 with removal, in
  // the order of the columns below.
  const writeRow = ([{ panel, name, result }, amount]: [Panel, number]): ReportCell[] => {
    const { bands, tariffAE, finalAE } = result
    const demontage = hasDemontage ? [writeDemontage(panel, context)] : []
    const head = [name, writeOrientation(panel, t)]
    if (panel.neuTeil) {
      return [...head, '', '', '', '', '', '', ...demontage, ...writeNewPart(context, amount)]
    }
    // A band without dents stays blank instead of showing 0, while the base units are printed even
    // at 0.
    return [
      ...head,
      bands.c10 || '',
      bands.c20 || '',
      bands.c30 || '',
      bands.cOver30 || '',
      tariffAE,
      listSurcharges(result),
      ...demontage,
      <Work key="work" marks={writeMarks(result)}>
        {writeUnits(finalAE, context)}
      </Work>,
      { amount },
    ]
  }
  const figure = (label: string) => ({ label, isFigure: true })
  return {
    columns: [
      getPanelColumn(
        panels.map(({ name }) => name),
        t,
      ),
      { label: nameOrientations(t) },
      figure(t.upexBand10Label),
      figure(t.upexBand20Label),
      figure(t.upexBand30Label),
      figure(t.upexBandOver30Label),
      figure(`${t.upexBaseUtLabel} ${t.upexUnitLabel}`),
      { label: t.zuschlage },
      ...(hasDemontage ? [figure(t.upexDemontageColumn)] : []),
      figure(t.upexPdrColumn),
      figure(t.betrag),
    ],
    rows: priceRows(panels, ({ result }) => result.finalAE, priceOf).map(writeRow),
  }
}

/**
 * The surcharge labels double as React keys, so they must differ within a panel. The mode holds a
 * single value, so a panel shows one reduction at the most, with its percentage read from the
 * list's table.
 */
function listSurcharges({ surcharges, ptpMode }: UpexPanelResult) {
  const { ptp, voilage } = UPEX_TABLE.reductions
  return (
    <>
      {surcharges.map((label) => (
        <Badge key={label} tone="more">
          {label}
        </Badge>
      ))}
      {ptpMode === 'ptp' && <Badge tone="less">{`PTP −${ptp.percent}%`}</Badge>}
      {ptpMode === 'voilage' && <Badge tone="less">{`Voilage −${voilage.percent}%`}</Badge>}
    </>
  )
}

/**
 * The first note has no mark and doesn't depend on the panels. Of the other two, a panel set by
 * hand can only cause the '*', since isOutOfTariff rules it out for the '!'.
 */
function listFootnotes(panels: readonly Panel[], context: JobReportContext): Footnote[] {
  const { t } = context.texts
  const manual = panels.filter(({ result }) => result.isManual)
  return [
    { text: t.upexOver50Hint },
    ...(panels.some(({ result }) => isOutOfTariff(result))
      ? [{ mark: '!', text: t.outOfTariffFootnote }]
      : []),
    ...(manual.length > 0 ? [{ mark: '*', text: describeManual(manual, context) }] : []),
  ]
}

function describeManual(panels: readonly Panel[], context: JobReportContext) {
  const { t } = context.texts
  const lines = panels.map(({ name, result }) => {
    // Here replace fills only the first occurrence, so a translation may use the tariff and billed
    // placeholders once each, while the unit may appear repeatedly.
    const change = t.upexManualOverrideFootnote
      .replace('{tarif}', String(result.tariffAE))
      .replace('{billed}', writeUnits(result.finalAE, context))
      .replaceAll('{unit}', t.upexUnitLabel)
    return `${name}: ${change}`
  })
  // The count leads and each panel follows after a line break, so two adjusted panels add two
  // lines to the note.
  return [t.upexManualOverrideNote.replace('{n}', String(panels.length)), ...lines].join('\n')
}

/** Removal is the rest of the labour, so that both always add up to it. */
function listLabour(
  { totals }: UpexEstimateResult,
  priceOf: (ae: number) => number,
  context: JobReportContext,
): TotalsRow[] {
  const { t } = context.texts
  const { panelRepairUT, demontageUT, laborNet } = totals
  const repair = priceOf(panelRepairUT)
  // With labour of 300 and repair of 250, removal is 50. Rounding matters for the test below: a
  // tiny residue of the subtraction would otherwise count as different from 0 and add a needless
  // row.
  const removal = round2(laborNet - repair)
  // The removal amount is tested against 0 and not for being positive. A negative rest, or one
  // without removal units, still gets its row, because the amounts would not add up to the labour
  // without it.
  const rows: (TotalsRow | false)[] = [
    { label: t.upexPdrColumn, text: writeUnits(panelRepairUT, context) },
    { label: t.upexPdrArbeitLabel, amount: repair },
    demontageUT > 0 && { label: t.upexDemontageColumn, text: writeUnits(demontageUT, context) },
    removal !== 0 && { label: t.upexDemontageArbeitLabel, amount: removal },
  ]
  return rows.filter((row) => row !== false)
}
