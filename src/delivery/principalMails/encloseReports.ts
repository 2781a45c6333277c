import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'
import { isReportOpen } from '../../data/subWork/subJobs'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { logHistory } from '../../jobs/writeChange'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { attachCompletionFile } from './attachCompletionFile'

/** Beside the bill: many servers refuse mails with more than ten files. */
const MAX_REPORTS = 9

/** Why a bill brought these files and no others can be looked up later. */
function logEnclosing({ id, invoiceNumber }: InvoiceRecord, jobs: readonly EstimateRecord[]) {
  const open = jobs.filter(isReportOpen).length
  logHistory(STORED_INVOICES, id, () => ({
    eventCategory: 'system',
    eventName: 'email.sub_invoice_zvx_gate',
    severity: 'info',
    summary: `Sub-Rechnung E-Mail: ${open}/${jobs.length} Fertigmeldungen offen`,
    metadata: {
      invoiceNumber,
      jobs: jobs.map((job) => ({
        id: job.id,
        nr: job.reportNumber || '?',
        hasOrigin: Boolean(job.subJobOrigin),
        sentAt: job.completionReportSentAt,
        final: job.completionSentFinal,
      })),
    },
  }))
}

/**
 * The completion files that a principal still lacks go along with his bill. Nothing when the user
 * stopped; throws when there are too many.
 */
export async function encloseReports(invoice: InvoiceRecord, jobs: readonly EstimateRecord[]) {
  if (invoice.invoiceSubType !== 'sub_invoice') return []
  logEnclosing(invoice, jobs)
  const t = currentTexts()
  const open = jobs.filter(isReportOpen)
  const n = open.length
  if (n > MAX_REPORTS) throw new Error(fillPlaceholders(t.subBatchTooManyUnsent, { n }))
  const files = []
  for (const { id, completionChangeNote: changeNote } of open) {
    const file = await attachCompletionFile(id, { changeNote, withInvoice: true })
    if (!file) return undefined
    files.push(file)
  }
  const text =
    n > 0 ? fillPlaceholders(t.subInvoiceZvxBundledToast, { n }) : t.subInvoiceZvxAllSentToast
  if (jobs.length > 0) showToast({ text })
  return files
}
