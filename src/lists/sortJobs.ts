import { getListDisplayDate } from '../records/jobs/jobDates'
import type { EstimateRecord } from '../records/types/estimate'
import type { SortBy } from './listChoices'

type Compare = (a: EstimateRecord, b: EstimateRecord) => number

export const compareNames = new Intl.Collator('de-CH').compare

/** Reading a date takes longer than comparing it, and sorting compares each many times. */
const times = new WeakMap<EstimateRecord, number>()

function timeOf(job: EstimateRecord) {
  const known = times.get(job)
  if (known !== undefined) return known
  const time = getListDisplayDate(job).getTime()
  times.set(job, time)
  return time
}

/** Jobs without a readable date come last, whichever way the others go. */
const byDate =
  (direction: 1 | -1): Compare =>
  (a, b) => {
    const [first, second] = [timeOf(a), timeOf(b)]
    if (Number.isNaN(first) || Number.isNaN(second)) {
      return Number(Number.isNaN(first)) - Number(Number.isNaN(second))
    }
    return direction * (first - second)
  }

const byCustomer: Compare = (a, b) => compareNames(a.customerName ?? '', b.customerName ?? '')
const byInsurer: Compare = (a, b) => compareNames(a.insurance ?? '', b.insurance ?? '')
const byAmount: Compare = (a, b) => (b.totalCHF ?? 0) - (a.totalCHF ?? 0)

const reverse =
  (compare: Compare): Compare =>
  (a, b) =>
    compare(b, a)

const COMPARE: Record<SortBy, Compare> = {
  'date-desc': byDate(-1),
  'date-asc': byDate(1),
  customer: byCustomer,
  'customer-desc': reverse(byCustomer),
  insurance: byInsurer,
  'insurance-desc': reverse(byInsurer),
  amount: byAmount,
  'amount-asc': reverse(byAmount),
}

export const sortJobs = (jobs: readonly EstimateRecord[], sortBy: SortBy) =>
  [...jobs].sort(COMPARE[sortBy])
