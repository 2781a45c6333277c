/*
 * Loads the master lists into their store, fits the partner lists and brings outdated customers up
 * to date for the region.
 */
import { upgradeCustomer } from '../../records/contacts/upgradeCustomer'
import { fitPartnerLists } from '../../records/sanitizing/partnerShapes'
import type { CustomerRecord } from '../../records/types/customer'
import { loadMasterLists, storeMasterList, useMasterLists } from '../../storage/stores/masterLists'

/** False when something stored could not be read. */
export async function loadStoredLists(region: string) {
  const isReadable = await loadMasterLists()
  fitPartnerLists(useMasterLists.getState())
  const upgrade = (customer: CustomerRecord) => upgradeCustomer(customer, region)
  // Compares identity: a customer that `upgradeCustomer` hands back as the same object is current,
  // and if all are, nothing is written.
  const isOutdated = useMasterLists.getState().customers.some((row) => upgrade(row) !== row)
  if (isOutdated) storeMasterList('customers', (list) => list.map(upgrade))
  return isReadable
}
