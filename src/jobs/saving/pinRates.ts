import { positiveRate } from '../../engine/values'
import { findRaisedRates } from '../../records/pricingUnit'
import type { JobPayload } from '../../records/types/estimate'
import type { JobTotals } from '../pricing/jobTotals'
import type { PricingContext } from '../pricing/pricingContext'
import { settleVatRate } from '../pricing/vat'

export const RATE_FIELDS = [
  'mwstRateUsed',
  'hourlyRateUsed',
  'discountUsed',
  'vdRateUsed',
  'demontageRateUsed',
  'kleinmaterialPercent',
  'parkAnsatz',
  'divider',
  'bvatMoneyDivider',
] as const satisfies readonly (keyof JobPayload)[]

function isPinned(job: JobPayload, field: (typeof RATE_FIELDS)[number]) {
  if (field === 'parkAnsatz') return positiveRate(job.parkAnsatz) !== undefined
  // Null says that removal has no rate of its own.
  if (field === 'demontageRateUsed') return job.demontageRateUsed !== undefined
  return job[field] != null
}

const isToPin = (job: JobPayload, field: (typeof RATE_FIELDS)[number]) =>
  field === 'bvatMoneyDivider' || !isPinned(job, field)

/**
 * The rates that a save adds to the job, so that it keeps its price when settings and customers
 * change. A stored job gets only those that it lacks.
 */
export function getRatesToPin(
  job: JobPayload,
  { pins }: JobTotals,
  context: PricingContext,
): JobPayload {
  if (!context.isStored) return pins
  const settled = settleVatRate(job, context)
  const fields = RATE_FIELDS.filter((field) => pins[field] !== undefined && isToPin(settled, field))
  const missing = Object.fromEntries(fields.map((field) => [field, pins[field]]))
  const raised = findRaisedRates(settled, context.settings.region)
  return { mwstRateUsed: settled.mwstRateUsed, ...raised, ...missing }
}

/** The rates that a job keeps, whoever works on it. */
export const getPinnedRates = (job: JobPayload): JobPayload =>
  Object.fromEntries(
    RATE_FIELDS.filter((field) => isPinned(job, field)).map((field) => [field, job[field]]),
  )

/** The rates that a stored state has and the others still lacked. */
export const listPinnedRates = (stored: JobPayload, others: readonly JobPayload[]) =>
  RATE_FIELDS.filter((field) =>
    others.every((job) => isToPin(job, field) && job[field] !== stored[field]),
  )
