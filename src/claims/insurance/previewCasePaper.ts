/*
 * Opens the preview of a single paper of an insurance case: cover letter, report, or the
 * customer's copy of report or invoice. Each export picks a label and number and hands over a
 * function that loads the page, so the page is made only when the preview calls for it. The
 * document modules are imported at that moment too, which keeps them out of the first load.
 */
import { previewPaper } from '../../delivery/preview/previewPaper'
import type { DocumentPage } from '../../documents/makePdf'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'

type Options = { isCopy?: boolean }

/**
 * Turns a missing page into an error with a text for the user, so the preview is never handed
 * null.
 */
function need(page: DocumentPage | null) {
  if (!page) throw new Error(currentTexts().errorCreatePreview)
  return page
}

async function loadReport(jobId: string, withDiscount: boolean, options?: Options) {
  const { loadJobPage } = await import('../../documents/jobPdf/generateJobPdfFile')
  return need(await loadJobPage(jobId, withDiscount, options))
}

async function loadInvoice(id: string, options: Options) {
  const { loadInvoicePage } = await import('../../documents/invoicePdf/loadInvoicePage')
  return need(await loadInvoicePage(id, options))
}

async function loadLetter(job: EstimateRecord) {
  const { loadCoverLetterPage } = await import('../../documents/claims/coverLetterPdf')
  return loadCoverLetterPage(job)
}

/** As it would go out now. It is mailed from its dialog, with the others. */
const show = (label: string, number: string | undefined, loadPage: () => Promise<DocumentPage>) =>
  previewPaper({ label, number, loadPage, mail: undefined })

export const previewLetter = (job: EstimateRecord) =>
  show(currentTexts().deckblatt, job.reportNumber, () => loadLetter(job))

/**
 * The insurer's report is made without the customer's discount.
 */
export const previewReport = (job: EstimateRecord) =>
  show(currentTexts().rapport, job.reportNumber, () => loadReport(job.id, false))

/**
 * The customer's copy does show the discount, and is marked as a copy.
 */
export const previewReportCopy = (job: EstimateRecord) =>
  show(currentTexts().insuranceKundeKopieRapport, job.reportNumber, () =>
    loadReport(job.id, true, { isCopy: true }),
  )

export const previewInvoiceCopy = (id: string, number: string | undefined) =>
  show(currentTexts().insuranceKundeKopieRechnung, number, () => loadInvoice(id, { isCopy: true }))
