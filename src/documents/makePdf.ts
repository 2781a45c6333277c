import { renderHtmlToPdf } from '../host/renderHtmlToPdf'
import { currentTexts } from '../storage/stores/currentTexts'
import { showToast } from '../ui/toasts'

export type DocumentPage = { html: string; filename: string }

type Options = {
  /** Nobody waits for the document: nothing is told. */
  isSilent?: boolean | undefined
}

/** Gives nothing when there is none and the user has been told. */
export async function makePdf({ html, filename }: DocumentPage, { isSilent }: Options = {}) {
  try {
    return await renderHtmlToPdf(html, filename)
  } catch (failure) {
    console.error('[makePdf] PDF generation failed:', failure)
    if (!isSilent) showToast({ text: currentTexts().pdfGenerationFailed, tone: 'error' })
    return null
  }
}
