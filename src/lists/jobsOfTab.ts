import type { DocumentTab } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { isWorkReport } from '../engine/documentTypes'

type Jobs = readonly EstimateRecord[]

export function getJobTab({ estimatePayload }: EstimateRecord): DocumentTab {
  const type = estimatePayload?.documentType || 'kostenvoranschlag'
  return isWorkReport(type) ? 'arbeitsrapport' : type
}

export const isPutAway = ({ isArchived, status }: EstimateRecord) =>
  isArchived || status === 'Storniert'

export function listJobsOfTab(jobs: Jobs, tab: DocumentTab, showArchived: boolean): Jobs {
  const ofTab = jobs.filter((job) => getJobTab(job) === tab)
  return showArchived ? ofTab : ofTab.filter((job) => !isPutAway(job))
}
