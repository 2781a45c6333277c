import { useMemo } from 'react'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { useInvoiceList } from '../../lists/invoiceList'
import { useJobList } from '../../lists/loadEstimatesList'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { useStoredJob } from '../useStoredJob'
import { describeReceivedJob } from './describeReceivedJob'

/** Both sides of a received job, as they stand: null once there is none, nothing until it was read. */
export function useReceivedJob(jobId: string) {
  const job = useStoredJob(jobId)
  const invoices = useInvoiceList((list) => list.invoices)
  // Its bill may name others.
  const jobs = useJobList((list) => list.jobs)
  // Prices follow the settings, and the rates of the principal.
  const userSettings = useSettings()
  const principals = useMasterLists((lists) => lists.auftraggeber)
  return useMemo(
    () =>
      job &&
      (describeReceivedJob(job, invoices, { ...getSubPricing(), userSettings, principals }, jobs) ??
        null),
    [job, jobs, invoices, userSettings, principals],
  )
}
