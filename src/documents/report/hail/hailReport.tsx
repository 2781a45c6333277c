/*
 * Lays out the report of a hail job priced by a tariff or at a flat rate. getTariffReport asks for
 * the flat table first, and without one it builds the panel table and the technician tally. Table,
 * notes and totals are written from the same figures, and the marks on the rows decide which
 * footnotes follow. Headings and cells are built apart from each other, so a change to the columns
 * has to be made in both.
 */
import { showDemontageColumn } from '../../../engine/extras'
import { getRepairedPanel } from '../../../engine/hail/hailPanels'
import { getDentCounts } from '../../../engine/hail/panelAw'
import { HAIL_PROFILES, ZURICH_PROFILE_ID } from '../../../engine/hail/swissTariffs'
import { round2 } from '../../../engine/money'
import { findTechnicianIndex } from '../../../engine/technicians/technicians'
import { numberOrZero, ownEntry } from '../../../engine/values'
import type { TextTable } from '../../../locales/types'
import { sortByPanelOrder } from '../../../records/jobs/panelOrder'
import { Badge } from '../Badge'
import { getFlatTable } from '../flatTable'
import type { Footnote, JobReportContext, JobReportModel, ReportCell } from '../jobReportModel'
import { listRates } from '../listRates'
import { getPanelColumn, getPanelName } from '../panelName'
import { Work } from '../Work'
import { writeUnits } from '../writeUnits'
import type { HailFigures, HailRow } from './hailFigures'
import { getLabour, listBill, listLabour } from './hailTotals'
import { listTechnicians, type TechnicianTally, tallyTechnicians } from './technicianTally'

type Table = Pick<JobReportModel, 'columns' | 'rows'>

/** A hail job by a Swiss tariff, by the Austrian table or at a flat rate. */
export function getTariffReport(
  context: JobReportContext,
  figures: HailFigures,
  isAustrian: boolean,
): JobReportModel {
  const { payload, settings, texts } = context
  const { t } = texts
  // The labour includes the preparation, which gets its own row below, so it is taken off here. A
  // labour of 972.50 with a preparation of 72.50 leaves 900 for the flat line.
  const flat = getFlatTable(context, round2(getLabour(figures) - figures.preparation.price))
  const tally = flat ? undefined : tallyTechnicians(payload, figures)
  // A missing setting counts as yes. When it is off, the initials beside the panel names stay,
  // since the table gets the tally either way.
  const isSplitShown = settings.printTechSplitOnRapport !== false
  return {
    pricing: flat ? t.pauschalProfileLabel : `${t.pricingTable} ${getTariffName(payload, t)}`,
    ...(flat
      ? { ...flat, rows: [...flat.rows, ...listPreparation(context, figures, isAustrian)] }
      : getPanelTable(context, figures, isAustrian, tally)),
    notes: listRates(context, figures.demontage),
    technicians:
      tally && isSplitShown ? listTechnicians(context, tally, figures, isAustrian) : undefined,
    footnotes: listFootnotes(figures.rows, payload.profileId, t),
    totals: [...listLabour(context, figures, isAustrian), ...listBill(context, figures)],
  }
}

function getTariffName({ profileId }: JobReportContext['payload'], t: TextTable) {
  if (profileId === 'austrian_2025') return t.austrianProfileLabel
  // A profile that is not in the list prints its id, and a job without one prints a dash.
  return ownEntry(HAIL_PROFILES, profileId)?.name ?? profileId ?? '—'
}

const figure = (label: string) => ({ label, isFigure: true })

/** What the vehicle costs beside its panels. */
function listPreparation(
  context: JobReportContext,
  { preparation }: HailFigures,
  isAustrian: boolean,
  hasDemontage = false,
): ReportCell[][] {
  const { units, price } = preparation
  // Written as a negation so that NaN is skipped as well as 0.
  if (!(units > 0)) return []
  const { t } = context.texts
  const label = isAustrian ? t.vorrichten : t.preparation
  const work = <Work key="work">{writeUnits(units, context)}</Work>
  // There are no cells for dents and surcharges. With a removal column an empty cell keeps units
  // and amount in their places, counted from the right.
  return [[label, work, ...(hasDemontage ? [''] : []), { amount: price }]]
}

function getPanelTable(
  context: JobReportContext,
  figures: HailFigures,
  isAustrian: boolean,
  tally: TechnicianTally | undefined,
): Table {
  const { payload, settings, texts } = context
  const { t } = texts
  const hasDemontage = showDemontageColumn(payload)
  const rows = sortByPanelOrder(figures.rows, ({ panel }) => panel.id, settings.hagelPanelOrder)
  const work = (units: number, marks?: string) => (
    <Work marks={marks}>{writeUnits(units, context)}</Work>
  )
  const writeRow = (row: HailRow): ReportCell[] => {
    const { panel, units, price, surcharges, marks } = row
    // Dents are counted on the repaired panel: a new part with ten small dents entered prints
    // none.
    const { small, medium, large } = getDentCounts(getRepairedPanel(panel))
    // Read from the panel as entered, so a new part still shows the units of its removal.
    const demontageUnits = numberOrZero(panel.demontageAW)
    // A count of 0 prints as an empty cell. A new part has no surcharges and no repair units, and
    // its last cell says so in place of an amount.
    return [
      writeName(row, context, tally),
      small || '',
      medium || '',
      large || '',
      !panel.neuTeil && surcharges.map((surcharge) => <Badge key={surcharge}>{surcharge}</Badge>),
      !panel.neuTeil && work(units, marks),
      ...(hasDemontage ? [demontageUnits > 0 && work(demontageUnits)] : []),
      panel.neuTeil ? (
        <b key="new" className="alarm">
          {t.neuTeil}
        </b>
      ) : (
        { amount: price }
      ),
    ]
  }
  const names = rows.map(({ panel }) => getPanelName(panel, texts))
  // Seven columns, or eight with removal. The same flag steers heading, panel rows and
  // preparation; if one of them ignored it, the amounts would slip into another column.
  return {
    columns: [
      getPanelColumn(names, t),
      ...[t.austrianKlein, t.austrianMittel, t.austrianGross].map(figure),
      { label: t.zuschlage },
      figure(isAustrian ? t.ausbeulenStd : t.ausbeulenAW),
      ...(hasDemontage ? [figure(isAustrian ? t.deMontageStdColumn : t.deMontageAWColumn)] : []),
      figure(t.betrag),
    ],
    rows: [...rows.map(writeRow), ...listPreparation(context, figures, isAustrian, hasDemontage)],
  }
}

function writeName(
  { panel }: HailRow,
  { texts }: JobReportContext,
  tally: TechnicianTally | undefined,
) {
  // An index of 0 is the first technician, so the check below compares with null and does not ask
  // for a truthy value.
  const technician = panel.neuTeil ? null : findTechnicianIndex(panel.techniker, tally?.names ?? [])
  return (
    <>
      {getPanelName(panel, texts)}
      {panel.customLabel && <b className="mark">°</b>}
      {technician !== null && <small> ({tally?.initials[technician]})</small>}
    </>
  )
}

function listFootnotes(
  rows: readonly HailRow[],
  profileId: string | undefined,
  t: TextTable,
): Footnote[] {
  // Joined to one string, so a footnote appears once however many rows carry its mark.
  const marks = rows.map((row) => row.marks).join('')
  const hasCustomPanel = rows.some(({ panel }) => panel.customLabel)
  const footnotes = [
    { mark: '†', text: profileId === ZURICH_PROFILE_ID ? t.zurichMixedSizesFootnote : '' },
    { mark: '!', text: t.outOfTariffFootnote },
    { mark: '*', text: t.awManuallyAdjusted },
    { mark: '°', text: t.pdfBenutzerdefiniertesBauteil },
  ]
  // The ° depends on the label of the panel and is not part of row.marks, so it is added for the
  // search.
  return footnotes.filter(({ mark }) => `${marks}${hasCustomPanel ? '°' : ''}`.includes(mark))
}
