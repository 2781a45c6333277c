import { computeInvoiceBalance } from '../../data/invoices/invoiceBalance'
import { isCreditNote } from '../../data/invoices/invoiceFacts'
import { isRestOverdue } from '../../data/invoices/invoiceTerms'
import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import type { AppSettings } from '../../data/records/settings'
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

/** Invoices of jobs that customers have and did not pay in full. */
export function listOpenInvoices(
  jobs: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[],
  { region, paymentTermsDays }: AppSettings,
) {
  const ofJobs = new Set(jobs.map((job) => job.invoiceId))
  const creditNotes = invoices.filter(isCreditNote)
  const open = invoices
    .filter(
      ({ id, invoiceStatus }) =>
        ofJobs.has(id) && invoiceStatus && !DASHBOARD_CLOSED_INVOICE_STATUSES.has(invoiceStatus),
    )
    .map((invoice) => ({ invoice, balance: computeInvoiceBalance(invoice, creditNotes, region) }))
    .filter(({ balance }) => balance.outstanding > 0)
  return {
    open: open.map(({ invoice }) => invoice),
    overdue: open
      .filter(({ invoice, balance }) => isRestOverdue(invoice, balance, paymentTermsDays))
      .map(({ invoice }) => invoice),
  }
}
