import { isWorkReport } from '../../engine/documentTypes'
import type { EstimateRecord, JobPayload } from '../types/estimate'
import type { SubAssignment } from '../types/subAssignment'

type Job = EstimateRecord | null | undefined

const isSubReport = (job: Job) => job?.estimatePayload?.documentType === 'sub_arbeitsrapport'

/** This business writes the report in the name of a principal and at his rates. */
export const isOwnReport = (job: Pick<JobPayload, 'subJobOrigin'> | null | undefined) =>
  job?.subJobOrigin?.subOriginKind === 'sub_originated'

/** A report that this business started itself can go out before the work is begun. */
export const isSentAsDone = (job: EstimateRecord, withInvoice = false) =>
  withInvoice || !isOwnReport(job)

/** Under which others know a job: that of a principal keeps his number, whatever it got here. */
export function getOutsideNumber(job: EstimateRecord) {
  const { reportNumber, subJobOrigin, estimatePayload: payload } = job
  const given = isOwnReport(job) ? undefined : subJobOrigin?.originalReportNumber
  return given || reportNumber || payload?.reportNumber || ''
}

/** It came back from a subcontractor, or one works on it. */
export const hasSubOrigin = (job: Job) =>
  Boolean(job?.originatedBySub || job?.subcontractorAssignmentId)

export const isSubReportForAuftraggeber = (job: Job) => isSubReport(job) || isOwnReport(job)

/** The bill goes to a principal and not to a customer. */
export const isAuftraggeberBilledJob = (job: Job) =>
  isSubReport(job) || (isOwnReport(job) && !job?.originatedBySub)

export const hasSubConnection = (job: Job) => isSubReportForAuftraggeber(job) || hasSubOrigin(job)

/** `extra` is anything else that ties the job to a subcontractor, such as its assignment. */
export const isSubRelatedJob = (job: Job, extra?: unknown) =>
  Boolean(job) && (hasSubConnection(job) || Boolean(extra))

export function hasSubInvolvement(
  job: Job,
  assignments: readonly SubAssignment[],
  cancelledAssignmentIds: ReadonlySet<string>,
  jobId: string | null | undefined,
) {
  if (hasSubOrigin(job)) return true
  if (!jobId) return false
  return assignments.some((row) => row.estimateId === jobId && !cancelledAssignmentIds.has(row.id))
}

/** Such jobs are left out where the business counts its own work. */
export function isSubDelegatedJob(
  job: Job,
  liveAssignments: ReadonlyMap<string, SubAssignment>,
  cancelledAssignmentIds: ReadonlySet<string>,
) {
  if (!job) return false
  if (isSubReportForAuftraggeber(job) || job.originatedBySub) return true
  if (!isWorkReport(job.estimatePayload?.documentType)) return false
  if (liveAssignments.has(job.id)) return true
  const assignmentId = job.subcontractorAssignmentId
  return assignmentId ? !cancelledAssignmentIds.has(assignmentId) : false
}

export function resolveSubCompanyName(job: Job, assignment: SubAssignment | null | undefined) {
  return (
    job?.originatedBySub?.subCompany ||
    assignment?.subcontractorSnapshot?.companyName ||
    job?.subJobOrigin?.senderCompany ||
    undefined
  )
}

export const subCompanyNameForJob = (
  job: EstimateRecord,
  assignments: ReadonlyMap<string, SubAssignment>,
) => resolveSubCompanyName(job, assignments.get(job.id))

/** The subcontractor still works with figures from before the last change. */
export function isSubUpdatePending({ figuresChangedAt, jobExportSentAt }: SubAssignment) {
  return Boolean(figuresChangedAt && jobExportSentAt && jobExportSentAt < figuresChangedAt)
}

/** When a report that came back was last changed here; empty where nothing tells of it. */
function reportChangedAt(job: Job) {
  const { importedAt, workWrittenAt, figuresChangedAt } = job?.originatedBySub ?? {}
  if (figuresChangedAt) return figuresChangedAt
  // Of what an older release imported nobody knows whether it was the report that changed.
  const updatedAt = (!workWrittenAt && job?.updatedAt) || ''
  return importedAt && updatedAt > importedAt ? updatedAt : ''
}

/** The figures by which its subcontractor is paid may be those from before a change. */
export const hasStaleVonSubFigures = (job: Job) => reportChangedAt(job) !== ''

/** A report that came back was changed here, and its subcontractor does not know yet. */
export function isSubCorrectionPending(job: Job) {
  const { importedAt, correctionSentAt } = job?.originatedBySub ?? {}
  return Boolean(importedAt) && (correctionSentAt ?? '') < reportChangedAt(job)
}

/** The principal lacks the report of the finished work. */
export const isReportOpen = (job: Job) =>
  Boolean(job?.subJobOrigin) && !(job?.completionReportSentAt && job.completionSentFinal)
