import { groupBy } from '../../engine/groupBy'
import { round2 } from '../../engine/money'
import { getDueAmount, isSubAssignmentPaid } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import type { SubcontractorRecord } from '../../records/types/subcontractor'

/** By currency: francs and euros make no sum. */
export type Sums = ReadonlyMap<string, number>

export type SubSummary = {
  key: string
  companyName: string
  inWork: number
  done: number
  owed: Sums
  paid: Sums
}

type Sources = {
  assignments: Iterable<SubAssignment>
  statements: ReadonlyMap<string, SubBillingStatement>
  subcontractors: readonly SubcontractorRecord[]
  jobs: readonly EstimateRecord[]
}

const isDone = ({ workStatus }: SubAssignment) => workStatus === 'Erledigt'

/** Only money still speaks for a job that was put away. */
const isCounted = (row: SubAssignment, archivedIds: ReadonlySet<string>) =>
  !archivedIds.has(row.estimateId ?? '') || isDone(row) || isSubAssignmentPaid(row)

/** What each subcontractor has in work, is owed and was paid, in the order in which they are met. */
export function summarizeSubWork({ assignments, statements, subcontractors, jobs }: Sources) {
  const archivedIds = new Set(jobs.filter((job) => job.isArchived).map(({ id }) => id))
  const counted = [...assignments].filter((row) => isCounted(row, archivedIds))
  const bySub = groupBy(counted, ({ subcontractorId }) => String(subcontractorId))
  const sumUp = (rows: readonly SubAssignment[]): Sums => {
    const sums = new Map<string, number>()
    for (const row of rows.filter((one) => !one.isExternallyBilled)) {
      const { currency = 'CHF', subBillingStatementId = '' } = row
      const due = getDueAmount(row, statements.get(subBillingStatementId))
      sums.set(currency, round2((sums.get(currency) ?? 0) + due))
    }
    return sums
  }
  return [...bySub].map(([key, rows]): SubSummary => {
    const sub = subcontractors.find(({ id }) => String(id) === key)
    const done = rows.filter(isDone)
    return {
      key,
      companyName: sub?.companyName || rows[0]?.subcontractorSnapshot?.companyName || '–',
      inWork: rows.length - done.length,
      done: done.length,
      owed: sumUp(done.filter((row) => !isSubAssignmentPaid(row))),
      paid: sumUp(rows.filter(isSubAssignmentPaid)),
    }
  })
}
