import { resolveEstimateDocumentLanguage } from '../../data/documentLanguage'
import type { AbtretungRecord } from '../../data/records/assignment'
import type { EstimateRecord } from '../../data/records/estimate'
import type { AppSettings } from '../../data/records/settings'
import { useSettings } from '../../data/state/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderAssignmentHtml } from './renderAssignment'

/** Older records didn't keep the deductible that they named. */
const withDeductible = (assignment: AbtretungRecord, job: EstimateRecord | undefined) =>
  assignment.assignee ? assignment : { ...assignment, selbstbehalt: job?.selbstbehalt }

/** The page of an assignment, with labels in the language of the job's documents. */
export const renderAssignmentForRecord = async (
  assignment: AbtretungRecord,
  job: EstimateRecord | undefined,
  settings: AppSettings,
) =>
  renderAssignmentHtml(
    withDeductible(assignment, job),
    settings,
    await loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job)),
  )

export const loadAssignmentPage = async (
  assignment: AbtretungRecord,
  job: EstimateRecord | undefined,
): Promise<DocumentPage> => ({
  html: await renderAssignmentForRecord(assignment, job, useSettings.getState()),
  filename: `${assignment.assignmentNumber || 'Abtretung'}.pdf`,
})
