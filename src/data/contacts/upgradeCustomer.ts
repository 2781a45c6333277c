import { normalizeCountry } from '../../engine/regions/countries'
import { migrateCustomerPricingUnit, PRICING_UNIT_VERSION } from '../pricingUnit'
import type { CustomerRecord } from '../records/customer'

/** Countries were once written out, and rates once counted by the work unit. */
export function upgradeCustomer(customer: CustomerRecord, region: string): CustomerRecord {
  const { country } = customer
  const code = typeof country === 'string' && country.length > 2 && normalizeCountry(country)
  const named = code && code !== country ? { ...customer, country: code } : customer
  return named.pricingUnitVersion === PRICING_UNIT_VERSION
    ? named
    : migrateCustomerPricingUnit(named, region)
}
