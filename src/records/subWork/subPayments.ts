import type { SubAssignment } from '../types/subAssignment'
import type { SubBillingLine, SubBillingStatement } from '../types/subBillingStatement'

export const isSubAssignmentPaid = ({
  paymentStatus,
  paidAt,
}: Pick<SubAssignment, 'paymentStatus' | 'paidAt'>) =>
  paymentStatus === 'Bezahlt' || Boolean(paidAt)

/** Older releases noted only that it was paid: then it was what had been agreed. */
export const getPaidAmount = (
  row: Pick<SubAssignment, 'paymentStatus' | 'paidAt' | 'paidAmount' | 'agreedAmount'>,
) => (isSubAssignmentPaid(row) ? (row.paidAmount ?? row.agreedAmount) : undefined)

/** A mail that was called off leaves a statement that nobody has got: it only keeps its number. */
export const getIssuedStatement = (
  { billingGeneratedAt }: Pick<SubAssignment, 'billingGeneratedAt'>,
  statement: SubBillingStatement | undefined,
) => (billingGeneratedAt ? statement : undefined)

/**
 * What is paid, or was. A statement that the subcontractor holds is paid as it went out, whatever the
 * job has become since.
 */
export function getDueAmount(
  assignment: Pick<
    SubAssignment,
    'paymentStatus' | 'paidAt' | 'paidAmount' | 'agreedAmount' | 'billingGeneratedAt'
  >,
  statement: SubBillingStatement | undefined,
) {
  const paid = isSubAssignmentPaid(assignment) ? assignment.paidAmount : undefined
  const issued = getIssuedStatement(assignment, statement)
  return paid ?? issued?.totals?.netTotal ?? assignment.agreedAmount ?? 0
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
