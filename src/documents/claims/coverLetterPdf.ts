/*
 * Gathers what the letter needs and returns the finished HTML with a file name for the PDF. The
 * insurer, the assignment and the texts don't depend on each other, so they are read at the same
 * time, and if one read fails the whole load fails.
 */
import { readCaseInsurer, readCurrentAssignment } from '../../jobs/insurance/caseInsurer'
import type { EstimateRecord } from '../../records/types/estimate'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderCoverLetterHtml } from './renderCoverLetter'

/** The letter to the insurer of a job, as his case and the address book stand by now. */
export async function loadCoverLetterPage(job: EstimateRecord): Promise<DocumentPage> {
  const settings = useSettings.getState()
  const [insurer, assignment, texts] = await Promise.all([
    readCaseInsurer(job),
    readCurrentAssignment(job),
    loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job)),
  ])
  // The job id steps in for a missing or empty report number.
  return {
    html: renderCoverLetterHtml({ job, assignment, insurer }, settings, texts),
    filename: `${currentTexts().deckblattFilenamePrefix}-${job.reportNumber || job.id}.pdf`,
  }
}
