/*
 * Lists the papers of a report as rows: the report itself, the statement and the correction for
 * the subcontractor. A discount on the job splits the report into two variants, and the statement
 * needs terms to appear. The handlers receive the job id when they are called, so the rows carry
 * none.
 */
import type { TextTable } from '../../locales/types'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { PaperRow } from '../papers/PaperRows'
import { sendCorrectionToSub } from './sendCorrection'
import { subReportStatement } from './subReportStatement'
import type { SubReport } from './useSubReport'

/**
 * The variant is part of the row's id and keeps the two report rows apart. Preview and download
 * import their code when called, so building the list loads none of it.
 */
const reportRow = (label: string, variant: 'mit' | 'ohne'): PaperRow => ({
  id: `report ${variant}`,
  label,
  preview: async (id) =>
    (await import('../../delivery/preview/previewJob')).previewJobPDF(id, variant),
  download: async (id) =>
    (await import('../../delivery/files/downloadJobPDFs')).downloadJobPDFs(id, variant),
})

/** The papers of a report that a subcontractor wrote. */
export function listReportPapers({ job, terms, origin }: SubReport, t: TextTable): PaperRow[] {
  // Without a discount one row with the plain label is enough, and it uses `mit`.
  const reports = hasDiscount(job)
    ? [
        reportRow(`${t.arbeitsrapport} (${t.variantKunde})`, 'mit'),
        reportRow(`${t.arbeitsrapport} (${t.variantVersicherung})`, 'ohne'),
      ]
    : [reportRow(t.arbeitsrapport, 'mit')]
  return [
    ...reports,
    ...(terms ? [{ id: 'statement', label: t.subBillingDocument, ...subReportStatement }] : []),
    {
      id: 'correction',
      label: t.subCorrectionDownloadBtn,
      sentAt: origin.correctionSentAt,
      download: (id) => sendCorrectionToSub(id, 'download'),
      send: (id) => sendCorrectionToSub(id, 'email'),
    },
  ]
}
