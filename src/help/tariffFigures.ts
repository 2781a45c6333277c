import { HAIL_PROFILES, VFFS_PROFILE_ID, ZURICH_PROFILE_ID } from '../engine/hail/swissTariffs'

/** What the tariffs and their tables say. */
export const TARIFF_FIGURES = {
  vffs: () => HAIL_PROFILES[VFFS_PROFILE_ID].name,
  zurich: () => HAIL_PROFILES[ZURICH_PROFILE_ID].name,
} satisfies { [name: string]: (decimalSign: string) => string }
