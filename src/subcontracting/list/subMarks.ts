/*
 * Describes what the saved job rows show about subcontracting. Each source has a useDescribe hook
 * that reads the stores once and returns a plain function, which is then called with a job and the
 * texts; undefined means nothing is shown for that job. The sources share useAssignments to find
 * the live assignment of a job.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { JobMark, JobTask, MarkSource } from '../../jobs/jobMarks'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import {
  getSubBookedMarkerLabel,
  isSubBooked,
  isSubBookedMarkerEnabled,
} from '../../records/subWork/subJobMarks'
import { isSubRelatedJob, isSubUpdatePending } from '../../records/subWork/subJobs'
import { getDueAmount, getOpenAmount } from '../../records/subWork/subPayments'
import { getSubState, SUB_STATE_LABEL_KEYS } from '../../records/subWork/subState'
import { useSettings } from '../../storage/stores/settings'
import { joinSearchDetails } from '../../utils/joinTexts'
import { openSubAssignment } from '../manage/subAssignmentTarget'

/**
 * Returns a lookup, so the hooks run once for the list and not once for each job. While
 * subcontracting isn't switched on the lookup finds nothing, even if assignments are stored.
 */
const useAssignments = () => {
  const isOn = useSettings((settings) => settings.subcontractorEnabled === true)
  const liveAssignments = useSubAssignments((list) => list.liveAssignments)
  return (jobId: string) => (isOn ? liveAssignments.get(jobId) : undefined)
}

/** How far the subcontractor has come, and what he is owed. */
export const assignedMark: MarkSource<JobMark> = {
  useDescribe() {
    const find = useAssignments()
    const statements = useSubAssignments((list) => list.statements)
    return ({ id }, t) => {
      const assignment = find(id)
      if (!assignment) return undefined
      // An assignment without a statement yields undefined here, which is passed on to the amount
      // functions as it is.
      const statement = statements.get(assignment.subBillingStatementId ?? '')
      const { workStatus, paymentStatus, subcontractorSnapshot, currency } = assignment
      const state = getSubState(workStatus, paymentStatus)
      // In the state offen the figure is what is still open; in other states it is the amount due.
      const getAmount = state === 'offen' ? getOpenAmount : getDueAmount
      const amount = getAmount(assignment, statement)
      // A zero amount becomes an empty text, so no row reads as owing 0.
      const money = amount === 0 ? '' : formatMoney(amount, getCurrencyFormat(currency))
      const facts = [
        `${t.subUnternehmerZugewiesen}: ${subcontractorSnapshot?.companyName ?? 'Sub'}`,
        money,
      ]
      // The visible text carries the money only in the state offen, and trim removes the space
      // left behind when it is missing. The tooltip is given the money in each state.
      return {
        text: `SUB ${t[SUB_STATE_LABEL_KEYS[state]]} ${state === 'offen' ? money : ''}`.trim(),
        title: joinSearchDetails(facts),
        open: openSubAssignment,
      }
    }
  },
}

/** The subcontractor still works with the figures from before a change. */
export const subUpdateTask: MarkSource<JobTask> = {
  useDescribe() {
    const find = useAssignments()
    // The task appears only when there is a live assignment and its figures are out of date.
    return ({ id }, t) => {
      const assignment = find(id)
      return assignment && isSubUpdatePending(assignment)
        ? {
            text: t.subResend,
            tone: 'amber',
            title: t.subDelegatedFiguresChangedHint,
            open: openSubAssignment,
          }
        : undefined
    }
  },
}

/** The user's own mark for what stands in his books. */
export const bookedMark: MarkSource<JobMark> = {
  useDescribe() {
    const settings = useSettings()
    const find = useAssignments()
    const isOn = isSubBookedMarkerEnabled(settings)
    // Three conditions must hold: the marker is enabled, the job is marked, and it has to do with
    // subcontracting. The assignment may be undefined, so isSubRelatedJob must then decide from
    // the job alone.
    return (job, t) =>
      isOn && isSubBooked(job) && isSubRelatedJob(job, find(job.id))
        ? { text: getSubBookedMarkerLabel(settings, t) }
        : undefined
  },
}
