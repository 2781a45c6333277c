import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import {
  calculateSubAmount,
  percentageBaseAmount,
  resolveFrozenSubAmount,
} from '../../records/subPayment/subAmount'
import { getPayCurrency } from '../../records/subPayment/termsCurrency'
import { getSettledAmount } from '../../records/subWork/subPayments'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { AssignmentTermsForm } from '../assigning/assignmentOrder'
import type { JobFigures } from './termsForm'

/** What was paid, or what the job gives by now under its terms or under those that are tried out. */
export function getOwedAmount(
  assignment: SubAssignment,
  { input, isParking, currency: jobCurrency }: JobFigures,
  tried?: AssignmentTermsForm,
) {
  const job = { jobType: isParking ? 'PARKSCHADEN' : 'HAGEL' }
  const { paymentModel, parkPaymentModel } = tried ?? assignment
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  const currency = tried ? jobCurrency : getPayCurrency(assignment, model, jobCurrency)
  const { amount: computed } = calculateSubAmount(model, input, currency)
  /** What the job gives by now, whatever was paid for it. */
  const newAmount = tried ? computed : resolveFrozenSubAmount(computed, assignment).amount
  const amount = getSettledAmount(assignment) ?? newAmount
  // Of money in two currencies nobody can say what is left.
  const jobValue = currency === jobCurrency ? percentageBaseAmount(input) : 0
  return { model, amount, newAmount, currency, jobValue, isAsComputed: amount === computed }
}
