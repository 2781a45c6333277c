import { sortJobs } from '../../lists/sortJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type { TableSort } from '../../ui/Table'
import { ascending } from '../../utils/ascending'

type Jobs = readonly EstimateRecord[]

const repairDateOf = ({ estimatePayload }: EstimateRecord) => estimatePayload?.repairDate ?? ''

/** ARB-9 comes before ARB-10. */
const compareNumbers = new Intl.Collator('en', { numeric: true, sensitivity: 'base' }).compare

/** A car without a repair date comes last, whichever way the others go. */
export function sortForDashboard(jobs: Jobs, { by, descending }: TableSort): Jobs {
  if (by === 'datum') return sortJobs(jobs, descending ? 'date-desc' : 'date-asc')
  const direction = descending ? -1 : 1
  if (by === 'rapportNr') {
    return jobs.toSorted(
      (a, b) => direction * compareNumbers(a.reportNumber ?? '', b.reportNumber ?? ''),
    )
  }
  return [
    ...jobs
      .filter(repairDateOf)
      .sort((a, b) => direction * ascending(repairDateOf(a), repairDateOf(b))),
    ...jobs.filter((job) => !repairDateOf(job)),
  ]
}
