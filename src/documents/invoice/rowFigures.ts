/*
 * Explains the amount of a billed job by work units, rates, flat rates, extra costs and discount.
 * Parking damage is calculated directly, while hail is priced as a stored job and handed to the
 * function of the tariff that gave a result. These functions bring differently named results into
 * one shape through the shared helpers at the end. The figures follow the rounding and units of
 * the job's report, so that both papers tell the same numbers.
 */
import { type BucketFigures, computeBucketFigures } from '../../engine/bucketFigures'
import { isParkingPayload } from '../../engine/documentTypes'
import type { AustrianEstimateResult } from '../../engine/hail/austrianEngine'
import type { BvatEstimateResult } from '../../engine/hail/bvatEngine'
import type { EstimateCalc } from '../../engine/hail/estimateCalc'
import { type ExtrasNets, getPauschal } from '../../engine/hail/euroTariff'
import { isManualHailMode } from '../../engine/hail/hailPricingModes'
import type { UpexEstimateResult } from '../../engine/hail/upexEngine'
import { round2 } from '../../engine/money'
import { getMoneyRules } from '../../engine/moneyRules'
import { calculateParkDamageForRecord } from '../../engine/parking/parkDamage'
import { readsParkHours } from '../../engine/parking/parkWorkText'
import { getDefaultParkingRate } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import type { RoundFn } from '../../engine/types'
import { numberOrZero, positiveRate, readNumber } from '../../engine/values'
import type { JobTotals } from '../../jobs/pricing/jobTotals'
import { type BillingContext, priceStoredJob } from '../../jobs/pricing/priceStoredJob'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { InvoiceRowFigures } from '../../records/types/invoice'
import { patchFields } from '../../utils/patchFields'
import { getAustrianSums } from '../report/hail/hailFigures'

/** How the amount of a job came about. A job that can't be calculated has no figures. */
export function computeInvoiceRowFigures(
  job: EstimateRecord,
  context: BillingContext,
): InvoiceRowFigures {
  const payload = job.estimatePayload
  if (!payload) return {}
  // A failure while pricing is logged and ends in the same empty object as a job without payload,
  // so the caller gets an invoice row either way.
  try {
    const figures = isParkingPayload(payload)
      ? parkingFigures(payload, job.region || context.userSettings.region)
      : hailFigures(job, payload, context)
    return patchFields<InvoiceRowFigures>({}, figures)
  } catch (failure) {
    console.error('An invoice line goes without its figures:', failure)
    return {}
  }
}

function parkingFigures(payload: JobPayload, region: string | undefined): InvoiceRowFigures {
  const parking = calculateParkDamageForRecord(payload, { region, vatLiable: false })
  // As its report does: in Austria, 15 work units at the rate of an hour would read as ten times the work.
  const isInHours = readsParkHours(region)
  // 15 units become 1.5 with the unit Std in Austria and stay 15 with AW elsewhere; number and
  // unit hang on the same flag and must change together. The rate is the job's own, or else the
  // default of the region.
  return {
    ausbeulAW: positiveRate(isInHours ? parking.totalAW / 10 : parking.totalAW),
    hourlyRate: positiveRate(readNumber(payload.parkAnsatz)) ?? getDefaultParkingRate(region),
    awUnit: isInHours ? 'Std' : 'AW',
    ...discountFields(numberOrZero(payload.parkDiscountPercent), parking.roundedDiscount),
  }
}

/**
 * Prices the job once and passes the result on. The Swiss calculation is read after the three
 * other tariffs have been ruled out, and without a result there are no figures.
 */
function hailFigures(
  job: EstimateRecord,
  payload: JobPayload,
  context: BillingContext,
): InvoiceRowFigures {
  const totals = priceStoredJob(job, payload, context)
  const { pins, calc, austrian, bvat, upex } = totals
  if (totals.total === undefined) return {}
  // The German and Belgian functions get rate and discount from the pinned terms; the Austrian and
  // Swiss ones read them from their own results.
  const rate = numberOrZero(pins.hourlyRateUsed)
  const percent = numberOrZero(pins.discountUsed)
  if (bvat) return bvatFigures(bvat, payload, rate, percent, pins.bvatMoneyDivider)
  if (upex) return upexFigures(upex, payload, rate, percent)
  if (austrian) return austrianFigures(austrian, payload, totals)
  // The rounding of the job is handed over because the consumables still have to be rounded as the
  // report does it.
  return calc ? swissFigures(calc, payload, getMoneyRules(job, 'job').round) : {}
}

function bvatFigures(
  bvat: BvatEstimateResult,
  payload: JobPayload,
  rate: number,
  percent: number,
  awPerHour: number | undefined,
): InvoiceRowFigures {
  const { totals, flatRates } = bvat
  // The order here is the order of the extras in the result. Entries without work units are
  // dropped later, so a job with setup, finish and transfer keeps three of the five.
  const flat = [
    { key: 'flatRate.setup', aw: flatRates.setupAW },
    { key: 'flatRate.finish', aw: flatRates.finishAW, count: flatRates.finishPanelCount },
    { key: 'flatRate.overreach', aw: flatRates.overreachAW },
    { key: 'flatRate.cavity', aw: flatRates.cavityProtectionAW },
    { key: 'flatRate.transfer', aw: flatRates.transferAW },
  ]
  // A flat figure replaces the counted work, so the flat rates are left out beside it; spreading
  // the false of that condition adds no field.
  return {
    ...workFields(totals.panelRepairAW, totals.demontageAW, rate, totals.demontageRate),
    demontagePauschal: positiveRate(totals.demontagePauschalNet),
    consumables: positiveRate(totals.materialNet),
    awUnit: 'AW',
    awPerHour,
    ...(!getPauschal(payload) && flatRateExtras(flat)),
    ...bucketFields(bucketsOf(bvat), bvat.discountAmount > 0),
    ...discountFields(percent, bvat.discountAmount),
  }
}

function upexFigures(
  upex: UpexEstimateResult,
  payload: JobPayload,
  rate: number,
  percent: number,
): InvoiceRowFigures {
  const { totals } = upex
  // Counted work is in units of the grid, a flat figure in AW. No number of units per hour is
  // given, so the rate is printed without that conversion.
  return {
    ...workFields(totals.panelRepairUT, totals.demontageUT, rate, totals.demontageRate),
    demontagePauschal: positiveRate(totals.demontagePauschalNet),
    awUnit: getPauschal(payload) ? 'AW' : 'UT',
    ...bucketFields(bucketsOf(upex), percent > 0),
    ...discountFields(percent, upex.discountAmount),
  }
}

function austrianFigures(
  result: AustrianEstimateResult,
  payload: JobPayload,
  totals: JobTotals,
): InvoiceRowFigures {
  const { totalPanelAW, totalDemontageAW, ansatz, demontageAnsatz } = result
  // The discount is the gap between the two sums of the report, not the percentage worked out
  // again: 1508.58 less 1357.72 gives 150.86.
  const { subtotal, net } = getAustrianSums(result, totals)
  const discountAmount = subtotal - net
  return {
    ...workFields(totalPanelAW, totalDemontageAW, ansatz, demontageAnsatz),
    demontagePauschal: positiveRate(result.demontagePauschalTotal),
    consumables: positiveRate(result.kleinmaterialAmount),
    awUnit: 'Std',
    ...flatRateExtras([{ key: 'vorrichten', aw: result.vorrichtenStd }]),
    ...bucketFields(computeBucketFigures(payload, round2), discountAmount > 0),
    ...discountFields(result.discountPercent, discountAmount),
  }
}

/** Work by the Swiss tariffs, at a flat rate, or priced by hand as in Australia. */
function swissFigures(calc: EstimateCalc, payload: JobPayload, round: RoundFn): InvoiceRowFigures {
  const { effectiveHourlyRate, effectiveDemontageRate, demontageAW } = calc
  const { hailPricingMode, flatUnit } = payload
  const isManual = isManualHailMode(hailPricingMode)
  // Decides whether a job priced by hand may tell its rates: work entered in hours has them, a
  // plain price has not.
  const isByHours =
    hailPricingMode === 'MANUAL_HOURS' || (hailPricingMode === 'FLAT' && flatUnit === 'HOURS')
  // A flat figure may still be in the payload of a job priced by hand. Passing undefined keeps it
  // from being counted as work.
  const work = workFields(
    countSwissUnits(calc, isManual ? undefined : payload),
    demontageAW,
    effectiveHourlyRate,
    effectiveDemontageRate,
  )
  const { zwischentotalRounded, subtotalAfterDiscountRounded } = calc
  // Taken from the two rounded sums so that the printed lines add up: 597.25 less 537.50 is 59.75,
  // while 10% would be 59.725.
  const discount = zwischentotalRounded - subtotalAfterDiscountRounded
  // The order of the spreads matters: the undefined fields must follow the work fields to take
  // back the kind of rate and, for a plain price, both rates. In the same way the totals of the
  // calculation replace those computed from the payload, whose discountable flags remain.
  return {
    ...work,
    ...(isManual && { rateKind: undefined }),
    ...(isManual && !isByHours && { hourlyRate: undefined, demontageRate: undefined }),
    demontagePauschal: positiveRate(calc.demontagePauschalTotal),
    consumables: positiveRate(round(calc.consumables)),
    awUnit: 'AW',
    awPerHour: 10,
    ...bucketFields({ ...computeBucketFigures(payload, round2), ...totalsOf(calc) }, discount > 0),
    ...discountFields(calc.discountPercent, discount),
  }
}

/** As the report prints them, row by row. */
function countSwissUnits(
  { breakdown, preparationAW }: EstimateCalc,
  flat: Pick<JobPayload, 'pauschalMode' | 'pauschalAW'> | undefined,
) {
  const preparation = round2(preparationAW)
  // The flat units take the place of the counted rows, but preparation is still added. With a flat
  // price, preparation is what remains to be counted.
  if (flat?.pauschalMode === 'AW') return numberOrZero(flat.pauschalAW) + preparation
  if (flat?.pauschalMode === 'CHF') return preparation
  // Rows are rounded before they are added: two rows of 3.334 print as 3.33 and give 6.66, where
  // rounding the sum alone would give 6.67.
  return round2(sum(breakdown.map(({ aw }) => round2(aw))) + preparation)
}

/** A rate for removal is told only where there was any, and at another rate. */
function workFields(
  repair: number,
  demontage: number,
  rate: number,
  demontageRate: number | undefined,
): InvoiceRowFigures {
  // The kind names the rate as that of the repair. Parking damage sets none and gets the general
  // label for an hourly rate.
  return {
    ausbeulAW: positiveRate(repair),
    demontageAW: positiveRate(demontage),
    hourlyRate: positiveRate(rate),
    rateKind: 'ausbeul',
    demontageRate:
      demontage > 0 && demontageRate !== rate ? positiveRate(demontageRate) : undefined,
  }
}

function flatRateExtras(
  flatRates: readonly { key: string; aw: number; count?: number }[],
): InvoiceRowFigures {
  const extras = flatRates
    .filter(({ aw }) => aw > 0)
    .map(({ key, aw, count = 0 }) => ({ key, aw, ...(count > 0 && { count }) }))
  // Without entries the field is absent rather than an empty list.
  return extras.length > 0 ? { extras } : {}
}

const totalsOf = ({ teileTotal, fremdleistungenTotal, nebenkostenTotal }: EstimateCalc) => ({
  teileTotal,
  fremdleistungenTotal,
  nebenkostenTotal,
})

/**
 * Renames the net sums of the German and Belgian results to the names the other tariffs use, so
 * that one function can read them.
 */
const bucketsOf = (extras: ExtrasNets): Required<BucketFigures> => ({
  teileTotal: extras.teileNet,
  teileDiscountable: extras.teileDiscountable,
  fremdleistungenTotal: extras.fremdleistungenNet,
  fremdleistungenDiscountable: extras.fremdleistungenDiscountable,
  nebenkostenTotal: extras.nebenkostenNet,
  nebenkostenDiscountable: extras.nebenkostenDiscountable,
})

function bucketFields(buckets: Required<BucketFigures>, hasDiscount: boolean): InvoiceRowFigures {
  const { teileTotal, fremdleistungenTotal, nebenkostenTotal } = buckets
  // True needs a discount, a cost above zero and a cost the discount does not cover. Otherwise the
  // flag is undefined, not false, so that nothing is said of costs that don't exist.
  const isLeftOut = (total: number, isDiscountable: boolean) =>
    (hasDiscount && total > 0 && !isDiscountable) || undefined
  return {
    teile: positiveRate(teileTotal),
    fremdleistungen: positiveRate(fremdleistungenTotal),
    nebenkosten: positiveRate(nebenkostenTotal),
    discountExclTeile: isLeftOut(teileTotal, buckets.teileDiscountable),
    discountExclFremd: isLeftOut(fremdleistungenTotal, buckets.fremdleistungenDiscountable),
    discountExclNebenkosten: isLeftOut(nebenkostenTotal, buckets.nebenkostenDiscountable),
  }
}

/**
 * Amount and percentage stand or fall together. The sign of the amount doesn't matter, and
 * rounding comes first, so a leftover of 0.004 from a subtraction counts as no discount.
 */
function discountFields(percent: number, amount: number): InvoiceRowFigures {
  const discountAmount = positiveRate(round2(Math.abs(amount)))
  return discountAmount ? { discountAmount, discountPercent: positiveRate(percent) } : {}
}
