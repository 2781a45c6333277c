import { type DocumentTab, showDocument, showDocumentTab } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { getJobTab, isPutAway } from './jobsOfTab'
import { chooseShowArchived, type ListFilters, resetDocumentFilters } from './listChoices'
import { loadEstimatesList, useJobList } from './loadEstimatesList'

/** Nothing that was looked for before leaves out documents, only the filters that are given. */
export function switchDocumentTab(tab: DocumentTab, filters?: Partial<ListFilters>) {
  resetDocumentFilters(filters)
  showDocumentTab(tab)
  // Only does something after a failed read: a good moment to try again.
  void loadEstimatesList()
}

/** Leads to the work reports that somebody has counted, and to no others. */
export function showReports(filters: Partial<ListFilters>) {
  chooseShowArchived('arbeitsrapport', false)
  switchDocumentTab('arbeitsrapport', filters)
}

/** It stands out among the others of its tab. */
export function navigateToDocument(id: string, tab: DocumentTab) {
  resetDocumentFilters()
  showDocument(tab, id)
}

/** Also among those that are put away. */
export function showJob(job: EstimateRecord) {
  const tab = getJobTab(job)
  if (isPutAway(job)) chooseShowArchived(tab, true)
  navigateToDocument(job.id, tab)
}

/** Among all invoices, also those that are put away. */
export function showInvoice(id: string) {
  chooseShowArchived('rechnung', true)
  navigateToDocument(id, 'rechnung')
}

export function showInvoiceOfJob(jobId: string) {
  const job = useJobList.getState().jobs?.find(({ id }) => id === jobId)
  if (job?.invoiceId) showInvoice(job.invoiceId)
}
