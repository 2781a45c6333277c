import { getDispatchModel, getProfilesForRegion } from '../../engine/profiles'
import type { CustomerRecord } from '../../records/types/customer'

const SWISS_PROFILE_LABELS: { readonly [profileId: string]: string } = {
  'vffs-2025': 'VFFS 2025',
  'zurich-2024': 'Zürich 2024',
}

export const getTableName = (profileId: string) => SWISS_PROFILE_LABELS[profileId] ?? profileId

/** The calculation tables for which a customer can have a rate of his own, or has one. */
export function listRatedTables(
  region: string,
  enabled: readonly string[] | undefined,
  rates: CustomerRecord['hourlyRateByProfile'],
) {
  const offered = new Set(getProfilesForRegion(region, enabled).map(({ id }) => id))
  return getProfilesForRegion(region)
    .map(({ id }) => id)
    .filter((id) => getDispatchModel(id) === 'swiss' && (offered.has(id) || rates?.[id] != null))
}
