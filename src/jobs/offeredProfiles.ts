import type { AppSettings } from '../data/records/settings'
import { getProfilesForRegion, type TariffProfile } from '../engine/profiles'
import { isEnteredTariff } from './editorKind'

/** The tariffs that this business can choose for a hail job. */
export function listOfferedProfiles(settings: AppSettings): TariffProfile[] {
  const { region = 'CH', enabledHailMatrices } = settings
  return getProfilesForRegion(region, enabledHailMatrices).filter(({ id }) => isEnteredTariff(id))
}
