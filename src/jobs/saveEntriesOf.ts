import { isInvoiceCancelled, keepsAmounts } from '../records/invoices/invoiceFacts'
import { takeUpEntries } from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { getPolicyOfInvoice } from './changeStoredInvoice'
import { saveCurrentEstimate } from './saveCurrentEstimate'

/**
 * Who signs, pays or gets a paper does so for all that was entered, also what nobody has saved yet.
 * False when it could not be saved, and the user has been told.
 */
export async function saveEntriesOf(...ids: readonly string[]) {
  for (const id of ids) {
    if (!takeUpEntries(id)) continue
    if (!(await saveCurrentEstimate({ suppressNavigation: true }))) return false
  }
  return true
}

/** The same for invoices that still follow their jobs. */
export async function saveEntriesOfInvoices(...ids: readonly string[]) {
  const invoices = await Promise.all(ids.map((id) => estimateRepo.getInvoice(id)))
  const jobIds = invoices.flatMap((invoice) => {
    if (!invoice || isInvoiceCancelled(invoice) || keepsAmounts(invoice)) return []
    return getPolicyOfInvoice(invoice).canEdit ? (invoice.jobIds ?? []) : []
  })
  return saveEntriesOf(...jobIds)
}
