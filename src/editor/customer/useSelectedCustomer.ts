/*
 * Gives components the customer of the open job, either from the address book or from what was
 * stored with the job. Both hooks render again when the data they select changes.
 */
import { getSelectedCustomer, getStoredTerms, getUnlistedCustomer } from '../../jobs/jobCustomer'
import { useJobSettings } from '../../jobs/jobSettings'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { CustomerSnapshot } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'

export function useSelectedCustomer() {
  const customers = useMasterLists((lists) => lists.customers)
  return useOpenJob((job) => getSelectedCustomer(job, customers))
}

/** The customer whom the job was stored with, where the address book lacks him. */
export function useUnlistedCustomer(): CustomerSnapshot | undefined {
  const stored = useOpenJob(getUnlistedCustomer)
  const region = useJobSettings((settings) => settings.region)
  const terms = getStoredTerms(stored, region)
  // The stored terms do if they yield a name. Otherwise `customerName` 'Huber' with `city` 'Chur'
  // becomes a customer with that company and delivery city; without a name there is none.
  if (customerDisplayName(terms)) return terms
  const { customerName, city } = stored ?? {}
  return customerName ? { ...terms, company: customerName, deliveryAddress: { city } } : undefined
}
