/*
 * Prepares jobs for display in two independent ways: one lays facts of the linked invoice over
 * each job, the other cuts jobs down to what is needed to name them. Both build new objects and
 * leave the jobs they are given unchanged.
 */
import type { DocumentStatus } from '../../engine/documentTypes'
import type { CustomerSnapshot, EstimateRecord, Vehicle } from '../types/estimate'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../types/invoice'
import { normalizeLegacyEstimate } from './normalizeEstimate'

/** A job as lists hold it, with what they show of its invoice. */
export type JobWithInvoice = EstimateRecord & {
  /**
   * The underscore keeps invoice values apart from the job's own: `_customerSnapshot` can differ
   * from `customerSnapshot`.
   */
  _invoiceStatus?: DocumentStatus
  _invoiceNumber?: string
  _invoiceCreatedAt?: string
  _emailSentAt?: string
  _deliveredAt?: string
  _customerSnapshot?: InvoiceCustomerSnapshot | null
  _creditedByInvoiceId?: string
  _paymentTermsDays?: number
}

const invoiceFacts = (invoice: InvoiceRecord) => ({
  _invoiceStatus: invoice.invoiceStatus,
  _invoiceNumber: invoice.invoiceNumber,
  _invoiceCreatedAt: invoice.createdAt,
  _emailSentAt: invoice.emailSentAt,
  _deliveredAt: invoice.deliveredAt,
  _customerSnapshot: invoice.customerSnapshot,
  _creditedByInvoiceId: invoice.creditedByInvoiceId,
  _paymentTermsDays: invoice.paymentTermsDays,
})

export function attachInvoiceFieldsToJobs(
  jobs: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[],
): JobWithInvoice[] {
  // Indexed once, so that each job needs a lookup and not a search. Of two invoices with the same
  // id the later one counts.
  const byId = new Map(invoices.map((invoice) => [invoice.id, invoice]))
  return jobs.map((job) => {
    const invoice = job.invoiceId ? byId.get(job.invoiceId) : undefined
    // Spreading undefined adds nothing: a job whose invoice is absent from the list has no new
    // underscore keys, just like one without an invoiceId.
    return { ...job, ...(invoice && invoiceFacts(invoice)) }
  })
}

/** What displays need to name a job. */
export type JobSummary = {
  reportNumber?: string
  customerSnapshot?: Pick<CustomerSnapshot, 'company' | 'firstName' | 'surname'>
  customerName?: string
  vehicle?: Pick<Vehicle, 'make' | 'model'>
}

function summarizeJob(job: EstimateRecord): JobSummary {
  // The names are read from the normalized job, while the map below is keyed by the id of the job
  // as passed in.
  const { reportNumber, customerSnapshot, customerName, estimatePayload } =
    normalizeLegacyEstimate(job)
  const vehicle = estimatePayload?.vehicle
  // Picked field by field, so the rest of the customer and vehicle stays out of the summary.
  return {
    reportNumber,
    customerSnapshot: customerSnapshot
      ? {
          company: customerSnapshot.company,
          firstName: customerSnapshot.firstName,
          surname: customerSnapshot.surname,
        }
      : undefined,
    customerName,
    vehicle: vehicle && { make: vehicle.make, model: vehicle.model },
  }
}

/** Summaries by job id; jobs that were not found may stand as gaps in the list. */
export function buildJobSummaryMap(
  jobs: readonly (EstimateRecord | null | undefined)[],
): Map<string, JobSummary> {
  // The gaps must go first, since both the key and the summary read from the job.
  const found = jobs.filter((job) => job != null)
  return new Map(found.map((job) => [job.id, summarizeJob(job)]))
}
