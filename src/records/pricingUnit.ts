import { countsHours } from '../engine/regions/regions'
import type { CustomerRecord } from './types/customer'
import type { JobPayload } from './types/estimate'
import type { AppSettings } from './types/settings'

/** Rates are money per hour of work; records of another version still count per work unit. */
export const PRICING_UNIT_VERSION = 2

const HIGHEST_HOURLY_RATE = 400
const LOWEST_HOURLY_RATE = 20

type Rescale = <Value>(rate: Value) => Value | number

/**
 * Nobody works for that by the hour: it was meant for a work unit. What comes out is never raised again,
 * or the next reading would change the price.
 */
export const raiseSmallRate: Rescale = (rate) =>
  typeof rate === 'number' && rate > 0 && rate < LOWEST_HOURLY_RATE
    ? raiseSmallRate(rate * 10)
    : rate

/** Ten work units make an hour: what is too high or too low for one is off by that factor. */
export const rescaleToPricingUnit: Rescale = (rate) =>
  typeof rate === 'number' && Number.isFinite(rate) && rate >= HIGHEST_HOURLY_RATE
    ? rate / 10
    : raiseSmallRate(rate)

function rescaled<Rates extends object>(record: Rates, keys: (keyof Rates)[], rescale: Rescale) {
  const copy = { ...record, pricingUnitVersion: PRICING_UNIT_VERSION }
  for (const key of keys) {
    if (record[key] !== undefined) Object.assign(copy, { [key]: rescale(record[key]) })
  }
  return copy
}

export function migrateSettingsPricingUnit(
  settings: AppSettings,
  rescale = rescaleToPricingUnit,
): AppSettings {
  const region = settings.region || 'CH'
  const keys: (keyof AppSettings)[] = region === 'AU' ? [] : ['parkschadenAnsatz']
  if (!countsHours(region)) keys.push('hourlyRate', 'bvatAwRate')
  return rescaled(settings, keys, rescale)
}

export function migrateCustomerPricingUnit(
  customer: CustomerRecord,
  region = 'CH',
  rescale = rescaleToPricingUnit,
): CustomerRecord {
  const keys: (keyof CustomerRecord)[] = ['parkschadenAnsatz']
  if (!countsHours(region)) keys.push('hourlyRate')
  return rescaled(customer, keys, rescale)
}

export const isPricedByHour = ({ pricingUnitVersion }: JobPayload) =>
  pricingUnitVersion === PRICING_UNIT_VERSION

/**
 * Runs at every read of a job. Once migrated, a high rate is a real one and must not shrink; small
 * rates still grow, since imports bring them back.
 */
export function migrateJobPricingUnit(payload: JobPayload, region = 'CH'): JobPayload {
  const keys: (keyof JobPayload)[] = region === 'AU' ? [] : ['parkAnsatz']
  if (!countsHours(region)) keys.push('hourlyRateUsed')
  return rescaled(payload, keys, isPricedByHour(payload) ? raiseSmallRate : rescaleToPricingUnit)
}

/** The rates of a job that somebody has typed, or agreed on, for a work unit: reading would raise them. */
export function findRaisedRates(rates: JobPayload, region: string | undefined): JobPayload {
  const byHour = { ...rates, pricingUnitVersion: PRICING_UNIT_VERSION }
  const { hourlyRateUsed, parkAnsatz } = migrateJobPricingUnit(byHour, region)
  return {
    ...(hourlyRateUsed !== rates.hourlyRateUsed && { hourlyRateUsed }),
    ...(parkAnsatz !== rates.parkAnsatz && { parkAnsatz }),
  }
}
