import { previewPaper } from '../../delivery/preview/previewPaper'
import { loadCoverLetterPage } from '../../documents/claims/coverLetterPdf'
import { loadInvoicePage } from '../../documents/invoicePdf/loadInvoicePage'
import { loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import type { DocumentPage } from '../../documents/makePdf'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'

async function need(page: Promise<DocumentPage | null>) {
  const loaded = await page
  if (!loaded) throw new Error(currentTexts().errorCreatePreview)
  return loaded
}

/** As it would go out now. It is mailed from its dialog, with the others. */
const show = (label: string, number: string | undefined, loadPage: () => Promise<DocumentPage>) =>
  previewPaper({ label, number, loadPage, mail: undefined })

export const previewLetter = (job: EstimateRecord) =>
  show(currentTexts().deckblatt, job.reportNumber, () => loadCoverLetterPage(job))

export const previewReport = (job: EstimateRecord) =>
  show(currentTexts().rapport, job.reportNumber, () => need(loadJobPage(job.id, false)))

export const previewReportCopy = (job: EstimateRecord) =>
  show(currentTexts().insuranceKundeKopieRapport, job.reportNumber, () =>
    need(loadJobPage(job.id, true, { isCopy: true })),
  )

export const previewInvoiceCopy = (id: string, number: string | undefined) =>
  show(currentTexts().insuranceKundeKopieRechnung, number, () =>
    need(loadInvoicePage(id, { isCopy: true })),
  )
