import { groupBy } from '../../engine/groupBy'
import { ascending } from '../../utils/ascending'
import { updatedAtMs } from '../recordVersions'
import type { SubAssignment } from '../types/subAssignment'

/** The payment says more about a delegation than the work. */
export function subAssignmentRank({ workStatus, paymentStatus }: SubAssignment) {
  if (paymentStatus === 'Bezahlt') return 7
  if (paymentStatus === 'Teilbezahlt') return 6
  if (paymentStatus === 'Abrechnung erstellt') return 5
  if (workStatus === 'Erledigt') return 3
  return workStatus === 'In Arbeit' ? 2 : 1
}

/** Negative when `a` is preferred. All devices must come to the same row. */
export function compareSubAssignmentTiebreak(a: SubAssignment, b: SubAssignment) {
  return (
    ascending(b.version ?? 0, a.version ?? 0) ||
    ascending(updatedAtMs(b), updatedAtMs(a)) ||
    ascending(b.lastEditedByDeviceId ?? '', a.lastEditedByDeviceId ?? '') ||
    ascending(b.id, a.id)
  )
}

const isCancelled = (row: SubAssignment) => row.workStatus === 'Storniert'

function isPreferred(row: SubAssignment, best: SubAssignment) {
  const lead = subAssignmentRank(row) - subAssignmentRank(best)
  return lead > 0 || (lead === 0 && compareSubAssignmentTiebreak(row, best) < 0)
}

/** The row that counts among those of one job. */
export function pickSubAssignmentWinner(rows: readonly SubAssignment[]): SubAssignment | undefined {
  const live = rows.filter((row) => !isCancelled(row))
  let best: SubAssignment | undefined
  for (const row of live.length > 0 ? live : rows) {
    if (!best || isPreferred(row, best)) best = row
  }
  return best
}

const byJob = (rows: readonly SubAssignment[]) =>
  groupBy(
    rows.filter((row) => row.estimateId),
    (row) => row.estimateId ?? '',
  )

/** One row for each job, in the order in which the jobs are first met. */
export function pickSubAssignmentPerEstimate(rows: readonly SubAssignment[]): SubAssignment[] {
  return [...byJob(rows).values()].flatMap((group) => pickSubAssignmentWinner(group) ?? [])
}

export type DuplicateSubAssignments = {
  /** The rows to remove. */
  losers: SubAssignment[]
  loserToSurvivor: Map<string, string>
  /** Jobs that several subcontractors work on, which is legitimate. */
  conflictEstimateIds: string[]
}

/** Older releases could delegate a job twice to one subcontractor. Cancelled rows are history. */
export function resolveDuplicateSubAssignments(
  rows: readonly SubAssignment[],
): DuplicateSubAssignments {
  const result: DuplicateSubAssignments = {
    losers: [],
    loserToSurvivor: new Map(),
    conflictEstimateIds: [],
  }
  for (const [estimateId, jobRows] of byJob(rows)) {
    const bySubcontractor = groupBy(jobRows, (row) => String(row.subcontractorId))
    if (bySubcontractor.size > 1) result.conflictEstimateIds.push(estimateId)
    for (const group of bySubcontractor.values()) addLosers(result, group)
  }
  return result
}

function addLosers(result: DuplicateSubAssignments, group: readonly SubAssignment[]) {
  const live = group.filter((row) => !isCancelled(row))
  const survivor = pickSubAssignmentWinner(live)
  for (const row of live) {
    if (!survivor || row === survivor) continue
    result.losers.push(row)
    result.loserToSurvivor.set(row.id, survivor.id)
  }
}
