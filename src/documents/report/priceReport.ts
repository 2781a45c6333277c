import { isManualHailMode } from '../../engine/hail/hailPricingModes'
import type { Maybe } from '../../engine/types'
import { numberOrZero } from '../../engine/values'
import { computeJobTotals } from '../../jobs/computeJobTotals'
import type { JobTotals } from '../../jobs/pricing/jobTotals'
import type { TranslationSet } from '../../locales/types'
import type { CustomerRecord } from '../../records/types/customer'
import type { CustomerSnapshot, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'

export type ReportPricing = {
  customer: Maybe<CustomerSnapshot>
  /** Whose own rates and discount apply: nobody's where a principal is billed. */
  rateCustomer: Maybe<CustomerRecord>
  /** The issuer's, in the language of the document. */
  settings: AppSettings
  ownSettings: AppSettings
  texts: TranslationSet
  /** The customer's report shows the discount, the insurer's has none. */
  withDiscount: boolean
}

type PriceJob = (payload: JobPayload) => JobTotals

/** All labour at another rate. What was calculated from the labour keeps its amount. */
function changeRate(payload: JobPayload, rate: number, price: PriceJob): JobPayload {
  const { calc, austrian } = price(payload)
  const repriced = { ...payload, hourlyRateUsed: rate, demontageRateUsed: null }
  if (calc) return { ...repriced, consumablesOverride: calc.consumables }
  const labour = price(repriced).austrian?.laborCost
  const material = austrian?.kleinmaterialAmount
  return { ...repriced, kleinmaterialPercent: labour && material ? (material / labour) * 100 : 0 }
}

/** The very figures of the editor and of the stored total, in the variant that is printed. */
export function priceReport(entries: JobPayload, input: ReportPricing, hourlyRate?: number) {
  const { customer, rateCustomer, settings, ownSettings, texts, withDiscount } = input
  const price: PriceJob = (payload) =>
    computeJobTotals(payload, {
      customer: customer ?? undefined,
      rateCustomer: rateCustomer ?? undefined,
      unlistedCustomer: undefined,
      settings,
      ownSettings,
      texts: texts.t,
      isStored: true,
    })
  const isRepriced = hourlyRate && !isManualHailMode(entries.hailPricingMode)
  const payload = isRepriced ? changeRate(entries, hourlyRate, price) : entries
  const totals = price(payload)
  const hasDiscount = numberOrZero(totals.pins.discountUsed) > 0
  const isWhole = withDiscount || !hasDiscount
  return {
    hasDiscount,
    totals: isWhole ? totals : price({ ...payload, discountUsed: 0, parkDiscountPercent: 0 }),
  }
}
