import { upgradeCustomer } from '../../data/contacts/upgradeCustomer'
import type { CustomerRecord } from '../../data/records/customer'
import { fitPartnerLists } from '../../data/sanitizing/partnerShapes'
import { loadMasterLists, storeMasterList, useMasterLists } from '../../data/state/masterLists'

/** False when something stored could not be read. */
export async function loadStoredLists(region: string) {
  const isReadable = await loadMasterLists()
  fitPartnerLists(useMasterLists.getState())
  const upgrade = (customer: CustomerRecord) => upgradeCustomer(customer, region)
  const isOutdated = useMasterLists.getState().customers.some((row) => upgrade(row) !== row)
  if (isOutdated) storeMasterList('customers', (list) => list.map(upgrade))
  return isReadable
}
