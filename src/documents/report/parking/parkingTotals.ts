/*
 * Lists the rows beneath a parking report in the order of the bill: the repair, the surcharges,
 * then subtotal, discount, VAT and gross. Repair rows depend on the mode and show the work next to
 * the money that came from it. Most figures are taken from the finished damage result; the dent
 * table sums and the surcharge amounts are worked out here with the rounding of the terms. These
 * rows explain the bill and don't feed back into its subtotal or gross.
 */
import { roundTogether } from '../../../engine/money'
import { calculateDentTableTotals } from '../../../engine/parking/dentTable'
import type { ParkDamageResult } from '../../../engine/parking/parkDamage'
import { listBilledSurcharges } from '../../../engine/parking/parkWork'
import {
  formatParkWork,
  formatShortParkWork,
  getParkWorkUnit,
  getTotalWorkLabel,
} from '../../../engine/parking/parkWorkText'
import type { Maybe } from '../../../engine/types'
import { numberOrZero } from '../../../engine/values'
import type { TextTable } from '../../../locales/types'
import { getSurchargeName, surchargeType } from '../../../records/jobs/surchargeNames'
import type { JobPayload } from '../../../records/types/estimate'
import type { ParkSurcharge } from '../../../records/types/parkingPayload'
import type { TotalsRow } from '../../page/Totals'
import { listDiscount, listVatAndGross } from '../billRows'
import type { JobReportContext } from '../jobReportModel'
import type { ParkTerms } from './parkTerms'

export const listParkingTotals = (
  context: JobReportContext,
  terms: ParkTerms,
  parking: ParkDamageResult,
): TotalsRow[] => [
  ...listRepair(context, terms, parking),
  ...listSurcharges(context, terms),
  ...listBill(context, parking),
]

/** The repair itself, with the work from which its price comes. */
function listRepair(
  { payload, texts: { t } }: JobReportContext,
  terms: ParkTerms,
  { totalAW, prepAw, itemsTotal }: ParkDamageResult,
): TotalsRow[] {
  const { mode, region } = terms
  // The total work serves twice: it is the figure of the row, and the label is chosen by it and
  // the region too.
  const writeWork = (awLabel: string): TotalsRow => ({
    label: getTotalWorkLabel(totalAW, region, t, awLabel),
    text: formatParkWork(totalAW, region),
  })
  // ITEMIZED adds no row because its prices already stand in the table, one for each damage.
  switch (mode) {
    case 'ITEMIZED':
      return []
    case 'FLAT':
      return [{ label: t.parkModePauschalpreis, amount: itemsTotal }]
    case 'DENT_TABLE':
      return listDentTable(payload, terms, t)
    case 'AW_BASED':
      return [writeWork(t.gesamtAW), { label: t.arbeit, amount: itemsTotal }]
    // BVAT and SMART end here, as would a mode without a case of its own; apart from SMART, all
    // get the BVAT label for labour.
    default: {
      // Shown as work without an amount, and left out when there is none, since labour below is a
      // single sum.
      const preparation = { label: t.parkBvatPrepTime, text: formatParkWork(prepAw, region) }
      return [
        ...(prepAw > 0 ? [preparation] : []),
        writeWork(t.parkBvatTotalAw),
        { label: mode === 'SMART' ? t.parkSmartLabour : t.parkBvatLabour, amount: itemsTotal },
      ]
    }
  }
}

function listDentTable(
  { parkDentItems, parkDentPanelRR, parkDentServices }: JobPayload,
  { parkDentTableSettings, round }: ParkTerms,
  t: TextTable,
): TotalsRow[] {
  // Without settings there is nothing to reckon with, so the repair has no rows.
  if (!parkDentTableSettings) return []
  const sums = calculateDentTableTotals(
    parkDentItems,
    parkDentPanelRR,
    parkDentServices,
    parkDentTableSettings,
    round,
  )
  const removal = { label: t.parkDentTableRrTotal, amount: sums.rrTotal }
  const services = { label: t.parkDentTableServicesHeading, amount: sums.servicesTotal }
  // The two optional rows have different tests. Removal is dropped when its sum is zero, but
  // services stay as soon as one line exists, even if the lines add up to zero.
  return [
    { label: t.parkDentTablePdrSubtotal, amount: sums.pdrSubtotal },
    ...(sums.rrTotal !== 0 ? [removal] : []),
    ...(sums.serviceLines.length > 0 ? [services] : []),
  ]
}

function listSurcharges(
  { payload, texts: { t } }: JobReportContext,
  { mode, region, round }: ParkTerms,
): TotalsRow[] {
  // A dent table bills its extras as services, which are already listed with the repair.
  if (mode === 'DENT_TABLE') return []
  const surcharges = listBilledSurcharges<ParkSurcharge>(payload.parkSurcharges, mode)
  const prices = surcharges.map(({ priceCHF }) => numberOrZero(priceCHF))
  // Labels and amounts are matched by index, so both must come from the same filtered list.
  // Rounding takes the whole list in one call.
  const amounts = roundTogether(prices, round)
  return surcharges.map((surcharge, index) => ({
    label: writeSurcharge(surcharge, region, t),
    amount: amounts[index] ?? 0,
  }))
}

/** With what it was reckoned from. */
function writeSurcharge(surcharge: ParkSurcharge, region: Maybe<string>, t: TextTable): string {
  const { inputMode } = surcharge
  const days = numberOrZero(surcharge.days)
  const percent = numberOrZero(surcharge.percent)
  const aw = numberOrZero(surcharge.awValue)
  const isRental = surchargeType(surcharge) === 'Ersatzwagen'
  // Each part that doesn't apply is false and is filtered out before joining. A rental car for 3
  // days, entered as 10 percent, reads as its name, then the days in brackets, then (10%); the
  // same 3 days on another type are not shown. Days and input mode are tested apart, so both can
  // appear.
  return [
    getSurchargeName(surcharge, t),
    isRental && days > 0 && `(${days} ${days === 1 ? t.tag : t.tage})`,
    inputMode === 'PERCENT' && percent > 0 && `(${percent}%)`,
    inputMode === 'AW' &&
      aw > 0 &&
      `(${formatShortParkWork(aw, region)} ${getParkWorkUnit(region)})`,
  ]
    .filter(Boolean)
    .join(' ')
}

function listBill(context: JobReportContext, parking: ParkDamageResult): TotalsRow[] {
  const { t } = context.texts
  const { zwischentotal, roundedDiscount, afterDiscount, vat, gross } = parking
  // Whether there are discount rows also decides on the second subtotal, which would have nothing
  // to add without them.
  const discount = listDiscount(context, roundedDiscount)
  // Label keys and figures cross here: zwischentotal, the sum before the discount, stands under
  // t.total, while t.zwischentotal labels the sum after it.
  return [
    { label: t.total, amount: zwischentotal, tone: 'subtotal' },
    ...discount,
    ...(discount.length > 0
      ? [{ label: t.zwischentotal, amount: afterDiscount, tone: 'subtotal' } as const]
      : []),
    ...listVatAndGross(context, vat, gross),
  ]
}
