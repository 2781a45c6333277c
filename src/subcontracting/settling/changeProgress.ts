/*
 * Moves an assignment through its work and payment states and writes a history line for each
 * change. Both kinds of change go through changeSubAssignment, with describe wording the event.
 * Finishing work can carry the job along, while a payment touches the assignment alone. stepBack
 * undoes one stage per call and uses the same two paths, so steps back are in the history too.
 */
import type { EstimateRecord } from '../../data/records/estimate'
import type {
  SubAssignment,
  SubPaymentStatus,
  SubWorkStatus,
} from '../../data/records/subAssignment'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { subPaymentStatusLabel, subWorkStatusLabel } from '../../data/subWork/subStatusLabels'
import { updateEstimateStatus } from '../../jobs/lifecycle/changeStatus'
import { changeSubAssignment } from '../../jobs/subWork/changeSubAssignment'
import type { HistoryLine } from '../../jobs/writeChange'
import { patchFields } from '../../utils/patchFields'
import { draftStatement, holdStatements } from '../statements/issueStatement'

type Status = SubWorkStatus | SubPaymentStatus

function describe(
  eventName: 'sub_assignment.work_status_changed' | 'sub_assignment.payment_status_changed',
  from: Status | undefined,
  to: Status | undefined,
  { subcontractorSnapshot }: SubAssignment,
): HistoryLine {
  const t = currentTexts()
  // The event name alone picks the label function and the title, so it has to fit the statuses
  // passed in.
  const isWork = eventName === 'sub_assignment.work_status_changed'
  const label = isWork ? subWorkStatusLabel : subPaymentStatusLabel
  const title = isWork ? t.auditWorkStatus : t.auditPaymentStatus
  return {
    eventName,
    eventCategory: 'status',
    severity: 'info',
    summary: `${title}: ${label(t, from ?? '')} → ${label(t, to ?? '')}`,
    metadata: { from, to, subName: subcontractorSnapshot?.companyName },
  }
}

/** From which the job follows its delegation; it never goes back by itself. */
const FOLLOWS: { readonly [to: string]: readonly (EstimateRecord['status'] | undefined)[] } = {
  'In Arbeit': ['Neu', 'Entwurf', 'Akzeptiert'],
  Erledigt: ['Neu', 'Entwurf', 'Akzeptiert', 'In Arbeit'],
}

export async function changeWorkStatus(
  { id, estimateId = '' }: SubAssignment,
  workStatus: 'Zugewiesen' | 'In Arbeit' | 'Erledigt',
) {
  const completedAt = new Date().toISOString()
  await changeSubAssignment(id, {
    right: 'always',
    // completedAt is set with 'Erledigt' only. It matters beyond the display, as a new statement
    // takes its day from it.
    change: (row) => ({ ...row, workStatus, ...(workStatus === 'Erledigt' && { completedAt }) }),
    event: (before, after) =>
      describe('sub_assignment.work_status_changed', before.workStatus, workStatus, after),
  })
  const job = await estimateRepo.get(estimateId)
  // The job moves only from a status listed for the target. Work set back from 'Erledigt' to 'In
  // Arbeit' leaves a finished job finished, since 'Erledigt' is not in that list; a job that isn't
  // found matches nothing and is left alone.
  if (workStatus !== 'Zugewiesen' && FOLLOWS[workStatus]?.includes(job?.status)) {
    await updateEstimateStatus(estimateId, workStatus)
  }
}

/** What went out on a statement is paid as it stands there, else what the job gives by now. */
export const markAsPaid = (assignment: SubAssignment) =>
  holdStatements(async () => {
    const { stored, statement } = await draftStatement(assignment.estimateId ?? '')
    // The stored statement wins over the draft. If it was issued at 500 and the terms have since
    // risen to 600, 500 is recorded as paid.
    const paidAmount = (stored ?? statement).totals?.netTotal
    const paidAt = new Date().toISOString()
    await changePayment(assignment.id, (row) => ({
      ...row,
      paymentStatus: 'Bezahlt',
      paidAt,
      paidAmount,
    }))
  })

const changePayment = (id: string, change: (row: SubAssignment) => SubAssignment) =>
  changeSubAssignment(id, {
    right: 'always',
    change,
    // Reads the new status from the changed row, because the change function decides it and
    // stepBack chooses between two.
    event: (before, after) =>
      describe(
        'sub_assignment.payment_status_changed',
        before.paymentStatus,
        after.paymentStatus,
        after,
      ),
  })

/** Takes back what was marked by mistake: the payment first, then the work. */
export async function stepBack(assignment: SubAssignment) {
  const { id, paymentStatus, jobExportSentAt, workOrderSentAt, rapportSentAt } = assignment
  if (paymentStatus === 'Bezahlt') {
    // An issued statement outlives the payment, so the status goes back to 'Abrechnung erstellt'
    // if the row has one. The undefined values remove the date and the amount from the row.
    await changePayment(id, (row) =>
      patchFields(row, {
        paymentStatus: row.subBillingStatementId ? 'Abrechnung erstellt' : 'Offen',
        paidAt: undefined,
        paidAmount: undefined,
      }),
    )
    // Ends here so that the work stays finished; taking that back needs a second call.
    return
  }
  // If a file, work order or report has gone out, the work falls back to 'In Arbeit'; otherwise it
  // is merely assigned again.
  const isSent = jobExportSentAt || workOrderSentAt || rapportSentAt
  await changeWorkStatus(assignment, isSent ? 'In Arbeit' : 'Zugewiesen')
}
