import { calculateEstimate } from '../engine/hail/calculateEstimate'
import { HAIL_PROFILES } from '../engine/hail/swissTariffs'
import { getDispatchModel } from '../engine/profiles'
import { isPauschalProfile } from '../engine/regions/regionDefaults'
import { ownEntry } from '../engine/values'
import { findRaisedRates } from '../records/pricingUnit'
import type { JobPayload } from '../records/types/estimate'
import { priceAustrianJob, priceBvatJob, priceUpexJob } from './pricing/euroTariffs'
import { getHailPins } from './pricing/hailPins'
import type { JobTotals } from './pricing/jobTotals'
import { priceParkingJob } from './pricing/parkingJobs'
import type { PricingContext } from './pricing/pricingContext'
import { isVatDue, settleVatRate } from './pricing/vat'

/**
 * The one place that prices a job, for the screen as for the save. Whoever has typed what a work unit
 * costs sees the price that the job has once it is read again.
 */
export function computeJobTotals(payload: JobPayload, context: PricingContext): JobTotals {
  const totals = priceByTariff(payload, context)
  const raised = findRaisedRates(totals.pins, context.settings.region)
  const isRaised = Object.keys(raised).length > 0
  return isRaised ? priceByTariff({ ...payload, ...raised }, context) : totals
}

function priceByTariff(payload: JobPayload, context: PricingContext): JobTotals {
  const job = settleVatRate(payload, context)
  if (job.jobType === 'PARKSCHADEN') return priceParkingJob(job, context)
  switch (getDispatchModel(job.profileId)) {
    case 'austrian':
      return priceAustrianJob(job, context)
    case 'bvat':
      return priceBvatJob(job, context)
    case 'upex':
      return priceUpexJob(job, context)
    default:
      return priceSwissJob(job, context)
  }
}

function priceSwissJob(job: JobPayload, context: PricingContext): JobTotals {
  const { rateCustomer, settings, texts } = context
  // The customer of an older job may have no id by which he could be found.
  const customerId = job.customerId || 'unlisted'
  const calc = calculateEstimate(
    { ...job, customerId, ...(!isVatDue(context) && { mwstRateUsed: 0 }) },
    rateCustomer ? [{ ...rateCustomer, id: customerId }] : [],
    settings,
    HAIL_PROFILES,
    texts,
  )
  return {
    calc,
    total: isKnownTariff(job) ? calc.grandTotalRounded : undefined,
    pins: {
      ...getHailPins(job, context),
      mwstRateUsed: calc.effectiveVatRate,
      hourlyRateUsed: calc.effectiveHourlyRate,
      discountUsed: calc.effectiveDiscountPercent,
    },
  }
}

/** A later release may know more tariffs; here such a job would come out at zero. */
const isKnownTariff = ({ profileId }: JobPayload) =>
  isPauschalProfile(profileId) || ownEntry(HAIL_PROFILES, profileId) !== undefined
