import type { AppSettings } from '../data/records/settings'
import { getProfilesForRegion, type TariffProfile } from '../engine/profiles'

/** The tariffs that this business can choose for a hail job. */
export function listOfferedProfiles(settings: AppSettings): TariffProfile[] {
  const { region = 'CH', enabledHailMatrices } = settings
  return getProfilesForRegion(region, enabledHailMatrices)
}
