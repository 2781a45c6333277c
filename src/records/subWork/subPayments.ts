import { round2 } from '../../engine/money'
import type { SubAssignment } from '../types/subAssignment'
import type { SubBillingLine, SubBillingStatement } from '../types/subBillingStatement'

type Payment = Pick<
  SubAssignment,
  'paymentStatus' | 'paidAt' | 'paidAmount' | 'agreedAmount' | 'billingGeneratedAt'
>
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

/** A mail that was called off leaves a statement that nobody has got: it only keeps its number. */
export const getIssuedStatement = (
  { billingGeneratedAt }: Pick<SubAssignment, 'billingGeneratedAt'>,
  statement: SubBillingStatement | undefined,
) => (billingGeneratedAt ? statement : undefined)

/**
 * What is paid in all. A statement that the subcontractor holds is paid as it went out, whatever the job
 * has become since.
 */
export function getDueAmount(assignment: Payment, statement: SubBillingStatement | undefined) {
  const { paidAmount, agreedAmount } = assignment
  if (isPartlyPaid(assignment)) return agreedAmount ?? 0
  const paid = isSubAssignmentPaid(assignment) ? paidAmount : undefined
  const issued = getIssuedStatement(assignment, statement)
  return paid ?? issued?.totals?.netTotal ?? agreedAmount ?? 0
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
