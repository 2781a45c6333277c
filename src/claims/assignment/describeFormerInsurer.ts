/*
 * Words the notice for a signed assignment whose insurer is no longer that of the job, with the
 * old insurer and claim number beside the new name.
 */
import { isForInsurerOfJob } from '../../jobs/insurance/caseInsurer'
import type { TextTable } from '../../locales/types'
import { isAssignmentSigned } from '../../records/assignments'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinSearchDetails } from '../../utils/joinTexts'

/** Nothing, unless the customer has signed for another insurer than the job names by now. */
export function describeFormerInsurer(
  job: EstimateRecord,
  assignment: AbtretungRecord | undefined,
  t: TextTable,
) {
  const { insuranceCompany, claimNumber } = assignment ?? {}
  // Callers take undefined as "still valid": showAssignment marks the paper as outdated on any
  // other result.
  if (!isAssignmentSigned(assignment) || isForInsurerOfJob(job, insuranceCompany)) return undefined
  return fillPlaceholders(t.abtretungFormerInsurer, {
    angaben: joinSearchDetails([insuranceCompany, claimNumber && `${t.schadenNr} ${claimNumber}`]),
    versicherung: job.estimatePayload?.vehicle?.insurance ?? '',
  })
}
