import type { EstimateRecord } from '../data/records/estimate'
import { createSearchGroup } from '../data/search/searchGroup'
import { jobRule } from '../data/search/searchRules'
import { loadEstimatesList, useJobList } from './loadEstimatesList'
import { showJob } from './switchDocumentTab'

/** The jobs in the search over everything; a hit stands out in its list. */
export const jobSearch = createSearchGroup({ rule: jobRule, read: readJobs, open: showJob })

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
