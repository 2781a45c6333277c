import { CURRENCY_FORMAT_EUR } from './currencies'
import { isParkingPayload } from './documentTypes'
import { isManualHailMode } from './hail/hailPricingModes'
import {
  getParkRoundFn,
  getRegionRoundFn,
  getRoundFnForCurrency,
  getRoundFnForEstimate,
  round2,
  roundChf,
} from './money'
import type { ParkJobInput } from './parking/parkWork'
import { getDispatchModel } from './profiles'
import { getRegionCurrency } from './regions/regions'
import { getTaxRegion } from './taxTreatment'
import type { CurrencyFormat, JobInput, Maybe, RecordInput, RoundFn } from './types'

/** A stored job, or an open one as it will be stored. */
export type BilledJob = Pick<RecordInput, 'region' | 'currencyOverride'> & {
  estimatePayload?: Maybe<JobInput & Pick<ParkJobInput, 'parkCurrencyCode'>>
}

/**
 * What an amount is for, since that decides how it is rounded:
 * - `job`: the price of the job in editor, save, list and report. Each tariff was published with its
 *   own rounding, and only by that do the lines add up to the stored total.
 * - `invoice`: what somebody pays, in the coins that the currency has.
 *
 * A subcontractor is paid in the currency of his terms, which is not that of the job: `roundMoney`.
 */
export type MoneyPurpose = 'job' | 'invoice'

export type MoneyRules = { currency: CurrencyFormat; round: RoundFn }

/** The one answer to how the money of a job is written and rounded. */
export function getMoneyRules(job: BilledJob, purpose: MoneyPurpose): MoneyRules {
  const override = getForcedCurrency(job)
  return {
    currency: override ?? getRegionCurrency(job.region),
    round: purpose === 'job' ? getJobRoundFn(job) : getInvoiceRoundFn(job, override),
  }
}

/** The currency where it isn't that of the region: the German list counts in euros everywhere. */
export function getForcedCurrency({
  currencyOverride,
  estimatePayload,
}: BilledJob): CurrencyFormat | undefined {
  if (currencyOverride?.code) return currencyOverride
  const isBvat = getDispatchModel(estimatePayload?.profileId) === 'bvat'
  return isBvat && !isParkingPayload(estimatePayload) ? CURRENCY_FORMAT_EUR : undefined
}

function getJobRoundFn({ region, estimatePayload: payload }: BilledJob): RoundFn {
  if (isParkingPayload(payload)) return getParkRoundFn(payload?.parkCurrencyCode, region)
  return getHailRoundFn(payload, region)
}

/** The Swiss tables are in francs and round so in every currency; a flat rate has no table. */
function getHailRoundFn(payload: Maybe<JobInput>, region: Maybe<string>): RoundFn {
  const model = getDispatchModel(payload?.profileId)
  // Australian prices are typed, not read from the table that the job names.
  if (isManualHailMode(payload?.hailPricingMode)) return round2
  if (model === 'pauschal') return getRegionRoundFn(getTaxRegion(payload, region))
  return model === 'swiss' ? roundChf : round2
}

/** Jobs from before there were regions have only their tariff to go by. */
function getInvoiceRoundFn(job: BilledJob, override: CurrencyFormat | undefined): RoundFn {
  if (!override && !job.region) return getRoundFnForEstimate(job)
  return getRoundFnForCurrency(override?.code, job.region)
}
