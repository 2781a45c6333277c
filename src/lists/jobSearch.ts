/*
 * Feeds the jobs into the general search from the store of the job list, so that hits can appear
 * while the jobs are still being read.
 */
import { createSearchGroup } from '../records/search/searchGroup'
import { jobRule } from '../records/search/searchRules'
import type { EstimateRecord } from '../records/types/estimate'
import { loadEstimatesList, useJobList } from './loadEstimatesList'
import { showJob } from './switchDocumentTab'

/** The jobs in the search over everything; a hit stands out in its list. */
export const jobSearch = createSearchGroup({ rule: jobRule, read: readJobs, open: showJob })

/**
 * Shows what is already there, then every change during the loading, and the final state once
 * more. Jobs that are still undefined after that count as a failure; an empty list does not.
 */
async function readJobs(show: (jobs: readonly EstimateRecord[]) => void) {
  const showRead = () => {
    const { jobs } = useJobList.getState()
    if (jobs) show(jobs)
    return Boolean(jobs)
  }
  showRead()
  const stop = useJobList.subscribe(showRead)
  await loadEstimatesList()
  stop()
  if (!showRead()) throw new Error('The jobs could not be read')
}
