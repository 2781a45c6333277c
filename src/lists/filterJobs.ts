import { isParkingJob } from '../data/jobs/jobKind'
import type { EstimateRecord } from '../data/records/estimate'
import type { ListFilters } from './listChoices'
import { matchesDocumentSearch } from './matchesDocumentSearch'

const isChosen = (choice: string, value: string | undefined) =>
  choice === 'all' || choice === (value ?? '')

const damageOf = (job: EstimateRecord) => (isParkingJob(job) ? 'park' : 'hagel')

/** Stands among the statuses: finished work that waits for its invoice. */
export const UNBILLED = 'unbilled'

/** All but the status: the list counts the jobs of each. */
export const filterJobs = (jobs: readonly EstimateRecord[], filters: ListFilters) =>
  jobs.filter(
    (job) =>
      isChosen(filters.filterCustomer, job.customerName) &&
      isChosen(filters.filterInsurance, job.insurance) &&
      isChosen(filters.filterDocSubType, damageOf(job)) &&
      matchesDocumentSearch(job, filters.documentSearchQuery),
  )
