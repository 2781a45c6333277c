/*
 * Notes on a delegation what became of its work order: number reserved, page printed or mail sent.
 * Printing and sending both store the order's terms through `withOrder`, but only sending goes
 * through `noteSentToSub`, which also moves the work and the job on.
 */
import { isPaymentBegun } from '../../records/subWork/subPayments'
import type { SubAssignment } from '../../records/types/subAssignment'
import { countSubPaper } from '../../storage/numbering/subPaperNumbers'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { HistoryLine } from '../writeChange'
import { noteSentToSub } from './changeProgress'
import { changeSubAssignment } from './changeSubAssignment'

/** A work order as its page tells it. */
export type SentWorkOrder = {
  assignmentId: string
  number: string
  agreedAmount: number | undefined
  currency?: string
}

/**
 * Once a payment has begun, the amount stays as agreed and only the number is taken over. An
 * amount of 0 counts as agreed, `undefined` does not; the currency changes only together with an
 * amount.
 */
const withOrder =
  ({ number, agreedAmount, currency }: SentWorkOrder) =>
  (row: SubAssignment): SubAssignment => ({
    ...row,
    workOrderNumber: number,
    ...(agreedAmount !== undefined &&
      !isPaymentBegun(row) && { agreedAmount, ...(currency && { currency }) }),
  })

/**
 * The summary reads the same for both ways out; `channel` in the metadata tells them apart.
 */
const describe =
  ({ number }: SentWorkOrder, channel: 'download' | 'email') =>
  ({ subcontractorSnapshot }: SubAssignment): HistoryLine => ({
    eventName: 'sub_assignment.work_order_sent',
    eventCategory: 'email',
    severity: 'info',
    summary: `${currentTexts().auditWorkOrderCreated} ${number}`,
    metadata: { woNumber: number, subName: subcontractorSnapshot?.companyName, channel },
  })

/** A delegation keeps its number, also where the paper never goes out. */
export async function reserveWorkOrder({ assignmentId, number }: SentWorkOrder) {
  await changeSubAssignment(assignmentId, {
    right: 'always',
    change: (row) => ({ ...row, workOrderNumber: number }),
    event: () => undefined,
  })
  // Counted after the write: if the delegation is gone, the call above throws and the number isn't
  // counted as used.
  countSubPaper('workOrder', number)
}

/** On paper it may still lie here: the subcontractor isn't at work yet, and his terms can be changed. */
export async function notePrintedWorkOrder(order: SentWorkOrder) {
  await changeSubAssignment(order.assignmentId, {
    right: 'always',
    change: (row) => ({
      ...withOrder(order)(row),
      workOrderPrintedAt: new Date().toISOString(),
    }),
    event: (_, row) => describe(order, 'download')(row),
  })
}

export const noteSentWorkOrder = (order: SentWorkOrder, mail: { sentAt: string; to: string }) =>
  noteSentToSub(
    order.assignmentId,
    (row) => ({
      ...withOrder(order)(row),
      workOrderSentAt: mail.sentAt,
      workOrderSentTo: mail.to,
    }),
    describe(order, 'email'),
  )
