import { getListDisplayDate } from '../jobs/jobDates'
import type { EstimateRecord } from '../types/estimate'
import { isClosedJob } from './countedJobs'
import { filterEstimatesForStats, type StatsFilter } from './statsFilter'

/** Technicians are paid for what is finished, which billed jobs are too. */
export const isFinishedWork = (job: EstimateRecord) =>
  job.status === 'Erledigt' && !isClosedJob(job)

/** By the day that is shown beside them. */
const filterByShownDay = (jobs: readonly EstimateRecord[], filter: StatsFilter) =>
  filterEstimatesForStats(jobs, filter, getListDisplayDate)

export const filterPaidWork = (jobs: readonly EstimateRecord[], filter: StatsFilter) =>
  filterByShownDay(jobs.filter(isFinishedWork), filter)

export const hasUnpaidWork = (jobs: readonly EstimateRecord[], filter: StatsFilter) =>
  filterByShownDay(
    jobs.filter((job) => !isFinishedWork(job)),
    filter,
  ).length > 0
