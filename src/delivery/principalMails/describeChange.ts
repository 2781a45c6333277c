import { isRapportModified } from '../../records/jobFiles/payloadHash'
import type { EstimateRecord } from '../../records/types/estimate'
import { changeNoteQuestion } from './changeNoteQuestion'

/** What was changed in a job has to be explained before its principal learns of it. Nothing when the user gave up. */
export async function describeChange(job: EstimateRecord, typed = '') {
  const { id: jobId, reportNumber = '', subJobOrigin, completionReportSentAt } = job
  const isModified = isRapportModified(job)
  const known = typed.trim() || (isModified && job.completionChangeNote) || ''
  const isOwnReport = subJobOrigin?.subOriginKind === 'sub_originated'
  const isMissing = isModified && !known && !isOwnReport && !completionReportSentAt
  const changeNote = isMissing ? await changeNoteQuestion.ask({ jobId, reportNumber }) : known
  if (changeNote === undefined) return undefined
  return { changeNote, isModified: isModified || changeNote !== '' }
}
