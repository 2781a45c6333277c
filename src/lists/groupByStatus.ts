import type { DocumentTab } from '../app/state/navigation'
import { getShownStatus } from '../data/jobs/jobState'
import type { EstimateRecord } from '../data/records/estimate'
import { DOCUMENT_TYPE_DEFS, getDefaultStatus, type ShownStatus } from '../engine/documentTypes'

export const OTHER_STATUSES = 'other'

export type StatusGroup = { status: ShownStatus | typeof OTHER_STATUSES; jobs: EstimateRecord[] }

/**
 * In the order of a job's life. Archived jobs follow, and last come those with a status of earlier
 * days. Within a group the jobs keep their order.
 */
export function groupByStatus(jobs: readonly EstimateRecord[], tab: DocumentTab): StatusGroup[] {
  const ofTab = DOCUMENT_TYPE_DEFS[tab]?.allowedStatuses ?? []
  const order = [...ofTab, 'Archiviert', OTHER_STATUSES] as const
  const groups = new Map(order.map((status) => [status, { status, jobs: [] as EstimateRecord[] }]))
  for (const job of jobs) {
    const group =
      groups.get(getShownStatus(job) || getDefaultStatus(tab)) ?? groups.get(OTHER_STATUSES)
    group?.jobs.push(job)
  }
  return [...groups.values()].filter((group) => group.jobs.length > 0)
}
