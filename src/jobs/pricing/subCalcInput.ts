/*
 * Translates the result of whichever engine priced a job into one common set of figures, from
 * which a subcontractor's pay is worked out. The first engine result found in the totals picks its
 * translator, and the payload adds what the result doesn't tell, such as which extras are
 * discounted or which hours were typed in. The customer's discount is put on top at the end, from
 * the pinned value. Work units keep the size that their tariff gives them, so awPerHour has to go
 * along wherever a unit is an hour.
 */
import {
  fremdleistungenRabattApplicable,
  nebenkostenRabattApplicable,
  teileRabattApplicable,
} from '../../engine/extras'
import type { AustrianEstimateResult } from '../../engine/hail/austrianEngine'
import { type BvatEstimateResult, summarizeBvatExtras } from '../../engine/hail/bvatEngine'
import type { EstimateCalc } from '../../engine/hail/estimateCalc'
import { summarizeUpexExtras, type UpexEstimateResult } from '../../engine/hail/upexEngine'
import { round2, roundChf } from '../../engine/money'
import type { ParkDamageResult } from '../../engine/parking/parkDamage'
import { sum } from '../../engine/sum'
import { asList, numberOrZero } from '../../engine/values'
import { sumParkDamageAw } from '../../records/subPayment/parkingFigures'
import type { JobPayload } from '../../records/types/estimate'
import type { SubCalcInput } from '../../records/types/paymentModel'
import type { JobTotals } from './jobTotals'

/**
 * Fixed for the preparation of the Swiss calculation, but only a fallback for BVAT, which can pin
 * a divider of its own.
 */
const DEFAULT_AW_PER_HOUR = 10

const discountsOf = (payload: JobPayload) => ({
  teileDiscounted: teileRabattApplicable(payload),
  fremdleistungenDiscounted: fremdleistungenRabattApplicable(payload),
  nebenkostenDiscounted: nebenkostenRabattApplicable(payload),
})

/**
 * Modes that yield no work units report 0, and then the units of the damage items are summed
 * instead. Dismantling and consumables are set to 0 rather than left out.
 */
const fromParking = (parking: ParkDamageResult, payload: JobPayload): SubCalcInput => ({
  totalAW: parking.totalAW || sumParkDamageAw(payload),
  demontageAW: 0,
  consumables: 0,
  consumablesNet: 0,
  subtotalAfterDiscountRounded: parking.afterDiscount,
  surchargesTotal: parking.surchargesTotal,
  preparationAW: parking.prepAw,
  preparationCost: parking.prepCost,
})

/** Australian jobs are priced by hand: those by the hour have hours in place of work units, others none. */
function readTypedHours({
  hailPricingMode,
  flatUnit,
  flatHours,
  panels,
  hailRnRItems,
}: JobPayload): Partial<SubCalcInput> {
  // A flat job of 4 hours gives 4 units and no dismantling. By panel, 3.5 hours on the roof and 2
  // on the headliner stay apart as totalAW 3.5 and demontageAW 2. Missing hours count as 0.
  const isOfVehicle = hailPricingMode === 'FLAT' && flatUnit === 'HOURS'
  // The empty result matters: spread over the figures of the calculation, it leaves them as they
  // are.
  if (!isOfVehicle && hailPricingMode !== 'MANUAL_HOURS') return {}
  return {
    awPerHour: 1,
    totalAW: isOfVehicle
      ? numberOrZero(flatHours)
      : sum(asList(panels).map(({ manualHours }) => numberOrZero(manualHours))),
    demontageAW: isOfVehicle
      ? 0
      : sum(asList(hailRnRItems).map(({ hours }) => numberOrZero(hours))),
  }
}

/**
 * The typed hours have to be spread last, as they replace totalAW and demontageAW and set the unit
 * to an hour. Preparation is turned into money here: 5 units at a rate of 190 are 5 / 10 * 190 =
 * 95.
 */
const fromSwiss = (calc: EstimateCalc, payload: JobPayload): SubCalcInput => ({
  totalAW: calc.totalAW,
  demontageAW: calc.demontageAW,
  consumables: calc.consumables,
  consumablesNet: calc.consumables,
  laborCost: calc.laborCost,
  demontageLaborCost: calc.demontageLaborCost,
  subtotalAfterDiscountRounded: calc.subtotalAfterDiscountRounded,
  preparationAW: calc.preparationAW,
  preparationCost: roundChf((calc.preparationAW / DEFAULT_AW_PER_HOUR) * calc.effectiveHourlyRate),
  teileNet: calc.teileTotal,
  fremdleistungenNet: calc.fremdleistungenTotal,
  nebenkostenNet: calc.nebenkostenTotal,
  demontagePauschalNet: calc.demontagePauschalTotal ?? 0,
  ...discountsOf(payload),
  ...readTypedHours(payload),
})

/** The units are hours here. */
const fromAustrian = (austrian: AustrianEstimateResult, payload: JobPayload): SubCalcInput => ({
  totalAW: austrian.totalPanelAW,
  demontageAW: austrian.totalDemontageAW,
  awPerHour: 1,
  totalPanelAW: austrian.totalPanelAW,
  totalDemontageAW: austrian.totalDemontageAW,
  atLaborCost: austrian.laborCost,
  kleinmaterialAmount: austrian.kleinmaterialAmount,
  consumablesNet: austrian.kleinmaterialAmount,
  netAfterDiscount: austrian.netAfterDiscount,
  subtotalAfterDiscountRounded: round2(austrian.netAfterDiscount),
  preparationCost: austrian.vorrichtenCost,
  teileNet: austrian.teileTotal,
  fremdleistungenNet: austrian.fremdleistungenTotal,
  nebenkostenNet: austrian.nebenkostenTotal,
  demontagePauschalNet: austrian.demontagePauschalTotal,
  ...discountsOf(payload),
})

function fromBvat(bvat: BvatEstimateResult, { pins }: JobTotals, payload: JobPayload) {
  const { totals, flatRates, netAfterDiscount } = bvat
  // A flat figure covers the setup, which then is no part of it that could be taken off.
  const preparationAW = payload.pauschalMode ? 0 : flatRates.setupAW
  // A divider of 0 counts as missing, which also keeps the division below finite. With 12 units to
  // the hour and a rate of 139, a setup of 6 units costs 69.5.
  const unitsPerHour = numberOrZero(pins.bvatMoneyDivider) || DEFAULT_AW_PER_HOUR
  return {
    totalAW: totals.totalAW,
    panelRepairAW: totals.panelRepairAW,
    laborNet: totals.laborNet,
    materialNet: totals.materialNet,
    totalNet: totals.totalNet,
    subtotalAfterDiscountRounded: round2(netAfterDiscount),
    preparationAW,
    preparationCost: (preparationAW / unitsPerHour) * numberOrZero(pins.hourlyRateUsed),
    consumablesNet: totals.materialNet,
    ...summarizeBvatExtras(bvat),
  } satisfies SubCalcInput
}

/**
 * This tariff passes on no setup and no material, so there is nothing of either to take off or to
 * share.
 */
const fromUpex = (upex: UpexEstimateResult): SubCalcInput => ({
  totalAW: upex.totals.totalUT,
  panelRepairAW: upex.totals.panelRepairUT,
  laborNet: upex.totals.laborNet,
  materialNet: 0,
  totalNet: upex.totals.totalNet,
  subtotalAfterDiscountRounded: round2(upex.netAfterDiscount),
  preparationAW: 0,
  preparationCost: 0,
  consumablesNet: 0,
  ...summarizeUpexExtras(upex),
})

/**
 * The order decides: parking comes before any tariff, and calc is read only if no other result is
 * there. Without a result it returns undefined.
 */
function readFigures(totals: JobTotals, payload: JobPayload): SubCalcInput | undefined {
  const { parking, calc, austrian, bvat, upex } = totals
  if (parking) return fromParking(parking, payload)
  if (austrian) return fromAustrian(austrian, payload)
  if (bvat) return fromBvat(bvat, totals, payload)
  if (upex) return fromUpex(upex)
  return calc && fromSwiss(calc, payload)
}

/** The figures of a priced job to which the terms of a subcontractor are applied. */
export function getSubCalcInput(totals: JobTotals, payload: JobPayload): SubCalcInput {
  const figures = readFigures(totals, payload)
  // An unpriced job still gets a subtotal, of 0, so callers needn't handle a missing input.
  if (!figures) return { subtotalAfterDiscountRounded: 0 }
  // Read from the pins and not from the payload, so it is the discount that the totals were priced
  // with. List tariffs carry it under a second name as well; for the others that key stays absent.
  const discount = numberOrZero(totals.pins.discountUsed)
  const isList = Boolean(totals.bvat || totals.upex)
  return {
    ...figures,
    customerDiscountPercent: discount,
    ...(isList && { bvatDiscountPercent: discount }),
  }
}
