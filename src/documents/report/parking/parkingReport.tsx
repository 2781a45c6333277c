/*
 * Assembles the report model of a parking damage. The pricing terms are read once and handed to
 * the rows, the notes and the totals, so that all three go by the same mode and rounding. The mode
 * decides which list of damages is read, what the figure column means (work, money or nothing) and
 * whether the notes explain how work became money. The amounts in the totals come from the result
 * that the caller has already calculated, apart from those that the totals work out from the
 * terms.
 */
import { formatMoney } from '../../../engine/format'
import { roundTogether } from '../../../engine/money'
import { getAwList } from '../../../engine/parking/awList'
import type { ParkDamageResult } from '../../../engine/parking/parkDamage'
import type { ParkDamageItem } from '../../../engine/parking/parkItems'
import { getParkModeLabel } from '../../../engine/parking/parkModes'
import { formatParkWork, getParkWorkUnit } from '../../../engine/parking/parkWorkText'
import { asList, numberOrZero, sanitizeObjectArray } from '../../../engine/values'
import { getFullLabel } from '../../../locales/getFullLabel'
import type { JobReportContext, JobReportModel } from '../jobReportModel'
import { getPanelColumn } from '../panelName'
import { Work } from '../Work'
import { listDentTableRows } from './dentTableRows'
import { listAwRows, listItemRows } from './itemRows'
import { listParkingTotals } from './parkingTotals'
import { getParkTerms, type ParkTerms } from './parkTerms'

/** A parking damage, in each way of pricing it. */
export function getParkingReport(
  context: JobReportContext,
  parking: ParkDamageResult,
): JobReportModel {
  const { payload, texts } = context
  const { t } = texts
  const terms = getParkTerms(context)
  const isDentTable = terms.mode === 'DENT_TABLE'
  // Used for the column width and the custom mark; the rows read the payload again through their
  // own clean-up. This list may still hold empty entries, hence the optional access below.
  const damages = asList(isDentTable ? payload.parkDentItems : payload.parkDamageItems)
  const names = damages.map((damage) => getFullLabel(texts.pdfFullLabels, damage?.panelName ?? ''))
  const hasCustomPanel = damages.some((damage) => damage?.isCustomPanel)
  return {
    pricing: '',
    columns: [
      getPanelColumn(names, t),
      { label: isDentTable ? t.parkDentTableItemisedBreakdown : t.parkDescriptors },
      { label: getFigureHead(context, terms), isFigure: true },
    ],
    rows: listRows(context, terms),
    notes: countsWork(terms) ? listMethod(context, terms) : [],
    footnotes: hasCustomPanel ? [{ mark: '*', text: t.pdfBenutzerdefiniertesBauteil }] : [],
    totals: listParkingTotals(context, terms, parking),
  }
}

/**
 * In these modes the last column shows work, so its head is the unit and the notes must give the
 * rate. The other modes show money or nothing there and need neither.
 */
const countsWork = ({ mode }: ParkTerms) => ['AW_BASED', 'BVAT', 'SMART'].includes(mode)

/** Nothing where the car has one price. */
function getFigureHead({ texts: { t } }: JobReportContext, terms: ParkTerms) {
  if (terms.mode === 'FLAT') return ''
  return countsWork(terms) ? getParkWorkUnit(terms.region) : t.betrag
}

function listRows({ payload, currency, texts }: JobReportContext, terms: ParkTerms) {
  const { mode, region, round, parkDentTableSettings: table } = terms
  // The order of these checks matters: a dent table settles it first, then a work list, and what
  // is left is told apart by mode. Prices of single items are the last case.
  if (table) return listDentTableRows(payload, { table, round, currency, texts })
  const items = sanitizeObjectArray<ParkDamageItem>(payload.parkDamageItems, [])
  // Where there is a work list, the figures follow from size and features; without one, AW_BASED
  // falls through to the work typed in for each item.
  const list = getAwList(terms)
  if (list) return listAwRows(items, list, region, texts)
  if (mode === 'FLAT') return listItemRows(items, texts, () => '')
  if (mode === 'AW_BASED') {
    return listItemRows(items, texts, ({ awValue }) => (
      <Work>{formatParkWork(numberOrZero(awValue), region)}</Work>
    ))
  }
  const prices = items.map(({ priceCHF }) => numberOrZero(priceCHF))
  // All prices are rounded in one call, not one by one. The rows find their amount by index, so
  // prices must keep the length and order of the items; a missing price counts as zero.
  const amounts = roundTogether(prices, round)
  return listItemRows(items, texts, (_item, index) => ({ amount: amounts[index] ?? 0 }))
}

/** How the work became money. */
function listMethod(
  { payload, totals, currency, texts: { t } }: JobReportContext,
  { mode, region }: ParkTerms,
) {
  // The wholesale flag may still be set on a job in another mode, where it adds nothing to the
  // name of the method.
  const isVolume = mode === 'SMART' && payload.parkWholesale
  const isAu = region === 'AU'
  // The rate is taken from the pins of the totals, not from the settings, so it is the one that
  // belongs to these totals.
  const rate = formatMoney(numberOrZero(totals.pins.parkAnsatz), currency)
  return [
    <>
      <b>{t.pdfBerechnungMethode}</b> {getParkModeLabel(mode, t, region)}
      {isVolume && ` (${t.pdfWholesaleLabel})`}
    </>,
    <>
      <b>{isAu ? t.pdfHourlyRate : t.pdfStundenansatz}</b> {rate}{' '}
      {isAu ? t.pdfProHour : t.pdfProStunde}
    </>,
  ]
}
