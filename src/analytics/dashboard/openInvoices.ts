import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import type { ShownStatus } from '../../engine/documentTypes'

/** Nobody waits for money here, or the customer has not got the invoice yet. */
const DASHBOARD_CLOSED_INVOICE_STATUSES: ReadonlySet<ShownStatus> = new Set<ShownStatus>([
  'Rechnung erstellt',
  'Rechnung bezahlt',
  'Storniert',
  'Archiviert',
  'Gutschrift erstellt',
  'Gutschrift zugestellt',
  'Gutschrift bezahlt',
])

/** Invoices of jobs that customers have and did not pay. */
export function listOpenInvoices(
  jobs: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[],
) {
  const ofJobs = new Set(jobs.map((job) => job.invoiceId))
  return invoices.filter(
    ({ id, invoiceStatus, creditedByInvoiceId }) =>
      ofJobs.has(id) &&
      invoiceStatus &&
      !creditedByInvoiceId &&
      !DASHBOARD_CLOSED_INVOICE_STATUSES.has(invoiceStatus),
  )
}
