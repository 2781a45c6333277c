import { migrateCustomerPricingUnit } from '../../data/pricingUnit'
import type { CustomerRecord } from '../../data/records/customer'
import { loadMasterLists, storeMasterList, useMasterLists } from '../../data/state/masterLists'
import { normalizeCountry } from '../../engine/regions/countries'

/** Countries were once written out, and rates once counted by the work unit. */
function upgradeCustomer(customer: CustomerRecord, region: string): CustomerRecord {
  const { country } = customer
  const code = typeof country === 'string' && country.length > 2 && normalizeCountry(country)
  const named = code && code !== country ? { ...customer, country: code } : customer
  return named.pricingUnitVersion === 2 ? named : migrateCustomerPricingUnit(named, region)
}

/** False when something stored could not be read. */
export async function loadStoredLists(region: string) {
  const isReadable = await loadMasterLists()
  const upgrade = (customer: CustomerRecord) => upgradeCustomer(customer, region)
  const isOutdated = useMasterLists.getState().customers.some((row) => upgrade(row) !== row)
  if (isOutdated) storeMasterList('customers', (list) => list.map(upgrade))
  return isReadable
}
