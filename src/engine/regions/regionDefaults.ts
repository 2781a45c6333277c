import { getDispatchModel, getProfilesForRegion } from '../profiles'
import type { CustomerInput, JobInput, Maybe, SettingsInput } from '../types'
import { ownEntry, positiveRate } from '../values'
import {
  getDefaultHourlyRate,
  getDefaultParkingRate,
  getDefaultVatRate,
  getRegionConfig,
  isEuEngineRegion,
} from './regions'

/**
 * The rules under which new jobs are calculated. A stored job keeps its version, so that a later
 * release never moves its total:
 * 2 a further large dent size counts in full; 3 the removal rate is pinned; 4 removal is a list of
 * items; 5 flat-rate jobs bill removal; 6 BVAT and UPEX bill parts, services and incidental costs.
 */
export const CURRENT_CALC_RULE_VERSION = 6
export const DEMONTAGE_RATE_MIN_CALC_RULE_VERSION = 3

export const PAUSCHAL_PROFILE_ID = 'pauschal'

export function regionRates(region: string) {
  return {
    vatRate: getDefaultVatRate(region),
    hourlyRate: getDefaultHourlyRate(region),
    parkschadenAnsatz: region === 'AU' ? 120 : getDefaultHourlyRate(region),
    ...(isEuEngineRegion(region) && { bvatAwRate: 145 }),
  }
}

/** Without `reseedRates` the business keeps the rates that it has. */
export function applyRegionDefaults<S extends SettingsInput>(
  settings: S,
  options: { reseedRates?: boolean } = {},
): S {
  const config = getRegionConfig(settings.region)
  if (!config) return settings

  const seeded: S = { ...settings, pricingUnitVersion: 2 }
  if (config.capabilities.hasZugferd && settings.zugferdEnabled == null) {
    Object.assign(seeded, { zugferdEnabled: true, zugferdProfile: 'en16931' })
  }
  if (options.reseedRates !== false) {
    Object.assign(seeded, regionRates(config.id))
    delete seeded.demontageAnsatz
  }
  return seeded
}

export function getDefaultProfileId(region: Maybe<string>): string {
  return getRegionConfig(region)?.availableProfiles[0] ?? 'vffs-2025'
}

/** The profile of a new hail job: the region's own tariff unless the business switched it off. */
export function resolveDefaultProfileId(
  region: Maybe<string>,
  enabled?: Maybe<readonly string[]>,
): string {
  const byRegion = getDefaultProfileId(region)
  const available = getRegionConfig(region)?.availableProfiles ?? []
  const offered = getProfilesForRegion(region, enabled).map((profile) => profile.id)
  if (offered.includes(byRegion)) return byRegion
  return available.find((id) => offered.includes(id)) ?? byRegion
}

export function resolveParkAnsatz(customer: Maybe<CustomerInput>, settings: SettingsInput): number {
  return (
    positiveRate(customer?.parkschadenAnsatz) ??
    positiveRate(settings.parkschadenAnsatz) ??
    getDefaultParkingRate(settings.region)
  )
}

export function getCustomerHourlyRate(
  customer: Maybe<CustomerInput>,
  profileId?: Maybe<string>,
): number | undefined {
  return (
    positiveRate(ownEntry(customer?.hourlyRateByProfile, profileId)) ??
    positiveRate(customer?.hourlyRate)
  )
}

export function isLegacyDemontageRate(payload: Maybe<JobInput>): boolean {
  const version = payload?.calcRuleVersion
  return !(typeof version === 'number' && version >= DEMONTAGE_RATE_MIN_CALC_RULE_VERSION)
}

export function getConfiguredDemontageRate(
  customer: Maybe<CustomerInput>,
  settings: SettingsInput,
): number | undefined {
  return positiveRate(customer?.demontageAnsatz) ?? positiveRate(settings.demontageAnsatz)
}

/** What an hour of removal costs; without a rate of its own it is the job's hourly rate. */
export function getDemontageRate(
  payload: Maybe<JobInput>,
  customer: Maybe<CustomerInput>,
  settings: SettingsInput,
  fallbackRate: number,
): number {
  const pinned = positiveRate(payload?.demontageRateUsed)
  if (pinned !== undefined) return pinned
  if (payload?.demontageRateUsed === null || isLegacyDemontageRate(payload)) return fallbackRate
  return getConfiguredDemontageRate(customer, settings) ?? fallbackRate
}

/** Null keeps the job on its hourly rate for good; undefined means that nothing is pinned. */
export function resolveDemontageRateToPin(
  payload: Maybe<JobInput>,
  customer: Maybe<CustomerInput>,
  settings: SettingsInput,
): number | null | undefined {
  const pinned = payload?.demontageRateUsed
  if (pinned === null || positiveRate(pinned) !== undefined) return pinned
  if (isLegacyDemontageRate(payload)) return undefined
  return getConfiguredDemontageRate(customer, settings) ?? null
}

export function isChOrAtRegion(region: Maybe<string>): boolean {
  return region === 'CH' || region === 'AT'
}

export function isEurEngineProfile(profileId: Maybe<string>): boolean {
  return ['bvat', 'austrian', 'upex'].includes(getDispatchModel(profileId))
}

export function isPauschalProfile(profileId: Maybe<string>): boolean {
  return getDispatchModel(profileId) === 'pauschal'
}

export function isPauschalRecord(payload: Maybe<JobInput>): boolean {
  return Boolean(payload?.pauschalMode) || payload?.profileId === PAUSCHAL_PROFILE_ID
}
