import type { DocumentTab } from '../app/state/navigation'
import type { EstimateRecord } from '../data/records/estimate'
import { getJobTab, isPutAway } from './jobsOfTab'
import { matchesDocumentSearch } from './matchesDocumentSearch'

export type HitsElsewhere = { tab: DocumentTab; isArchive: boolean; count: number }

/** Where a search finds jobs once no other choice leaves them out. */
export function findElsewhere(jobs: readonly EstimateRecord[], search: string): HitsElsewhere[] {
  const places = new Map<string, HitsElsewhere>()
  for (const job of jobs.filter((job) => matchesDocumentSearch(job, search))) {
    const [tab, isArchive] = [getJobTab(job), isPutAway(job)]
    const key = `${isArchive} ${tab}`
    places.set(key, { tab, isArchive, count: (places.get(key)?.count ?? 0) + 1 })
  }
  return [...places.values()]
}
