import { getRegionCapabilities } from '../../engine/regions/regions'

/** An e-invoice names the country of each customer. Elsewhere he is at home as long as nobody enters one. */
export const countryOfNewCustomer = (region: string | undefined) =>
  region && getRegionCapabilities(region).hasZugferd ? region : ''
