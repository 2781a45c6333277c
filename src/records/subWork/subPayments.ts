import { round2 } from '../../engine/money'
import type { SubAssignment } from '../types/subAssignment'
import type { SubBillingLine, SubBillingStatement } from '../types/subBillingStatement'

type Held = Pick<SubAssignment, 'billingGeneratedAt' | 'isStatementOutdated'>
type Payment = Held &
  Pick<SubAssignment, 'paymentStatus' | 'paidAt' | 'paidAmount' | 'agreedAmount'>
type Paid = Pick<Payment, 'paymentStatus' | 'paidAt'>

/** A report that was accepted after the payment has brought more than was paid. */
export const isPartlyPaid = ({ paymentStatus }: Paid) => paymentStatus === 'Teilbezahlt'

export const isSubAssignmentPaid = (row: Paid) =>
  row.paymentStatus === 'Bezahlt' || (Boolean(row.paidAt) && !isPartlyPaid(row))

/** From then on a change here moves no money: only what the subcontractor reports adds to it. */
export const isPaymentBegun = (row: Paid) => isPartlyPaid(row) || isSubAssignmentPaid(row)

/** Older releases noted only that it was paid: then it was what had been agreed. */
export const getPaidAmount = (row: Payment) =>
  isPaymentBegun(row) ? (row.paidAmount ?? row.agreedAmount) : undefined

/** What the job comes to once a payment has begun. */
export const getSettledAmount = (row: Payment) =>
  isPartlyPaid(row) ? row.agreedAmount : getPaidAmount(row)

/** What was called off or failed leaves a statement that nobody has got: it only keeps its number. */
export const getIssuedStatement = (
  { billingGeneratedAt }: Pick<SubAssignment, 'billingGeneratedAt'>,
  statement: SubBillingStatement | undefined,
) => (billingGeneratedAt ? statement : undefined)

/** He holds one that is paid as it stands. What he has reported since counts instead of it. */
export const isStatementPayable = (row: Held) =>
  Boolean(row.billingGeneratedAt) && !row.isStatementOutdated

export const getPayableStatement = (row: Held, statement: SubBillingStatement | undefined) =>
  isStatementPayable(row) ? statement : undefined

/**
 * What is paid in all. A statement that the subcontractor holds is paid as it went out, whatever becomes
 * of the job here.
 */
export function getDueAmount(assignment: Payment, statement: SubBillingStatement | undefined) {
  const { paidAmount, agreedAmount } = assignment
  if (isPartlyPaid(assignment)) return agreedAmount ?? 0
  const paid = isSubAssignmentPaid(assignment) ? paidAmount : undefined
  const payable = getPayableStatement(assignment, statement)
  return paid ?? payable?.totals?.netTotal ?? agreedAmount ?? 0
}

/** What of it the subcontractor still waits for. */
export function getOpenAmount(assignment: Payment, statement: SubBillingStatement | undefined) {
  if (isSubAssignmentPaid(assignment)) return 0
  const paid = getPaidAmount(assignment) ?? 0
  return round2(Math.max(0, getDueAmount(assignment, statement) - paid))
}

const FIGURES = [
  'subAmount',
  'jobTotal',
  'totalAW',
  'consumables',
  'paymentModelDetail',
  'paymentModelType',
] as const satisfies readonly (keyof SubBillingLine)[]

export const hasSubBillingLineChanged = (before: SubBillingLine, after: SubBillingLine) =>
  FIGURES.some((name) => before[name] !== after[name])
