import { normalizeCountry } from '../../engine/regions/countries'
import { migrateCustomerPricingUnit, PRICING_UNIT_VERSION } from '../pricingUnit'
import { fitCustomer } from '../sanitizing/jobShape'
import type { CustomerRecord } from '../types/customer'

/**
 * Countries were once written out, and rates once counted by the work unit. Fields that other programs
 * stored in another kind are mended in the given record.
 */
export function upgradeCustomer(customer: CustomerRecord, region: string): CustomerRecord {
  fitCustomer(customer)
  const { country } = customer
  const code = typeof country === 'string' && country.length > 2 && normalizeCountry(country)
  const named = code && code !== country ? { ...customer, country: code } : customer
  return named.pricingUnitVersion === PRICING_UNIT_VERSION
    ? named
    : migrateCustomerPricingUnit(named, region)
}
