import { describeReportNumber } from '../../records/numbering/describeReportNumber'
import { isSubReportForAuftraggeber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { dropEntries, useOpenJob, useWaitingJobs } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { JobRemoval } from '../../storage/repository/removeJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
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
 * With what is being typed there. Its files and its copies on other devices follow, and its number is
 * not given out again. Whoever calls it knows that the job may go.
 */
export async function removeWithEntries(
  job: EstimateRecord,
  removal: Omit<JobRemoval, 'markerFields'>,
) {
  const markerFields = describeReportNumber(job, useSettings.getState(), false)
  await estimateRepo.remove(job.id, { ...removal, markerFields })
  for (const open of [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]) {
    if (open.currentEstimateId === job.id) dropEntries(open)
  }
}

export async function deleteForGood(id: string) {
  const job = await estimateRepo.get(id)
  if (!job) return
  if (!isDeletable(job)) refuseChangedSince()
  // The books would lose what was paid for.
  const blocked = await findBlockerText(job)
  if (blocked) throw new Error(blocked)
  await removeWithEntries(job, { check: (now) => isDeletable(now) || refuseChangedSince() })
  const line = { eventName: 'document.deleted', severity: 'warning' } as const
  logHistory(STORED_JOBS, id, (t) =>
    describe(job, line, job.isArchived ? t.auditDeletedFinal : t.auditDeleted),
  )
}

/** What a subcontractor is owed for it stays, and is there again when the job is restored. */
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
}
