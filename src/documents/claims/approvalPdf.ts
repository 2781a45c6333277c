/*
 * Turns an approved job into a page for a PDF, together with its file name. The number in the name
 * is that of the approval snapshot, else that of the job; without either, the title stands alone.
 * The labels on the page follow the language of the job's documents, whereas the name takes its
 * title from `currentTexts`.
 */
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'

/** What people call the approval of a job. */
export const nameApproval = ({ customerApprovalSnapshot, reportNumber }: EstimateRecord) =>
  `${currentTexts().customerApprovalTitle} ${customerApprovalSnapshot?.reportNumber || reportNumber || ''}`.trim()

/** The page of an approved job, with labels in the language of its documents. */
export const renderApprovalForRecord = async (job: EstimateRecord, settings: AppSettings) =>
  (await import('./renderApproval')).renderApprovalHtml(
    job,
    settings,
    await loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job)),
  )

/**
 * Reads the settings at the moment of the call, so it works outside of components.
 */
export const loadApprovalPage = async (job: EstimateRecord): Promise<DocumentPage> => ({
  html: await renderApprovalForRecord(job, useSettings.getState()),
  filename: `${nameApproval(job)}.pdf`,
})
