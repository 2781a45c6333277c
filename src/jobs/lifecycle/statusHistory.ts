import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { getPolicyOfJob } from '../changeStoredJob'
import { getLockText, type HistoryLine } from '../writeChange'

/** What people call a job. */
export const getJobLabel = ({ reportNumber, kvaNr }: EstimateRecord) => reportNumber || kvaNr || ''

/** For the history, where each line begins with a name. */
export const getLoggedLabel = (job: EstimateRecord) =>
  getJobLabel(job) || currentTexts().auditDocument

export const describeStatus = (before: EstimateRecord, after: EstimateRecord): HistoryLine => ({
  eventCategory: 'status',
  eventName: 'status.changed',
  severity: 'audit',
  summary: `${getJobLabel(before)}: ${before.status} → ${after.status}`,
  metadata: {
    from: before.status,
    to: after.status,
    documentType: before.estimatePayload?.documentType,
  },
})

/** Such a job is restored or taken back first. */
export function refusePutAside(job: EstimateRecord) {
  if (job.isArchived || job.status === 'Storniert' || job.status === 'Übergeben') {
    throw new Error(getLockText(getPolicyOfJob(job)))
  }
}

/** The job as it was when the user decided is no longer the one that is stored. */
export const refuseChangedSince = () => {
  throw new Error(currentTexts().jobChangedSince)
}
