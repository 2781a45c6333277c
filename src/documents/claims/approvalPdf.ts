import { resolveEstimateDocumentLanguage } from '../../data/documentLanguage'
import type { EstimateRecord } from '../../data/records/estimate'
import type { AppSettings } from '../../data/records/settings'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderApprovalHtml } from './renderApproval'

/** What people call the approval of a job. */
export const nameApproval = ({ customerApprovalSnapshot, reportNumber }: EstimateRecord) =>
  `${currentTexts().customerApprovalTitle} ${customerApprovalSnapshot?.reportNumber || reportNumber || ''}`.trim()

/** The page of an approved job, with labels in the language of its documents. */
export const renderApprovalForRecord = async (job: EstimateRecord, settings: AppSettings) =>
  renderApprovalHtml(
    job,
    settings,
    await loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job)),
  )

export const loadApprovalPage = async (job: EstimateRecord): Promise<DocumentPage> => ({
  html: await renderApprovalForRecord(job, useSettings.getState()),
  filename: `${nameApproval(job)}.pdf`,
})
