import { grossBeforeDiscount, nonDiscountableExtrasGross } from './bucketFigures'
import { isParkingPayload } from './documentTypes'
import { round2 } from './money'
import { getMoneyRules } from './moneyRules'
import { calculateParkDamageForRecord } from './parking/parkDamage'
import { isRecordVatLiable, type RecordTaxContext } from './taxTreatment'
import { computeRoundedTotals } from './totalsCascade'
import type { Maybe, RecordInput } from './types'
import { numberOrZero, readNumber } from './values'

const DEFAULT_VAT_PERCENT = 8.1

/** Parking reports are priced anew from what was pinned on them; undefined for every other job. */
function priceParkReport(
  record: RecordInput,
  defaultVatRate: number,
  context: Maybe<RecordTaxContext>,
) {
  const payload = record.estimatePayload
  if (!payload || !isParkingPayload(payload)) return undefined
  const vatLiable = isRecordVatLiable(record, context)
  return calculateParkDamageForRecord(payload, { defaultVatRate, region: record.region, vatLiable })
}

function getStoredGross(record: RecordInput): number {
  return round2(numberOrZero(record.totalCHF))
}

/** The gross of a stored report. It is kept to the cent, in Switzerland too. */
export function getReportGross(
  record: RecordInput,
  defaultVatPercent = DEFAULT_VAT_PERCENT,
  context?: Maybe<RecordTaxContext>,
): number {
  return priceParkReport(record, defaultVatPercent, context)?.gross ?? getStoredGross(record)
}

/** Prices a subtotal that the caller has already rounded. */
function addVat(subtotal: number, vatPercent: number, record: RecordInput): number {
  return computeRoundedTotals({
    panelPrices: [],
    pauschalAW: 0,
    pauschalCHF: 0,
    hourlyRate: 0,
    preparationCost: 0,
    demontageLaborCost: 0,
    consumables: 0,
    discountPercent: 0,
    vatFraction: vatPercent / 100,
    roundFn: getMoneyRules(record, 'job').round,
    zwischentotalOverride: subtotal,
  }).noDiscountGrandTotal
}

/**
 * The gross that a stored job would have without its discount. The subtotal is that of a fresh
 * calculation, before discount; without it the stored total is grossed up.
 */
export function getEstimateGrossWithoutDiscount(
  record: RecordInput,
  defaultVatPercent = DEFAULT_VAT_PERCENT,
  subtotalOverride?: Maybe<number>,
  context?: Maybe<RecordTaxContext>,
): number {
  const payload = record.estimatePayload
  if (!payload) return getStoredGross(record)
  const parkReport = priceParkReport(record, defaultVatPercent, context)
  if (parkReport) return parkReport.noDiscountGross

  const vatPercent = readNumber(payload.mwstRateUsed) ?? defaultVatPercent
  if (subtotalOverride && subtotalOverride > 0) {
    return addVat(subtotalOverride, isRecordVatLiable(record, context) ? vatPercent : 0, record)
  }
  const gross = getStoredGross(record)
  const discount = numberOrZero(payload.discountUsed)
  if (discount <= 0 || discount >= 100) return gross
  const { round } = getMoneyRules(record, 'job')
  const extrasGross = nonDiscountableExtrasGross(payload, vatPercent, round)
  return grossBeforeDiscount(gross, discount, extrasGross, round)
}
