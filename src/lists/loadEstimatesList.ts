import { useEffect } from 'react'
import { create } from 'zustand'
import { loadSubAssignments } from '../jobs/subWork/subAssignmentList'
import type { EstimateRecord } from '../records/types/estimate'
import { joinUnread, listenToWrites, type WrittenIds } from '../storage/writtenRows'
import { ascending } from '../utils/ascending'
import { loadMigratedEstimates, readJobs, readJobsInHand } from './loadMigratedEstimates'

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

/** New jobs and those in work, until the whole list stands: the day begins with them. */
export const useJobsInHand = create<{ jobs: readonly EstimateRecord[] | undefined }>(() => ({
  jobs: undefined,
}))

let unread: WrittenIds = 'all'
let lastRead: Promise<unknown> = Promise.resolve()
let lastLook = Promise.resolve()

/** The lists follow every write by themselves; whoever stores something need not think of them. */
export function useLiveJobList() {
  useEffect(() => {
    followJobs()
    return listenToWrites('estimates', followJobs)
  }, [])
}

function followJobs(written?: WrittenIds) {
  const { jobs, isIncomplete } = useJobList.getState()
  if (!jobs || isIncomplete) lastLook = lastLook.then(() => showInHand(written))
  void loadEstimatesList(written)
}

async function showInHand(written: WrittenIds = new Set()) {
  try {
    // Only the assignments tell which of them are done by others.
    const [inHand] = await Promise.all([readJobsInHand(), loadSubAssignments()])
    // A new business has none, and is about to see its first steps.
    if (inHand?.length !== 0 || useJobsInHand.getState().jobs) {
      useJobsInHand.setState({ jobs: inHand })
    }
    const { jobs, isIncomplete } = useJobList.getState()
    if (!jobs || !isIncomplete) return
    const current = written === 'all' ? jobs : await readAgain(written, jobs)
    // The whole list may stand by now.
    if (useJobList.getState().jobs === jobs) useJobList.setState({ jobs: withInHand(current) })
  } catch (error) {
    console.warn('[lists] the jobs in hand come with all others', error)
  }
}

/** What the start screen leads to stands in the list, however old it is. */
const withInHand = (jobs: readonly EstimateRecord[]) =>
  withOthers(jobs, useJobsInHand.getState().jobs)

function withOthers(jobs: readonly EstimateRecord[], others: readonly EstimateRecord[] = []) {
  const listed = new Set(jobs.map(({ id }) => id))
  return [...jobs, ...others.filter(({ id }) => !listed.has(id))]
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
    const jobs = ids === 'all' ? await readAll() : await readAgain(ids)
    useJobList.setState({ jobs, isIncomplete: false, hasFailed: false })
  } catch (error) {
    console.error('Error loading estimates:', error)
    unread = 'all'
    useJobList.setState(keepWholeList)
  }
}

async function readAll() {
  const jobs = await loadMigratedEstimates(showFirst)
  // A job that was finished meanwhile would come back for a moment.
  const { jobs: shown = [], isIncomplete } = useJobList.getState()
  if (unread === 'all') return isIncomplete ? withOthers(shown, jobs) : jobs
  if (unread.size === 0) return jobs
  const written = unread
  unread = new Set()
  return readAgain(written, jobs)
}

/** As the database sorts them. What the program changes by itself stays in its place. */
const byNewestChange = (a: EstimateRecord, b: EstimateRecord) =>
  ascending(b.updatedAt ?? '', a.updatedAt ?? '') || ascending(b.id, a.id)

/** A workshop has thousands of jobs and changes one at a time. */
async function readAgain(ids: ReadonlySet<string>, jobs = useJobList.getState().jobs ?? []) {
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
  if (!useJobList.getState().jobs)
    useJobList.setState({ jobs: withInHand(jobs), isIncomplete: true })
}
