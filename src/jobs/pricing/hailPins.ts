/*
 * Settles the two rates that a hail job keeps. For `vdRateUsed` the job comes before the settings
 * and these before 20, and a 0 counts as set.
 */
import { resolveDemontageRateToPin } from '../../engine/regions/regionDefaults'
import type { JobPayload } from '../../records/types/estimate'
import type { PricingContext } from './pricingContext'

const DEFAULT_VORDRUCKEN_PERCENT = 20

/** The rates that hail jobs of all tariffs keep. */
export const getHailPins = (
  job: JobPayload,
  { rateCustomer, settings }: PricingContext,
): JobPayload => ({
  vdRateUsed: job.vdRateUsed ?? settings.vdRate ?? DEFAULT_VORDRUCKEN_PERCENT,
  demontageRateUsed: resolveDemontageRateToPin(job, rateCustomer, settings),
})
