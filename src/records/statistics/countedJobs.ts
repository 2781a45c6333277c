/*
 * Decides by status, origin and document type which jobs count as the business's own work. A job
 * without a document type is no work report.
 */
import { WORK_REPORT_TYPES } from '../../engine/documentTypes'
import { hasSubOrigin, isSubDelegatedJob } from '../subWork/subJobs'
import type { EstimateRecord } from '../types/estimate'
import type { SubAssignment } from '../types/subAssignment'

export const STATS_WORK_REPORT_TYPES = WORK_REPORT_TYPES

/** Cancelled, handed over or archived. */
export const isClosedJob = ({ status, isArchived }: EstimateRecord) =>
  status === 'Storniert' || status === 'Übergeben' || Boolean(isArchived)

/** Work that the business did itself. */
export const isCountableWorkReport = (job: EstimateRecord) =>
  STATS_WORK_REPORT_TYPES.includes(job.estimatePayload?.documentType ?? '') &&
  !isClosedJob(job) &&
  !hasSubOrigin(job)

/**
 * Both collections are handed on to isSubDelegatedJob for each job, so they must be loaded before.
 * The order of the jobs stays.
 */
export const withoutSubDelegatedJobs = (
  jobs: readonly EstimateRecord[],
  liveAssignments: ReadonlyMap<string, SubAssignment>,
  cancelledAssignmentIds: ReadonlySet<string>,
) => jobs.filter((job) => !isSubDelegatedJob(job, liveAssignments, cancelledAssignmentIds))
