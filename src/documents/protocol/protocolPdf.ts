import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { loadDocumentTexts } from '../loadDocumentTexts'
import { type DocumentPage, makePdf } from '../makePdf'
import { renderAcceptanceProtocolHtml } from './renderProtocol'

const getProtocolNumber = ({ abnahmeProtokoll, reportNumber }: EstimateRecord) =>
  abnahmeProtokoll?.snapshot?.reportNumber || reportNumber || ''

/** The page of the job's protocol in the language of its documents; the empty text without one. */
export async function renderAcceptanceProtocolForEstimate(
  job: EstimateRecord,
  settings: AppSettings,
) {
  const { abnahmeProtokoll: protocol } = job
  if (!protocol) return ''
  const texts = await loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job))
  const snapshot = { ...protocol.snapshot, reportNumber: getProtocolNumber(job) }
  return renderAcceptanceProtocolHtml({ ...protocol, snapshot }, settings, texts)
}

/** Gives nothing for a job without a protocol, and the user has been told. */
export async function loadProtocolPage(job: EstimateRecord): Promise<DocumentPage | null> {
  const { abnahmeNotFound, abnahmePdfTitle } = currentTexts()
  const html = await renderAcceptanceProtocolForEstimate(job, useSettings.getState())
  if (html) return { html, filename: `${abnahmePdfTitle}_${getProtocolNumber(job)}.pdf` }
  showToast({ text: abnahmeNotFound, tone: 'error' })
  return null
}

/** The same as a file. It is printed anew each time and stored nowhere. */
export async function makeProtocolPdf(job: EstimateRecord) {
  const page = await loadProtocolPage(job)
  return page && makePdf(page)
}
