import {
  answersSettledOrder,
  findDelegation,
  numberOfCompletion,
} from '../../jobs/partnerFiles/findDelegation'
import {
  type FoundJob,
  findCorrectionTarget,
  findDelegatedResendTarget,
  findEarlierReport,
  findForwardTarget,
  numberOfCorrection,
} from '../../jobs/partnerFiles/findTargets'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { computeWorkHash, isWorkChanged } from '../../records/jobFiles/payloadHash'
import { isSelfSubImport } from '../../records/jobFiles/senderTests'
import { codeOf } from '../../records/jobFiles/subImportError'
import { isSubCorrectionPending, isSubUpdatePending } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type { MasterLists } from '../../records/types/masterLists'
import type { AppSettings } from '../../records/types/settings'
import type { SubAssignment } from '../../records/types/subAssignment'
import { findUnsavedJob } from '../../state/openJob'

export type Lists = Pick<MasterLists, 'auftraggeber' | 'subcontractors'> & {
  /** The newest change first. */
  jobs: readonly EstimateRecord[]
  assignments: readonly SubAssignment[]
  settings: AppSettings
}

/** Why the file can't be taken over as things are. */
export type Obstacle = {
  code: string
  number?: string | undefined
  /** In the archive, or in the way. */
  job?: EstimateRecord | undefined
}

export type Affected = {
  /** The job that changes. Without one and without an obstacle the file brings something new. */
  target?: EstimateRecord | undefined
  assignment?: SubAssignment | undefined
  /** The report is of an order that was paid before the subcontractor got this one. */
  isOfPaidOrder?: boolean
  obstacle?: Obstacle | undefined
}

const foundJob = ({ target, archived }: FoundJob, archivedCode: string): Affected =>
  archived
    ? { obstacle: { code: archivedCode, number: archived.reportNumber, job: archived } }
    : { target }

/** Its work is over here, whatever the subcontractor still reports. */
const unlessClosed = (affected: Affected): Affected => {
  const { target: job } = affected
  const isClosed = job?.status === 'Storniert' || job?.status === 'Übergeben'
  return isClosed ? { obstacle: { code: 'LOCKED', number: job.reportNumber, job } } : affected
}

function findResent(file: PartnerFile, { jobs, auftraggeber }: Lists): Affected {
  const found = findDelegatedResendTarget(file.manifest, jobs, auftraggeber)
  const isForwarded = Boolean(found.archived?.subJobOrigin?.forwardedTo)
  return foundJob(found, isForwarded ? 'SUB_RESEND_FORWARDED' : 'SUB_RESEND_ARCHIVED')
}

function findCorrected({ manifest }: PartnerFile, { jobs, auftraggeber }: Lists): Affected {
  const found = findCorrectionTarget(manifest, jobs, auftraggeber)
  if (found.target || found.archived) return foundJob(found, 'SUB_CORRECTION_ARCHIVED')
  return { obstacle: { code: 'SUB_CORRECTION_NO_MATCH', number: numberOfCorrection(manifest) } }
}

function findForwarded({ manifest }: PartnerFile, { jobs }: Lists): Affected {
  const { updateTarget, conflict, conflictOwnForward } = findForwardTarget(manifest, jobs)
  if (!conflict) return { target: updateTarget }
  const code = conflictOwnForward ? 'SUB_FORWARD_OWN' : 'SUB_FORWARD_NUMBER_CONFLICT'
  return { obstacle: { code, number: conflict.reportNumber, job: conflict } }
}

function findCompleted({ manifest }: PartnerFile, lists: Lists): Affected {
  try {
    const { assignment, job } = findDelegation(manifest, lists)
    const isOfPaidOrder = answersSettledOrder(manifest, job)
    if (!job.isArchived) return unlessClosed({ target: job, assignment, isOfPaidOrder })
    return { obstacle: { code: 'SUB_RESEND_ARCHIVED', number: job.reportNumber, job } }
  } catch (failure) {
    const code = codeOf(failure)
    if (!code) throw failure
    return { obstacle: { code, number: numberOfCompletion(manifest) } }
  }
}

/** What of this business the file is about. */
export function findAffected(file: PartnerFile, lists: Lists): Affected {
  if (isSelfSubImport(file.manifest, lists.settings)) return { obstacle: { code: 'SELF' } }
  switch (file.kind) {
    case 'delegation':
    case 'terms':
      return {}
    case 'job':
      return findResent(file, lists)
    case 'sub_originated':
      return unlessClosed({ target: findEarlierReport(file, lists.jobs) })
    case 'completion':
      return findCompleted(file, lists)
    case 'forward':
      return findForwarded(file, lists)
    case 'correction':
      return findCorrected(file, lists)
  }
}

/** It is saved before the file changes the job. */
function isWorkTyped(jobId: string) {
  const { currentEstimate, untouchedEstimate } = findUnsavedJob(jobId) ?? {}
  return computeWorkHash(currentEstimate) !== computeWorkHash(untouchedEstimate)
}

/** Whether somebody here has changed the job since its partner had it, and so loses that. */
export function hasLocalEdits({ kind }: PartnerFile, { target, assignment }: Affected) {
  if (!target) return false
  if (kind === 'completion') return assignment !== undefined && isSubUpdatePending(assignment)
  if (kind === 'sub_originated') return isSubCorrectionPending(target)
  const { subUpdateBaselineHash, importPayloadHash, completionReportSentAt, updatedAt } = target
  const baseline = subUpdateBaselineHash ?? importPayloadHash
  if (isWorkTyped(target.id)) return true
  if (baseline) return isWorkChanged(target.estimatePayload, baseline)
  if (kind !== 'correction') return false
  return Boolean(completionReportSentAt && updatedAt && updatedAt > completionReportSentAt)
}

/**
 * Whether the job was brought further since the file was written, by a newer one, by what this workshop has
 * sent, or by changes here to what this very file has brought: then it would go back to an earlier state.
 */
export function isOutdated(file: PartnerFile, affected: Affected) {
  const { exportedAt } = file.manifest
  if (!exportedAt) return false
  const { target, assignment } = affected
  const { subJobOrigin, originatedBySub } = target ?? {}
  const taken = [subJobOrigin, originatedBySub, assignment].map((from) => from?.workWrittenAt)
  const sent = [originatedBySub?.correctionSentAt, assignment?.jobExportSentAt]
  return (
    [...taken, ...sent].some((time) => time && time > exportedAt) ||
    (taken.includes(exportedAt) && hasLocalEdits(file, affected))
  )
}
