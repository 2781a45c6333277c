import { REGIONS } from './regions/regions'
import type { Maybe, Texts } from './types'

export type DispatchModel = 'swiss' | 'bvat' | 'austrian' | 'upex' | 'pauschal'

export type TariffProfile = {
  id: string
  labelKey?: string
  /** Which engine computes the jobs of this profile. */
  dispatchModel: DispatchModel
  /** Where the profile is offered; none means that it never is. */
  regions: readonly string[]
  origin?: string
  currency?: string
}

const PROFILES: readonly Omit<TariffProfile, 'regions'>[] = [
  {
    id: 'vffs-2025',
    dispatchModel: 'swiss',
    origin: 'CH',
    currency: 'CHF',
  },
  {
    id: 'zurich-2024',
    dispatchModel: 'swiss',
    origin: 'CH',
    currency: 'CHF',
  },
  {
    id: 'bvat_2025',
    labelKey: 'awListProfileName',
    dispatchModel: 'bvat',
    origin: 'DE',
    currency: 'EUR',
  },
  // The older form of the id, which stored jobs still carry.
  { id: 'bvat-2025', dispatchModel: 'bvat', origin: 'DE', currency: 'EUR' },
  {
    id: 'austrian_2025',
    labelKey: 'austrianProfileLabel',
    dispatchModel: 'austrian',
    origin: 'AT',
    currency: 'EUR',
  },
  {
    id: 'upex_2026',
    labelKey: 'upexProfileName',
    dispatchModel: 'upex',
    origin: 'BE',
    currency: 'EUR',
  },
  { id: 'pauschal', labelKey: 'pauschalProfileLabel', dispatchModel: 'pauschal' },
]

export const CALCULATION_PROFILES: readonly TariffProfile[] = PROFILES.map((profile) => ({
  ...profile,
  regions: Object.values(REGIONS)
    .filter(({ availableProfiles }) => availableProfiles.includes(profile.id))
    .map(({ id }) => id),
}))

function findProfile(profileId: Maybe<string>): TariffProfile | undefined {
  return CALCULATION_PROFILES.find((profile) => profile.id === profileId)
}

export function getDispatchModel(profileId: Maybe<string>): DispatchModel {
  return findProfile(profileId)?.dispatchModel ?? 'swiss'
}

export function canonicalProfileId<T extends Maybe<string>>(profileId: T): T | 'bvat_2025' {
  return profileId === 'bvat-2025' ? 'bvat_2025' : profileId
}

/** The profiles to choose from. A filter that would leave none is ignored. */
export function getProfilesForRegion(
  region: Maybe<string>,
  enabled?: Maybe<readonly string[]>,
): TariffProfile[] {
  const own = CALCULATION_PROFILES.filter(({ regions }) => regions.some((one) => one === region))
  const offered = own.length ? own : CALCULATION_PROFILES.filter(({ regions }) => regions.length)
  const chosen = offered.filter(({ id }) => enabled?.includes(id))
  return chosen.length ? chosen : offered
}

export function tariffProfileLabel(profileId: string, texts: Texts): string {
  const text = (key: string, fallback = '') => texts[key] || fallback
  switch (profileId) {
    case 'vffs-2025':
      return `VFFS 2025 (${text('dentSmall')} 0-25mm / ${text('dentMedium')} 25-50mm)`
    case 'zurich-2024':
      return `Zürich 2024 (${text('dentSmall')} 0-20mm / ${text('dentMedium')} 20-35mm)`
    case 'bvat_2025': {
      const horizontal = text('orientation.horizontal', 'Waagerecht')
      const vertical = text('orientation.vertical', 'Senkrecht')
      return `${text('awListProfileName')} (10-80mm, ${horizontal}/${vertical})`
    }
    case 'austrian_2025':
      return `${text('austrianProfileLabel')} (0-20 / 21-30 / 31-45mm)`
    case 'upex_2026':
      return `${text('upexProfileName', 'Belgien (UPEX)')} (≤25 / 25-50mm)`
    default:
      return text(findProfile(profileId)?.labelKey ?? '') || profileId
  }
}
