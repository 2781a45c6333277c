import { dropEntries, useOpenJob, useWaitingJobs } from '../../app/state/openJob'
import { markerOf } from '../../data/merging/isDeleted'
import { describeReportNumber } from '../../data/numbering/describeReportNumber'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { writeToWorkFolder } from '../../data/repository/writeToWorkFolder'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { isSubReportForAuftraggeber } from '../../data/subWork/subJobs'
import { changeStoredJob, STORED_JOBS } from '../changeStoredJob'
import { type HistoryLine, logHistory } from '../writeChange'
import { findBlockerText } from './findBlockerText'
import { getLoggedLabel, refuseChangedSince } from './statusHistory'

/** Only what nobody else has seen and what was put away before; any other job is archived. */
export function isDeletable(job: EstimateRecord) {
  const { isArchived, status, emailSentAt, completionReportSentAt, invoiceId, quittungId } = job
  if (isArchived) return true
  const isFresh = !status || status === 'Entwurf' || status === 'Neu'
  const isKnown = emailSentAt || (isSubReportForAuftraggeber(job) && completionReportSentAt)
  return isFresh && !(isKnown || invoiceId || quittungId)
}

const describe = (
  job: EstimateRecord,
  line: Pick<HistoryLine, 'eventName' | 'severity'>,
  done: string,
): HistoryLine => ({
  ...line,
  eventCategory: 'lifecycle',
  summary: `${getLoggedLabel(job)} ${done}`,
  metadata: {
    reportNumber: job.reportNumber,
    documentType: job.estimatePayload?.documentType,
  },
})

/**
 * The files go first: from one that is left, the other devices would bring the job back. Its number
 * is not given out again.
 */
export async function deleteForGood(id: string) {
  const job = await estimateRepo.get(id)
  if (!job) return
  if (!isDeletable(job)) refuseChangedSince()
  // The books would lose what was paid for.
  const blocked = await findBlockerText(job)
  if (blocked) throw new Error(blocked)
  const { reportNumber: label } = job
  const texts = currentTexts()
  if (!(await writeToWorkFolder((mirror) => mirror.removeEstimateFromVault(job)))) {
    throw new Error(texts.vaultDeleteFailedAbort)
  }
  await writeToWorkFolder((mirror) => mirror.removeSnapshotsFromVault('estimate', id))
  const removed = await estimateRepo.remove(id, (now) => isDeletable(now) || refuseChangedSince())
  for (const open of [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]) {
    if (open.currentEstimateId === id) dropEntries(open)
  }
  const deletedAt = new Date().toISOString()
  const number = describeReportNumber(job, useSettings.getState(), false)
  await writeToWorkFolder((mirror) =>
    mirror.appendTombstone({
      type: 'estimate',
      ...markerOf(removed ?? job),
      deletedAt,
      label,
      ...number,
    }),
  )
  const done = job.isArchived ? texts.auditDeletedFinal : texts.auditDeleted
  const line = { eventName: 'document.deleted', severity: 'warning' } as const
  logHistory(STORED_JOBS, id, () => describe(job, line, done))
}

export async function archiveJob(id: string) {
  const archivedAt = new Date().toISOString()
  await changeStoredJob(id, {
    right: 'always',
    change: (job) => ({ ...job, isArchived: true, archivedAt }),
    keep: () => undefined,
    event: (job) =>
      describe(
        job,
        { eventName: 'document.archived', severity: 'info' },
        currentTexts().auditArchived,
      ),
  })
  await estimateRepo.deleteSubAssignmentsForEstimate(id)
}
