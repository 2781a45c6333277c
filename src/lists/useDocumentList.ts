import { useLayoutEffect, useMemo } from 'react'
import { useNavigation } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { filterJobs } from './filterJobs'
import { listJobsOfTab } from './jobsOfTab'
import { useUnbilledCheck } from './jobTasks'
import { forgetPage, useListChoices } from './listChoices'
import { sortJobs } from './sortJobs'

type Jobs = readonly EstimateRecord[]

export const useShowArchived = () => {
  const tab = useNavigation((place) => place.activeDocumentTab)
  return useListChoices((choices) => choices.showArchivedByTab[tab] ?? false)
}

/** What the active tab lists under the user's choices. */
export function useDocumentList(jobs: Jobs) {
  const tab = useNavigation((place) => place.activeDocumentTab)
  const showArchived = useShowArchived()
  const sortBy = useListChoices((choices) => choices.sortBy)
  const filters = useListChoices((choices) => choices.filters)
  const listed = useMemo(() => listJobsOfTab(jobs, tab, showArchived), [jobs, tab, showArchived])
  const sorted = useMemo(() => sortJobs(listed, sortBy), [listed, sortBy])
  const isUnbilled = useUnbilledCheck()
  const found = useMemo(
    () => filterJobs(sorted, filters, isUnbilled),
    [sorted, filters, isUnbilled],
  )
  return { listed, found, ...usePage(found) }
}

function usePage(found: Jobs) {
  const pageSize = useListChoices((choices) => choices.pageSize)
  const chosen = useListChoices((choices) => choices.currentPage)
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  useLayoutEffect(() => {
    if (highlighted) forgetPage()
  }, [highlighted])
  const pageCount = Math.max(1, Math.ceil(found.length / pageSize))
  const page = useMemo(() => {
    if (chosen) return Math.min(chosen, pageCount)
    const index = found.findIndex(({ id }) => id === highlighted)
    return Math.floor(Math.max(0, index) / pageSize) + 1
  }, [found, pageSize, pageCount, chosen, highlighted])
  const savedEstimates = useMemo(
    () => found.slice((page - 1) * pageSize, page * pageSize),
    [found, page, pageSize],
  )
  return { savedEstimates, page, pageCount }
}
