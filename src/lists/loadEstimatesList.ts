import { useEffect } from 'react'
import { create } from 'zustand'
import type { EstimateRecord } from '../records/types/estimate'
import { joinUnread, listenToWrites, type WrittenIds } from '../storage/writtenRows'
import { ascending } from '../utils/ascending'
import { loadMigratedEstimates, readJobs } from './loadMigratedEstimates'

interface JobList {
  /** Missing until the first were read. */
  jobs: readonly EstimateRecord[] | undefined
  /** Older jobs are still being read. */
  isIncomplete: boolean
  hasFailed: boolean
}

export const useJobList = create<JobList>(() => ({
  jobs: undefined,
  isIncomplete: false,
  hasFailed: false,
}))

let unread: WrittenIds = 'all'
let lastRead: Promise<unknown> = Promise.resolve()

/** The lists follow every write by themselves; whoever stores something need not think of them. */
export function useLiveJobList() {
  useEffect(() => {
    void loadEstimatesList()
    return listenToWrites('estimates', loadEstimatesList)
  }, [])
}

/** Reads what isn't read yet: all jobs at first and after a failure, then the written ones. */
export function loadEstimatesList(written: WrittenIds = new Set()) {
  unread = joinUnread(unread, written)
  lastRead = lastRead.then(readUnread)
  return lastRead
}

async function readUnread() {
  const ids = unread
  if (ids !== 'all' && ids.size === 0) return
  unread = new Set()
  try {
    const jobs = ids === 'all' ? await loadMigratedEstimates(showFirst) : await readAgain(ids)
    useJobList.setState({ jobs, isIncomplete: false, hasFailed: false })
  } catch (error) {
    console.error('Error loading estimates:', error)
    unread = 'all'
    useJobList.setState(keepWholeList)
  }
}

/** As the database sorts them. What the program changes by itself stays in its place. */
const byNewestChange = (a: EstimateRecord, b: EstimateRecord) =>
  ascending(b.updatedAt ?? '', a.updatedAt ?? '') || ascending(b.id, a.id)

/** A workshop has thousands of jobs and changes one at a time. */
async function readAgain(ids: ReadonlySet<string>) {
  const { jobs = [] } = useJobList.getState()
  const others = jobs.filter(({ id }) => !ids.has(id))
  return [...(await readJobs([...ids])), ...others].sort(byNewestChange)
}

/** Half a list would look as if the other jobs were lost. */
const keepWholeList = ({ jobs, isIncomplete }: JobList): JobList => ({
  jobs: isIncomplete ? undefined : jobs,
  isIncomplete: false,
  hasFailed: true,
})

/** The lists keep what they had, but an empty one need not wait for the oldest job. */
function showFirst(jobs: readonly EstimateRecord[]) {
  if (!useJobList.getState().jobs) useJobList.setState({ jobs, isIncomplete: true })
}
