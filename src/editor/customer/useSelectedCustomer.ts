import { useOpenJob } from '../../app/state/openJob'
import { customerDisplayName } from '../../data/contacts/customerNames'
import type { CustomerSnapshot } from '../../data/records/estimate'
import { useMasterLists } from '../../data/state/masterLists'
import { getSelectedCustomer, getStoredTerms, getUnlistedCustomer } from '../../jobs/jobCustomer'
import { useJobSettings } from '../../jobs/jobSettings'

export function useSelectedCustomer() {
  const customers = useMasterLists((lists) => lists.customers)
  return useOpenJob((job) => getSelectedCustomer(job, customers))
}

/** The customer whom the job was stored with, where the address book lacks him. */
export function useUnlistedCustomer(): CustomerSnapshot | undefined {
  const stored = useOpenJob(getUnlistedCustomer)
  const region = useJobSettings((settings) => settings.region)
  const terms = getStoredTerms(stored, region)
  if (customerDisplayName(terms)) return terms
  const { customerName, city } = stored ?? {}
  return customerName ? { ...terms, company: customerName, deliveryAddress: { city } } : undefined
}
