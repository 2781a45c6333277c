import type { EstimateRecord } from '../../data/records/estimate'
import type { InvoiceRecord } from '../../data/records/invoice'
import { currentTexts } from '../../data/state/currentTexts'
import { isReportOpen } from '../../data/subWork/subJobs'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { attachCompletionFile } from './attachCompletionFile'

/** Beside the bill: many servers refuse mails with more than ten files. */
const MAX_REPORTS = 9

/**
 * The completion files that a principal still lacks go along with his bill. Nothing when the user
 * stopped; throws when there are too many.
 */
export async function encloseReports(
  { invoiceSubType }: InvoiceRecord,
  jobs: readonly EstimateRecord[],
) {
  if (invoiceSubType !== 'sub_invoice') return []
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
