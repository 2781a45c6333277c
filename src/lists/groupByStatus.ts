import {
  DOCUMENT_TYPE_DEFS,
  getDefaultStatus,
  getStatusLabel,
  type ShownStatus,
} from '../engine/documentTypes'
import type { TextTable } from '../locales/types'
import { getShownStatus } from '../records/jobs/jobState'
import type { EstimateRecord } from '../records/types/estimate'
import type { DocumentTab } from '../state/navigation'

export const OTHER_STATUSES = 'other'

export type StatusGroup = {
  status: ShownStatus | typeof OTHER_STATUSES
  jobs: readonly EstimateRecord[]
  /** Of all that were found, also on other pages. */
  count: number
}

/**
 * In the order of a job's life. Archived jobs follow, and last come those with a status of earlier
 * days. Within a group the jobs keep their order.
 */
export function groupByStatus(jobs: readonly EstimateRecord[], tab: DocumentTab): StatusGroup[] {
  const ofTab = DOCUMENT_TYPE_DEFS[tab]?.allowedStatuses ?? []
  const order = [...ofTab, 'Archiviert', OTHER_STATUSES] as const
  const groups = new Map(order.map((status) => [status as string, [] as EstimateRecord[]]))
  for (const job of jobs) {
    const status = getShownStatus(job) || getDefaultStatus(tab)
    groups.get(groups.has(status) ? status : OTHER_STATUSES)?.push(job)
  }
  return order
    .map((status) => ({ status, jobs: groups.get(status) ?? [] }))
    .filter((group) => group.jobs.length > 0)
    .map((group) => ({ ...group, count: group.jobs.length }))
}

/** The groups that reach into a page, with the jobs that stand on it. */
export function cutPage(groups: readonly StatusGroup[], page: number, pageSize: number) {
  let start = (page - 1) * pageSize
  return groups
    .map((group) => {
      const jobs = group.jobs.slice(Math.max(0, start), Math.max(0, start + pageSize))
      start -= group.count
      return { ...group, jobs }
    })
    .filter((group) => group.jobs.length > 0)
}

export const getGroupLabel = (status: string, t: TextTable) =>
  status === OTHER_STATUSES ? t.sonstige : getStatusLabel(status, t)
