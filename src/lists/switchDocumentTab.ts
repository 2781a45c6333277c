import { isReceiptCancelled } from '../records/receipts/receiptFacts'
import type { RentalBill } from '../records/rentals/rentalLock'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import { type DocumentTab, showDocument, showDocumentTab } from '../state/navigation'
import { currentTexts } from '../storage/stores/currentTexts'
import { showToast } from '../ui/toasts'
import { useInvoiceList } from './invoiceList'
import { getJobTab, isPutAway } from './jobsOfTab'
import { chooseShowArchived, type ListFilters, resetDocumentFilters } from './listChoices'
import { loadEstimatesList, useJobList } from './loadEstimatesList'
import { useReceiptList } from './receiptList'
import { findRentalOfJob, useRentalList } from './rentalList'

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

/** Also one that was cancelled. */
export function showReceipt(receipt: ReceiptRecord) {
  if (isReceiptCancelled(receipt)) chooseShowArchived('quittung', true)
  navigateToDocument(receipt.id, 'quittung')
}

/** The one that stands. A job may name one that never came from its device. */
export function showReceiptOfJob(jobId: string) {
  const { receipts = [] } = useReceiptList.getState()
  const receipt = receipts.find((one) => one.rapportId === jobId && !isReceiptCancelled(one))
  if (receipt) showReceipt(receipt)
  else showToast({ text: currentTexts().quittungNichtGefunden, tone: 'error' })
}

/** What bills a replacement car, also when it was cancelled since. */
export function showRentalBill({ kind, id }: Pick<RentalBill, 'kind' | 'id'>) {
  const { receipts = [] } = useReceiptList.getState()
  const { invoices = [] } = useInvoiceList.getState()
  const receipt = receipts.find((one) => one.id === id)
  if (receipt) showReceipt(receipt)
  else if (kind === 'invoice' && invoices.some((one) => one.id === id)) showInvoice(id)
  else showToast({ text: currentTexts().stornoDokumentNichtGefunden, tone: 'error' })
}

/** Also one that was cancelled. */
export function showRental(id: string) {
  const rental = useRentalList.getState().rentals?.find((one) => one.id === id)
  if (rental?.status === 'cancelled') chooseShowArchived('mietvertrag', true)
  navigateToDocument(id, 'mietvertrag')
}

export function showRentalOfJob(jobId: string) {
  const rental = findRentalOfJob(jobId)
  if (rental) showRental(rental.id)
}

export function showInvoiceOfJob(jobId: string) {
  const job = useJobList.getState().jobs?.find(({ id }) => id === jobId)
  if (job?.invoiceId) showInvoice(job.invoiceId)
}
