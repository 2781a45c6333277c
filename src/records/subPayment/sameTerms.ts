/*
 * Compares two sets of assignment terms by what affects the pay, for the main and the parking
 * model alike.
 */
import type { AssignmentTerms } from '../types/partnerWork'
import type { PaymentModel } from '../types/paymentModel'
import { resolveConsumablesShare } from './subAmount'

/**
 * percentageBase is not compared, as the calculation doesn't read it. The consumables share is
 * compared once resolved: a missing one and 100 are equal.
 */
const MODEL_FIELDS = [
  'type',
  'percentage',
  'awRate',
  'fixedAmount',
  'subGetsConsumables',
  'subGetsVorbereitung',
] as const satisfies readonly (keyof PaymentModel)[]

function sameModel(a: PaymentModel | undefined, b: PaymentModel | undefined) {
  if (!a || !b) return !a && !b
  return (
    MODEL_FIELDS.every((field) => a[field] === b[field]) &&
    resolveConsumablesShare(a) === resolveConsumablesShare(b)
  )
}

/** Whether a subcontractor is paid the same under both. */
export function sameAssignmentTerms(
  a: AssignmentTerms | undefined,
  b: AssignmentTerms | undefined,
) {
  // Two missing terms are the same, one missing is a difference.
  if (!a || !b) return !a && !b
  return (
    sameModel(a.paymentModel, b.paymentModel) &&
    sameModel(a.parkPaymentModel, b.parkPaymentModel) &&
    a.agreedAmount === b.agreedAmount &&
    a.currency === b.currency &&
    a.paymentTermsDays === b.paymentTermsDays
  )
}
