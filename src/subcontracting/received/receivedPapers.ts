/*
 * Decides which papers can be had for a received job and how each is shown or downloaded. The list
 * depends on the state of the job: its amount, its bill, whether the report was sent and whether
 * the principal has an address. The modules for PDF files are loaded when a row is used, not when
 * the list is made.
 */
import { downloadBlob } from '../../host/downloads'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { writeCompletionFile } from '../../jobs/partnerFiles/writing/writeCompletionFile'
import type { TextTable } from '../../locales/types'
import { patchFields } from '../../utils/patchFields'
import type { PaperRow } from '../papers/PaperRows'
import type { ReceivedJob } from './describeReceivedJob'
import { ownStatement } from './ownStatement'

async function downloadCompletionFile(jobId: string, changeNote: string | undefined) {
  const file = await writeCompletionFile(jobId, { changeNote })
  // Without a file nothing was handed over, so the mark of an edited report has to stay.
  if (!file) return
  // The mark is cleared after the download, so a download that throws leaves it in place.
  // `preserveUpdatedAt` matters because the statement can take its day from `updatedAt`.
  await downloadBlob(file, file.name)
  // Whoever has no address is told of a change by it.
  await changeStoredJob(jobId, {
    right: 'always',
    preserveUpdatedAt: true,
    change: (job) => patchFields(job, { subRapportEdited: undefined }),
    event: () => undefined,
  })
}

/** The papers of a received job, as far as there is something to say in them. */
export function listReceivedPapers(received: ReceivedJob, t: TextTable): PaperRow[] {
  const { job, amount, bill, principalEmail, isBilled } = received
  // Papers that do not apply stand here as `false` or `undefined` and are filtered out at the end,
  // which keeps the order fixed.
  const papers: (PaperRow | false | undefined)[] = [
    {
      id: 'report',
      label: t.arbeitsrapport,
      preview: async (id) => (await import('../../delivery/preview/previewJob')).previewJobPDF(id),
      download: async (id) =>
        (await import('../../delivery/files/downloadJobPDFs')).downloadJobPDFs(id, 'mit'),
    },
    amount > 0 && {
      id: 'statement',
      label: t.subBillingDocument,
      ...ownStatement,
    },
    bill && {
      id: 'invoice',
      label: `${t.rechnung} ${bill.invoice.invoiceNumber ?? ''}`.trim(),
      // The id that the row passes is ignored, because this paper belongs to the invoice and not
      // to the job.
      preview: async () =>
        (await import('../../delivery/preview/previewInvoice')).previewInvoicePDF(bill.invoice.id),
      download: async () =>
        (await import('../../delivery/files/downloadInvoicePDF')).downloadInvoicePDF(
          bill.invoice.id,
        ),
    },
    // The mail brought it already; without an address it is handed over in another way.
    ((job.completionReportSentAt && !isBilled) || !principalEmail) && {
      id: 'completion',
      label: t.subExportFileSection,
      // With an address, the file is offered between the sending of the report and the bill;
      // without one, it is offered at any time. The stored note goes along.
      download: (id) => downloadCompletionFile(id, job.completionChangeNote),
    },
  ]
  return papers.filter((paper) => paper !== false && paper !== undefined)
}
