import { useOpenJob } from '../../app/state/openJob'
import { useMasterLists } from '../../data/state/masterLists'
import { getSelectedCustomer } from '../../jobs/jobCustomer'

export function useSelectedCustomer() {
  const customers = useMasterLists((lists) => lists.customers)
  return useOpenJob((job) => getSelectedCustomer(job, customers))
}
