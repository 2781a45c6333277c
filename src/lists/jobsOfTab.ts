import { useMemo } from 'react'
import { DOCUMENT_TYPES, isWorkReport } from '../engine/documentTypes'
import { type SubAssignmentList, useSubAssignments } from '../jobs/subWork/subAssignmentList'
import { isSubDelegatedJob } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import type { AppSettings } from '../records/types/settings'
import type { DocumentTab } from '../state/navigation'
import { useSettings } from '../storage/stores/settings'
import { listOfferedTabs } from './documentTabs'

type Jobs = readonly EstimateRecord[]

/** Where a job is listed. */
export type TabRule = (job: EstimateRecord) => DocumentTab

const hasSubTab = (settings: AppSettings) =>
  listOfferedTabs(settings).some(({ id }) => id === DOCUMENT_TYPES.SUB_WORK)

/** Work that is shared with other workshops has a tab of its own, where that is offered. */
const createTabRule =
  (
    isSubTabOffered: boolean,
    { liveAssignments, cancelledAssignmentIds }: SubAssignmentList,
  ): TabRule =>
  (job) => {
    const type = job.estimatePayload?.documentType || 'kostenvoranschlag'
    if (!isWorkReport(type)) return type
    const isSubWork =
      isSubTabOffered && isSubDelegatedJob(job, liveAssignments, cancelledAssignmentIds)
    return isSubWork ? DOCUMENT_TYPES.SUB_WORK : DOCUMENT_TYPES.WORK_REPORT
  }

/** As it stands at this moment; asked once for many jobs. */
export const getTabRule = () =>
  createTabRule(hasSubTab(useSettings.getState()), useSubAssignments.getState())

/** Another one as soon as jobs may stand elsewhere. */
export function useTabRule() {
  const isSubTabOffered = useSettings(hasSubTab)
  const assignments = useSubAssignments()
  return useMemo(() => createTabRule(isSubTabOffered, assignments), [isSubTabOffered, assignments])
}

export const getJobTab: TabRule = (job) => getTabRule()(job)

export const isPutAway = ({ isArchived, status }: EstimateRecord) =>
  isArchived || status === 'Storniert'

export function listJobsOfTab(
  jobs: Jobs,
  tab: DocumentTab,
  showArchived: boolean,
  tabOf: TabRule = getTabRule(),
): Jobs {
  const ofTab = jobs.filter((job) => tabOf(job) === tab)
  return showArchived ? ofTab : ofTab.filter((job) => !isPutAway(job))
}
