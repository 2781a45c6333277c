import { useEffect, useLayoutEffect, useMemo } from 'react'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'
import type { EstimateRecord } from '../records/types/estimate'
import { endHighlight, useNavigation } from '../state/navigation'
import { filterJobs, UNBILLED } from './filterJobs'
import { cutPage, groupByStatus, type StatusGroup } from './groupByStatus'
import { listJobsOfTab, useTabRule } from './jobsOfTab'
import { useUnbilledCheck } from './jobTasks'
import { choosePage, resetDocumentFilters, useListChoices } from './listChoices'
import { sortJobs } from './sortJobs'

type Jobs = readonly EstimateRecord[]

/** How many jobs were found of each status, "all" first. */
export type StatusCounts = ReadonlyMap<string, number>

/** How long a saved job stands out. */
const HIGHLIGHT_MS = 2_000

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
  const tabOf = useTabRule()
  const listed = useMemo(
    () => listJobsOfTab(jobs, tab, showArchived, tabOf),
    [jobs, tab, showArchived, tabOf],
  )
  const sorted = useMemo(() => sortJobs(listed, sortBy), [listed, sortBy])
  const assignments = useSubAssignments()
  const found = useMemo(
    () => filterJobs(sorted, filters, assignments),
    [sorted, filters, assignments],
  )
  useNothingHidden(listed, found)
  const unbilled = useUnbilled(listed, found)
  const { filterStatus } = filters
  const isOnlyUnbilled = filterStatus === UNBILLED
  /** Of every status, so that each can tell its number. */
  const groups = useMemo(() => groupByStatus(found, tab), [found, tab])
  const shown = useMemo(() => {
    if (isOnlyUnbilled) return groupByStatus(unbilled, tab)
    return groups.filter(({ status }) => filterStatus === 'all' || status === filterStatus)
  }, [groups, filterStatus, isOnlyUnbilled, unbilled, tab])
  const counts: StatusCounts = new Map([
    ['all', found.length],
    ...groups.map(({ status, count }) => [status, count] as const),
    ...(unbilled.length > 0 ? [[UNBILLED, unbilled.length] as const] : []),
  ])
  return { listed, counts, ...usePage(shown) }
}

/**
 * A job that was just saved is not left out by what was looked for before it: it would seem lost. Its
 * status may have changed on purpose.
 */
function useNothingHidden(listed: Jobs, found: Jobs) {
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  const isAmong = (jobs: Jobs) => jobs.some(({ id }) => id === highlighted)
  const isHidden = highlighted !== null && !isAmong(found) && isAmong(listed)
  useLayoutEffect(() => {
    if (isHidden) resetDocumentFilters()
  }, [isHidden])
}

/** Reading the age of thousands of jobs takes too long for every key of a search. */
function useUnbilled(listed: Jobs, found: Jobs) {
  const isUnbilled = useUnbilledCheck()
  const all = useMemo(() => new Set(listed.filter(isUnbilled)), [listed, isUnbilled])
  return useMemo(() => found.filter((job) => all.has(job)), [found, all])
}

function usePage(shown: readonly StatusGroup[]) {
  const pageSize = useListChoices((choices) => choices.pageSize)
  const chosen = useListChoices((choices) => choices.currentPage)
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  const index = useMemo(
    () =>
      highlighted
        ? shown.flatMap((group) => group.jobs).findIndex(({ id }) => id === highlighted)
        : -1,
    [shown, highlighted],
  )
  useHighlight(index, pageSize)
  const total = shown.reduce((sum, { count }) => sum + count, 0)
  const pageCount = Math.max(1, Math.ceil(total / pageSize))
  const page = Math.min(chosen, pageCount)
  const groups = useMemo(() => cutPage(shown, page, pageSize), [shown, page, pageSize])
  return { groups, total, page, pageCount }
}

/** The list turns to the page of the highlighted document, which stands out for a moment. */
export function useHighlight(index: number, pageSize: number) {
  const isFound = index >= 0
  useLayoutEffect(() => {
    if (isFound) choosePage(Math.floor(index / pageSize) + 1)
  }, [isFound, index, pageSize])
  useEffect(() => {
    if (!isFound) return
    const timer = setTimeout(endHighlight, HIGHLIGHT_MS)
    return () => clearTimeout(timer)
  }, [isFound])
}
