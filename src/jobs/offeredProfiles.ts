import { getProfilesForRegion, type TariffProfile } from '../engine/profiles'
import type { AppSettings } from '../records/types/settings'

/** The tariffs that this business can choose for a hail job. */
export function listOfferedProfiles(settings: AppSettings): TariffProfile[] {
  const { region = 'CH', enabledHailMatrices } = settings
  return getProfilesForRegion(region, enabledHailMatrices)
}
