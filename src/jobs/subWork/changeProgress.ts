/*
 * Moves a delegation through its work and payment states and lets the job behind it follow the
 * work. A change goes through `changeSubAssignment`, which works on the stored row and writes a
 * history line from the rows before and after. Work changes then hand the written row to
 * `letJobFollow`, so the job moves only once the delegation is stored. Payment changes never touch
 * the job; the amount to pay is worked out before the write, while statements are held.
 */
import {
  getPayableStatement,
  isPartlyPaid,
  isPaymentBegun,
} from '../../records/subWork/subPayments'
import { subPaymentStatusLabel, subWorkStatusLabel } from '../../records/subWork/subStatusLabels'
import type { EstimateRecord } from '../../records/types/estimate'
import type {
  SubAssignment,
  SubPaymentStatus,
  SubWorkStatus,
} from '../../records/types/subAssignment'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { patchFields } from '../../utils/patchFields'
import { updateEstimateStatus } from '../lifecycle/changeStatus'
import { findBlockerText } from '../lifecycle/findBlockerText'
import { computeOwedWork } from '../pricing/owedSubWork'
import { getSubPricing } from '../pricing/subAmountOfJob'
import type { HistoryLine } from '../writeChange'
import { changeSubAssignment } from './changeSubAssignment'
import { holdStatements } from './storeStatement'

type Status = SubWorkStatus | SubPaymentStatus

function describe(
  eventName: 'sub_assignment.work_status_changed' | 'sub_assignment.payment_status_changed',
  from: Status | undefined,
  to: Status | undefined,
  { subcontractorSnapshot }: SubAssignment,
): HistoryLine {
  const t = currentTexts()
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

/** One that was put aside or billed stays as it is. */
async function letJobFollow({ estimateId = '', workStatus = 'Zugewiesen' }: SubAssignment) {
  const job = await estimateRepo.get(estimateId)
  if (!job || job.isArchived || workStatus === 'Zugewiesen' || workStatus === 'Storniert') return
  // A status missing from the list stops here: a job that is 'Erledigt' stays so when its
  // delegation goes back to 'In Arbeit', while an 'Akzeptiert' one moves on. The blocker is looked
  // up last, only for a job that could follow.
  if (!FOLLOWS[workStatus]?.includes(job.status) || (await findBlockerText(job))) return
  const isOnlyOrdered = workStatus === 'In Arbeit'
  await updateEstimateStatus(estimateId, workStatus, { isPartOfMore: true, isOnlyOrdered })
}

export async function changeWorkStatus(
  { id }: Pick<SubAssignment, 'id'>,
  workStatus: 'Zugewiesen' | 'In Arbeit' | 'Erledigt',
) {
  const completedAt = new Date().toISOString()
  // Throws when the delegation is gone, and then the job is left untouched as well.
  const { after } = await changeSubAssignment(id, {
    right: 'always',
    change: (row) => ({ ...row, workStatus, ...(workStatus === 'Erledigt' && { completedAt }) }),
    event: (before, row) =>
      describe('sub_assignment.work_status_changed', before.workStatus, workStatus, row),
  })
  await letJobFollow(after)
}

/** The subcontractor has what he needs: from now on he is at work. */
export async function noteSentToSub(
  id: string,
  change: (row: SubAssignment) => SubAssignment,
  event: (row: SubAssignment) => HistoryLine,
) {
  const { after } = await changeSubAssignment(id, {
    right: 'always',
    // `workStatus` comes after the spread, so it wins over whatever `change` returns. Only
    // 'Zugewiesen' moves on: sending something again for work that is 'Erledigt' doesn't reopen
    // it.
    change: (row) => ({
      ...change(row),
      workStatus: row.workStatus === 'Zugewiesen' ? 'In Arbeit' : row.workStatus,
    }),
    event: (_, row) => event(row),
  })
  await letJobFollow(after)
}

/**
 * The history line takes both states from the stored rows, so marking as paid and taking back
 * share it without naming a status themselves.
 */
const changePayment = (id: string, change: (row: SubAssignment) => SubAssignment) =>
  changeSubAssignment(id, {
    right: 'always',
    change,
    event: (before, row) =>
      describe(
        'sub_assignment.payment_status_changed',
        before.paymentStatus,
        row.paymentStatus,
        row,
      ),
  })

/** What went out on a statement is paid as it stands there, else what the job gives by now. */
async function findAmountToPay(row: SubAssignment) {
  const { estimateId = '', subBillingStatementId = '', agreedAmount, currency } = row
  // `paidAmount` is the sum of all payments, not the last one. With 500 agreed and 300 paid, the
  // rest brings it to 500, and `markAsPaid` keeps the 300 in `paidBefore`.
  if (isPartlyPaid(row)) return { paidAmount: agreedAmount, currency }
  const stored = await estimateRepo.getSubBillingStatement(subBillingStatementId)
  const payable = getPayableStatement(row, stored)
  // The statement goes before the job, because the job may come to another amount since it was
  // written. Its currency falls back to that of the row.
  if (payable)
    return { paidAmount: payable.totals?.netTotal, currency: payable.currency ?? currency }
  // Without a statement the pay is computed from the job as it is now; if the job is gone, the
  // agreed amount is the last resort.
  const job = await estimateRepo.get(estimateId)
  if (!job) return { paidAmount: agreedAmount, currency }
  const owed = computeOwedWork(job, row, getSubPricing())
  return { paidAmount: owed.amount, currency: owed.currency }
}

const getPayment = ({ paidAt, paidAmount }: SubAssignment): SubAssignment['paidBefore'] =>
  patchFields({}, { paidAt, paidAmount })

/** The whole, or the rest of it. Waits for a statement that is on its way out. */
export const markAsPaid = ({ id }: Pick<SubAssignment, 'id'>) =>
  holdStatements(async () => {
    // Read again inside the hold: of what the caller passed only the id counts, so an old row on
    // screen can't decide the amount.
    const row = await estimateRepo.getSubAssignment(id)
    if (!row) throw new Error(currentTexts().subAssignmentGone)
    const paid = await findAmountToPay(row)
    const paidAt = new Date().toISOString()
    // `paidBefore` is built from `now`, the row at the moment of writing, before its own `paidAt`
    // and `paidAmount` are replaced.
    await changePayment(id, (now) =>
      patchFields(now, {
        paymentStatus: 'Bezahlt',
        paidAt,
        ...paid,
        ...(isPartlyPaid(now) && { paidBefore: getPayment(now) }),
      }),
    )
  })

/** The last payment alone: what had been paid before it stays. */
function takePaymentBack(row: SubAssignment) {
  const { paidBefore, billingGeneratedAt } = row
  // Without an earlier payment the status depends on whether a statement was generated. After 300
  // and then the rest of 500, `paidBefore` holds the 300, so the row returns to 'Teilbezahlt' with
  // 300 instead.
  const unpaid = billingGeneratedAt ? 'Abrechnung erstellt' : 'Offen'
  return patchFields(row, {
    paymentStatus: paidBefore ? 'Teilbezahlt' : unpaid,
    paidAt: paidBefore?.paidAt,
    paidAmount: paidBefore?.paidAmount,
    paidBefore: undefined,
  })
}

/** Takes back what was marked by mistake: the payment first, then the work. */
export async function stepBack(assignment: SubAssignment) {
  const { id, jobExportSentAt, workOrderSentAt, rapportSentAt } = assignment
  // One call takes one step: while a payment has begun the work status stays, and a further call
  // with the newer row is needed to step that back.
  if (isPaymentBegun(assignment)) {
    await changePayment(id, takePaymentBack)
    return
  }
  // Whatever was sent is still with the subcontractor, so the work can't fall back to
  // 'Zugewiesen'. A work order that was only printed doesn't count here.
  const isSent = jobExportSentAt || workOrderSentAt || rapportSentAt
  await changeWorkStatus(assignment, isSent ? 'In Arbeit' : 'Zugewiesen')
}
