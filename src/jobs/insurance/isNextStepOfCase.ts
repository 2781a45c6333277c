import { isOwnWorkReport } from '../../engine/documentTypes'
import { hasInsurer } from '../../records/jobs/jobKind'
import { hasTransferLink } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { useAssignedJobs } from './assignedJobs'
import { useCaseStates } from './caseStates'

export const isInsurable = (job: EstimateRecord) =>
  hasInsurer(job) &&
  isOwnWorkReport(job.estimatePayload?.documentType) &&
  job.status !== 'Storniert' &&
  !hasTransferLink(job)

/** An insurer is to pay: a case was begun, or the customer has signed his claim over. */
function isForInsurer({ id, invoiceId, quittungId, externBilledAt }: EstimateRecord) {
  const state = useCaseStates.getState().caseStates.get(id)
  const isBilled = invoiceId || quittungId || externBilledAt
  return state ? state === 'active' : !isBilled && useAssignedJobs.getState().assignedJobIds.has(id)
}

/** The work is done, and nobody has billed the insurer yet. */
export const isNextStepOfCase = (job: EstimateRecord) =>
  job.status === 'Erledigt' && isInsurable(job) && isForInsurer(job)
