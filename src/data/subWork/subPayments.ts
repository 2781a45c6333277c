/*
 * Two pure checks on the records of sub-assignments: whether one counts as paid, and whether the
 * figures of a billing line differ between two states.
 */
import type { SubAssignment } from '../records/subAssignment'
import type { SubBillingLine } from '../records/subBillingStatement'

/**
 * A date in paidAt is enough, whatever paymentStatus says.
 */
export const isSubAssignmentPaid = ({
  paymentStatus,
  paidAt,
}: Pick<SubAssignment, 'paymentStatus' | 'paidAt'>) =>
  paymentStatus === 'Bezahlt' || Boolean(paidAt)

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
