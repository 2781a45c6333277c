import { groupBy } from '../../engine/groupBy'
import { balanceInvoices } from '../../records/invoices/invoiceBalance'
import {
  isAwaitingPayment,
  isRestOverdue,
  resolvePaymentTerms,
} from '../../records/invoices/invoiceTerms'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { ascending } from '../../utils/ascending'

export type OpenInvoice = {
  invoice: InvoiceRecord
  isOverdue: boolean
  /** None on an invoice that was written by hand. */
  jobs: readonly EstimateRecord[]
}

/** Invoices that customers have and did not pay in full, those first that are due first. */
export function listOpenInvoices(
  jobs: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[],
  { region, paymentTermsDays }: AppSettings,
): OpenInvoice[] {
  const dueDayOf = ({ invoice }: OpenInvoice) =>
    resolvePaymentTerms(invoice, { paymentTermsDays }).deliveryDueDateIso ?? ''
  const balances = balanceInvoices(invoices, region)
  const jobsOfInvoices = groupBy(jobs, ({ invoiceId }) => invoiceId)
  const open = invoices.flatMap((invoice) => {
    const balance = balances.get(invoice.id)
    if (!balance || !isAwaitingPayment(invoice, balance)) return []
    const isOverdue = isRestOverdue(invoice, balance, paymentTermsDays)
    // Of the two invoices that insurer and customer get, the job names one.
    const billedBy = [invoice.id, invoice.splitPairInvoiceId].find(
      (id) => id && jobsOfInvoices.has(id),
    )
    return [{ invoice, isOverdue, jobs: (billedBy && jobsOfInvoices.get(billedBy)) || [] }]
  })
  return open.sort((a, b) => ascending(dueDayOf(a), dueDayOf(b)))
}
