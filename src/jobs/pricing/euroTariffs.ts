/*
 * Prices hail jobs under three tariffs and returns for each the engine's result, the total and the
 * pins. VAT, hourly rate and discount are settled first, and the same values go into both the
 * engine and the pins, so that a stored job can be priced again on the same terms. When an engine
 * throws, the error is logged and result and total stay undefined, but the pins are still
 * returned.
 */
import { calculateAustrianEstimate } from '../../engine/hail/austrianEngine'
import { calculateBvatEstimate } from '../../engine/hail/bvatEngine'
import { calculateUpexEstimate } from '../../engine/hail/upexEngine'
import { round2 } from '../../engine/money'
import { getEffectiveHourlyRate } from '../../engine/rates'
import { getDemontageRate } from '../../engine/regions/regionDefaults'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { positiveRate, readNumber } from '../../engine/values'
import type { JobPayload } from '../../records/types/estimate'
import { getHailPins } from './hailPins'
import type { JobTotals } from './jobTotals'
import type { PricingContext } from './pricingContext'
import { isVatDue } from './vat'

/**
 * Last resort, when neither the job nor the settings have a positive rate.
 */
const AUSTRIAN_VAT_RATE = 20
const BELGIAN_VAT_RATE = 21
/** Work units to the hour. */
const DEFAULT_DIVIDER = 10

/** One broken entry must neither blank the screen nor keep the others from being saved. */
function tryToPrice<Result>(tariff: string, price: () => Result) {
  try {
    return price()
  } catch (failure) {
    console.error(`${tariff} total computation for record failed:`, failure)
    return undefined
  }
}

/** A rate of 0 on the job counts as none, here as in the documents. */
function getTerms(job: JobPayload, context: PricingContext, vatPercent: number) {
  const { rateCustomer, settings } = context
  return {
    mwstRateUsed: isVatDue(context) ? (positiveRate(job.mwstRateUsed) ?? vatPercent) : 0,
    hourlyRateUsed: getEffectiveHourlyRate(job, rateCustomer, settings),
    discountUsed: readNumber(job.discountUsed) ?? readNumber(rateCustomer?.standardrabatt) ?? 0,
  }
}

export function priceAustrianJob(job: JobPayload, context: PricingContext): JobTotals {
  const { rateCustomer, settings } = context
  // A rate of 0 in the settings is passed over here, while `getListInput` lets it stand: with none
  // on the job, the first gives 20 and the second 0.
  const terms = getTerms(job, context, positiveRate(settings.vatRate) ?? AUSTRIAN_VAT_RATE)
  const austrian = tryToPrice('Austrian', () =>
    calculateAustrianEstimate({ ...job, ...terms }, settings, rateCustomer),
  )
  // Undefined when the engine threw. Without VAT this rounded net becomes the total in place of
  // the engine's gross.
  const net = austrian && round2(austrian.netAfterDiscount)
  return {
    austrian,
    total: terms.mwstRateUsed > 0 ? austrian?.gross : net,
    pins: {
      ...getHailPins(job, context),
      ...terms,
      kleinmaterialPercent: austrian?.kleinmaterialPercent,
    },
  }
}

/** What both lists of work units are calculated with. */
function getListInput(job: JobPayload, context: PricingContext, defaultVatPercent: number) {
  const { rateCustomer, settings } = context
  const terms = getTerms(job, context, readNumber(settings.vatRate) ?? defaultVatPercent)
  const awRate = terms.hourlyRateUsed
  // The two engines take VAT as a fraction but the discount as a percentage: 21 becomes 0.21,
  // while a discount of 7.5 stays 7.5.
  const input = {
    estimate: job,
    awRate,
    vatFraction: terms.mwstRateUsed / 100,
    discountPercent: terms.discountUsed,
    demontageRate: getDemontageRate(job, rateCustomer, settings, awRate),
  }
  return { input, pins: { ...getHailPins(job, context), ...terms } }
}

export function priceBvatJob(job: JobPayload, context: PricingContext): JobTotals {
  // `||` instead of `??` also passes over a 0, so the divider can't be 0. The one value then
  // serves as both dividers, in the engine and in the pins.
  const divider =
    job.divider || job.bvatMoneyDivider || context.settings.defaultDivider || DEFAULT_DIVIDER
  const { input, pins } = getListInput(job, context, getDefaultVatRate(context.settings.region))
  const bvat = tryToPrice('BVAT', () =>
    calculateBvatEstimate({ ...input, divider, moneyDivider: divider }),
  )
  return {
    bvat,
    total: bvat?.grossAfterDiscount,
    pins: { ...pins, divider, bvatMoneyDivider: divider },
  }
}

export function priceUpexJob(job: JobPayload, context: PricingContext): JobTotals {
  const { input, pins } = getListInput(job, context, BELGIAN_VAT_RATE)
  const upex = tryToPrice('UPEX', () => calculateUpexEstimate(input))
  return { upex, total: upex?.grossAfterDiscount, pins }
}
