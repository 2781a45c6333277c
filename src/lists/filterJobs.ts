import { type SubAssignmentList, useSubAssignments } from '../jobs/subWork/subAssignmentList'
import { isParkingJob } from '../records/jobs/jobKind'
import { subCompanyNameForJob } from '../records/subWork/subJobs'
import { matchesSubFilter } from '../records/subWork/subState'
import type { EstimateRecord } from '../records/types/estimate'
import type { ListFilters } from './listChoices'
import { matchesDocumentSearch } from './matchesDocumentSearch'

const isChosen = (choice: string, value: string | undefined) =>
  choice === 'all' || choice === (value ?? '')

const damageOf = (job: EstimateRecord) => (isParkingJob(job) ? 'park' : 'hagel')

/** Stands among the statuses: finished work that waits for its invoice. */
export const UNBILLED = 'unbilled'

type Assignments = Pick<SubAssignmentList, 'liveAssignments' | 'paidJobIds'>

const matchesSubWork = (
  job: EstimateRecord,
  { filterSubCompany, filterSubState }: ListFilters,
  { liveAssignments, paidJobIds }: Assignments,
) =>
  isChosen(filterSubCompany, subCompanyNameForJob(job, liveAssignments)) &&
  matchesSubFilter(job, liveAssignments.get(job.id), paidJobIds, filterSubState)

/** All but the status: the list counts the jobs of each. */
export const filterJobs = (
  jobs: readonly EstimateRecord[],
  filters: ListFilters,
  assignments: Assignments = useSubAssignments.getState(),
) =>
  jobs.filter(
    (job) =>
      matchesSubWork(job, filters, assignments) &&
      isChosen(filters.filterCustomer, job.customerName) &&
      isChosen(filters.filterInsurance, job.insurance) &&
      isChosen(filters.filterDocSubType, damageOf(job)) &&
      matchesDocumentSearch(job, filters.documentSearchQuery),
  )
