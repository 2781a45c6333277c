import { useMemo } from 'react'
import { isInvoiceCancelled } from '../data/invoices/invoiceFacts'
import { useInvoiceList } from './invoiceList'
import { countJobsByTab } from './jobsOfTab'
import { useJobList } from './loadEstimatesList'

/** By tab; a tab without documents has no entry. */
export function useDocumentCounts(): ReadonlyMap<string, number> {
  const jobs = useJobList((list) => (list.isIncomplete ? undefined : list.jobs))
  const invoices = useInvoiceList((list) => list.invoices)
  return useMemo(() => {
    const count = invoices?.filter((one) => !one.isArchived && !isInvoiceCancelled(one)).length
    const ofInvoices = count ? [['rechnung', count] as const] : []
    return new Map([...countJobsByTab(jobs ?? []), ...ofInvoices])
  }, [jobs, invoices])
}
