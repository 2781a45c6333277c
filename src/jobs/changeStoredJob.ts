import { getDefaultStatus, STATUS_LABEL_KEYS } from '../engine/documentTypes'
import { ownEntry } from '../engine/values'
import type { EstimateRecord } from '../records/types/estimate'
import { changeOpenJob, type OpenJob, useOpenJob, useWaitingJobs } from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import type { ReportedWork } from '../storage/repository/partnerWork'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { type ChangeClassification, classifyChange } from './classifyChange'
import { getDocumentPolicy, needsVersionOnStatusChange } from './documentPolicy'
import { type KeptState, type StoredChange, type StoredKind, writeChange } from './writeChange'

/** A job from an import may have no status, or one that nobody knows: it counts as a new one. */
export function getPolicyOfJob({ estimatePayload, status, emailSentAt }: EstimateRecord) {
  const type = estimatePayload?.documentType || 'arbeitsrapport'
  const isKnown = ownEntry(STATUS_LABEL_KEYS, status) !== undefined
  const { region } = useSettings.getState()
  return getDocumentPolicy(
    type,
    isKnown ? status : getDefaultStatus(type),
    region,
    Boolean(emailSentAt),
  )
}

/** Once others may know the price of a job, its old state stays to be looked up. */
export function keepBeforeNewPrice(
  job: EstimateRecord,
  { category, complianceFields: changedFields }: ChangeClassification,
): KeptState | undefined {
  if (category !== 'compliance' || !getPolicyOfJob(job).requiresVersion) return undefined
  const metadata = { trigger: 'compliance_change', status: job.status, changedFields }
  return { trigger: 'pre_edit', metadata }
}

function keepBefore(before: EstimateRecord, after: EstimateRecord) {
  const { status: from } = before
  const { status: to, estimatePayload = {} } = after
  if (from !== to && needsVersionOnStatusChange(from, to)) {
    return { trigger: 'status_change', metadata: { from, to } }
  }
  const options = { isRepairAction: false }
  const change = classifyChange(before, after, estimatePayload, options, currentTexts())
  return keepBeforeNewPrice(before, change)
}

export const STORED_JOBS = {
  entityType: 'estimate',
  read: estimateRepo.get,
  write: estimateRepo.change,
  getPolicy: getPolicyOfJob,
  keep: keepBefore,
} as const

/**
 * Changes a job wherever it is: in the database and, when it is open or waits there, in the editor,
 * where entries that aren't saved yet stay. Throws what to tell the user when the job is locked or gone.
 */
export const changeStoredJob = (id: string, change: StoredChange<EstimateRecord>) =>
  changeJobOfKind(STORED_JOBS, id, change)

/** The same, with all that the report of a subcontractor brings beside it: everything or nothing. */
export const changeReportedJob = (
  id: string,
  change: StoredChange<EstimateRecord>,
  work: ReportedWork,
) => {
  const write: typeof STORED_JOBS.write = (jobId, makeChange, options) =>
    estimateRepo.changeReported(jobId, makeChange, options ?? {}, work)
  return changeJobOfKind({ ...STORED_JOBS, write }, id, change)
}

async function changeJobOfKind(
  kind: StoredKind<EstimateRecord>,
  id: string,
  change: StoredChange<EstimateRecord>,
) {
  const written = await writeChange(kind, id, change)
  if (!written) throw new Error(currentTexts().estimateNotFound)
  changeInEditor(id, written.change)
  return written
}

export function changeInEditor(id: string, change: (job: EstimateRecord) => EstimateRecord) {
  for (const job of [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]) {
    if (job.currentEstimateId === id) changeOpenJob(job.session, changeEntries(job, change))
  }
}

/**
 * The record as it was opened is changed too and not replaced: what another window changed in the
 * job is still noticed by the next save.
 */
function changeEntries(job: OpenJob, change: (job: EstimateRecord) => EstimateRecord) {
  const { openRecord, currentEstimate, untouchedEstimate, selbstbehalt } = job
  if (!openRecord) return {}
  const record = change(openRecord)
  const shown = change({ ...openRecord, estimatePayload: currentEstimate, selbstbehalt })
  const entries = shown.estimatePayload ?? currentEstimate
  return {
    currentEstimate: entries,
    ...(currentEstimate === untouchedEstimate && { untouchedEstimate: entries }),
    selbstbehalt: shown.selbstbehalt,
    openRecord: record,
    originalDocumentType: record.estimatePayload?.documentType ?? job.originalDocumentType,
  }
}
