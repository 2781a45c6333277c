/*
 * Reduces work and payment status to one state, with its label key and badge classes, and decides
 * which list filters a job passes. Where there is an assignment, it alone settles whether the job
 * is in work or open; otherwise the job's own fields are asked. Each filter is tested on its own,
 * so one job can pass several, such as `verrechnet` and `bezahlt`.
 */
import type { EstimateRecord } from '../types/estimate'
import type { OriginatedBySub } from '../types/partnerWork'
import type { SubAssignment } from '../types/subAssignment'
import { isExternBilled, isSubBooked } from './subJobMarks'
import { isSubReportForAuftraggeber } from './subJobs'

/** How far a subcontracted job has come. "weitergegeben" only stands in lists. */
export type SubState =
  'zugewiesen' | 'inArbeit' | 'offen' | 'bezahlt' | 'storniert' | 'weitergegeben'

/**
 * `satisfies` makes a state without a label a type error, yet keeps the exact key names as types.
 */
export const SUB_STATE_LABEL_KEYS = {
  zugewiesen: 'subStateZugewiesen',
  inArbeit: 'subStateInArbeit',
  offen: 'subStateOffen',
  bezahlt: 'subStateBezahlt',
  storniert: 'subStateStorniert',
  weitergegeben: 'subStateWeitergegeben',
} as const satisfies Record<SubState, string>

export const SUB_STATE_BADGE_CLASSES: Readonly<Record<SubState, string>> = {
  zugewiesen: 'bg-slate-600 text-white hover:bg-slate-700',
  inArbeit: 'bg-amber-700 text-white hover:bg-amber-800',
  offen: 'bg-blue-600 text-white hover:bg-blue-700',
  bezahlt: 'bg-green-700 text-white hover:bg-green-800',
  storniert: 'bg-slate-200 text-slate-600 hover:bg-slate-300',
  weitergegeben: 'bg-violet-600 text-white hover:bg-violet-700',
}

/**
 * The order of the checks decides: cancelled work stays `storniert` even if paid, and paid work is
 * `bezahlt` even while it goes on. `Teilbezahlt` does not count as paid, so finished work with a
 * part payment is `offen`. A missing work status ends as `zugewiesen` unless the payment is
 * complete.
 */
export function getSubState(
  workStatus: SubAssignment['workStatus'],
  paymentStatus: SubAssignment['paymentStatus'],
): Exclude<SubState, 'weitergegeben'> {
  if (workStatus === 'Storniert') return 'storniert'
  if (paymentStatus === 'Bezahlt') return 'bezahlt'
  if (workStatus === 'Erledigt') return 'offen'
  return workStatus === 'In Arbeit' ? 'inArbeit' : 'zugewiesen'
}

const stateOf = ({ workStatus, paymentStatus }: SubAssignment) =>
  getSubState(workStatus, paymentStatus)

/** Of a report that a subcontractor wrote himself. */
export const isReportPaid = ({ paidAt, owedAmount }: OriginatedBySub) =>
  Boolean(paidAt) && owedAmount === undefined

export type SubFilter =
  'all' | 'verrechnet' | 'inArbeit' | 'offen' | 'bezahlt' | 'verbucht' | 'weitergegeben'

type Assignment = SubAssignment | null | undefined

function isInWork(job: EstimateRecord, assignment: Assignment) {
  if (assignment) return stateOf(assignment) === 'inArbeit'
  // A report that came back from a subcontractor is not in work here, whatever its status says.
  return !job.originatedBySub && isSubReportForAuftraggeber(job) && job.status === 'In Arbeit'
}

function isUnpaid(job: EstimateRecord, assignment: Assignment, paidJobIds: ReadonlySet<string>) {
  if (assignment) return stateOf(assignment) === 'offen'
  if (job.originatedBySub) return !isReportPaid(job.originatedBySub)
  const isFinished = isSubReportForAuftraggeber(job) && job.status === 'Erledigt'
  return isFinished && !paidJobIds.has(job.id)
}

/** `paidJobIds` are the jobs on paid statements. */
export function matchesSubFilter(
  job: EstimateRecord | null | undefined,
  assignment: Assignment,
  paidJobIds: ReadonlySet<string>,
  filter: string,
): boolean {
  // This has to stand before the check for a job, because `all` also matches where there is none.
  if (filter === 'all') return true
  if (!job) return false
  switch (filter) {
    case 'verrechnet':
      return Boolean(job.invoiceId) || isExternBilled(job)
    case 'inArbeit':
      return isInWork(job, assignment)
    case 'offen':
      return isUnpaid(job, assignment, paidJobIds)
    case 'bezahlt':
      return (
        (!!assignment && stateOf(assignment) === 'bezahlt') ||
        isReportPaid(job.originatedBySub ?? {}) ||
        paidJobIds.has(job.id)
      )
    case 'verbucht':
      return isSubBooked(job)
    case 'weitergegeben':
      return Boolean(job.subJobOrigin?.forwardedTo)
    default:
      return false
  }
}
