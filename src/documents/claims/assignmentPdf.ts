/*
 * Turns an assignment into a page for a PDF, together with its file name. A record without an
 * `assignee` counts as an older one and gets the deductible of its job before it is rendered. The
 * job may be missing: then such a record has no deductible, and the language is resolved from the
 * settings without a job.
 */
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'

/** Older records didn't keep the deductible that they named. */
const withDeductible = (assignment: AbtretungRecord, job: EstimateRecord | undefined) =>
  assignment.assignee ? assignment : { ...assignment, selbstbehalt: job?.selbstbehalt }

/** The page of an assignment, with labels in the language of the job's documents. */
export const renderAssignmentForRecord = async (
  assignment: AbtretungRecord,
  job: EstimateRecord | undefined,
  settings: AppSettings,
) =>
  (await import('./renderAssignment')).renderAssignmentHtml(
    withDeductible(assignment, job),
    settings,
    await loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job)),
  )

/**
 * An assignment without a number, or with an empty one, is named 'Abtretung.pdf', so several of
 * them share one file name.
 */
export const loadAssignmentPage = async (
  assignment: AbtretungRecord,
  job: EstimateRecord | undefined,
): Promise<DocumentPage> => ({
  html: await renderAssignmentForRecord(assignment, job, useSettings.getState()),
  filename: `${assignment.assignmentNumber || 'Abtretung'}.pdf`,
})
