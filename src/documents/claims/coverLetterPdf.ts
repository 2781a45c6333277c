import { resolveEstimateDocumentLanguage } from '../../data/documentLanguage'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { readCaseInsurer } from '../../jobs/insurance/caseInsurer'
import { loadDocumentTexts } from '../loadDocumentTexts'
import type { DocumentPage } from '../makePdf'
import { renderCoverLetterHtml } from './renderCoverLetter'

/** The letter to the insurer of a job, as his case and the address book stand by now. */
export async function loadCoverLetterPage(job: EstimateRecord): Promise<DocumentPage> {
  const settings = useSettings.getState()
  const [insurer, assignment, texts] = await Promise.all([
    readCaseInsurer(job),
    estimateRepo.getAssignmentForEstimate(job.id),
    loadDocumentTexts(resolveEstimateDocumentLanguage(settings, job)),
  ])
  return {
    html: renderCoverLetterHtml({ job, assignment, insurer }, settings, texts),
    filename: `${currentTexts().deckblattFilenamePrefix}-${job.reportNumber || job.id}.pdf`,
  }
}
