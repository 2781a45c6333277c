import { computeBucketFigures } from '../bucketFigures'
import { computeDemontagePauschalTotal } from '../extras'
import { awToMoney } from '../regions/regions'
import { computeRoundedTotals, type RoundedTotals } from '../totalsCascade'
import type { RoundFn } from '../types'
import { numberOrZero, readNumber } from '../values'
import type { EstimateCalc, HailJobInput } from './estimateCalc'
import { createEmptyCalc, type HailTerms } from './hailTerms'
import { SWISS_TARIFF_RULES, type SwissTariffRules } from './swissTariffs'

/** The work of a tariff or flat-rate job, before it has a price. */
export type HailWork = {
  panelPrices: readonly number[]
  panelAW: number
  preparationAW: number
  demontageAW: number
  billsDemontageItems: boolean
}

/** Preparation entered by hand, if any. */
export function getPreparationOverride(payload: HailJobInput): number | undefined {
  const aw = readNumber(payload.preparationAWOverride)
  return aw === undefined ? undefined : Math.max(aw, 0)
}

/** The totals of a cascade as a calculation carries them. */
export function toCalcTotals(totals: RoundedTotals) {
  return {
    teileTotal: totals.roundedTeile,
    fremdleistungenTotal: totals.roundedFremdleistungen,
    nebenkostenTotal: totals.roundedNebenkosten,
    discount: totals.roundedDiscount,
    subtotal: totals.subtotalAfterDiscount,
    vat: totals.vat,
    grandTotal: totals.grandTotal,
    zwischentotalRounded: totals.zwischentotal,
    subtotalAfterDiscountRounded: totals.subtotalAfterDiscount,
    grandTotalRounded: totals.grandTotal,
    noDiscountTotalRounded: totals.noDiscountGrandTotal,
  }
}

/** Prices the work and rounds it to the totals. A flat rate takes the place of the panels. */
export function billHailWork(
  payload: HailJobInput,
  terms: HailTerms,
  work: HailWork,
  roundFn: RoundFn,
  rules: SwissTariffRules = SWISS_TARIFF_RULES,
): EstimateCalc {
  const { pauschalMode } = payload
  const { hourlyRate, demontageRate, discountPercent, vatPercent } = terms
  const pauschalAW = pauschalMode === 'AW' ? numberOrZero(payload.pauschalAW) : 0
  const pauschalCHF = pauschalMode === 'CHF' ? numberOrZero(payload.pauschalCHF) : 0

  const totalAW = (pauschalMode ? pauschalAW : work.panelAW) + work.preparationAW
  const laborCost = awToMoney(totalAW, hourlyRate) + pauschalCHF
  const consumables =
    readNumber(payload.consumablesOverride) ??
    Math.min(laborCost * rules.consumablesPercent, rules.consumablesMax)
  const demontagePauschalTotal = work.billsDemontageItems
    ? computeDemontagePauschalTotal(payload, roundFn)
    : 0
  const demontageLaborCost = awToMoney(work.demontageAW, demontageRate) + demontagePauschalTotal

  const totals = computeRoundedTotals({
    panelPrices: work.panelPrices,
    pauschalMode,
    pauschalAW,
    pauschalCHF,
    hourlyRate,
    preparationCost: awToMoney(work.preparationAW, hourlyRate),
    demontageLaborCost,
    consumables,
    discountPercent,
    vatFraction: vatPercent / 100,
    roundFn,
    ...computeBucketFigures(payload, roundFn),
  })
  // A key that is new to a spread object is slow to add after it; typing recalculates at every key.
  return {
    effectiveDemontageRate: demontageRate,
    demontagePauschalTotal,
    ...createEmptyCalc(terms),
    ...toCalcTotals(totals),
    totalAW,
    preparationAW: work.preparationAW,
    laborCost,
    consumables,
    demontageAW: work.demontageAW,
    demontageLaborCost,
  }
}
