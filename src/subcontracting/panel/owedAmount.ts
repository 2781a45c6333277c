import type { SubAssignment } from '../../data/records/subAssignment'
import { pickPaymentModel } from '../../data/subPayment/paymentModel'
import {
  calculateSubAmount,
  percentageBaseAmount,
  resolveFrozenSubAmount,
} from '../../data/subPayment/subAmount'
import { getPayCurrency } from '../../data/subPayment/termsCurrency'
import { getPaidAmount } from '../../data/subWork/subPayments'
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
  const agreed = tried ? computed : resolveFrozenSubAmount(computed, assignment).amount
  const amount = getPaidAmount(assignment) ?? agreed
  // Of money in two currencies nobody can say what is left.
  const jobValue = currency === jobCurrency ? percentageBaseAmount(input) : 0
  return { model, amount, currency, jobValue, isAsComputed: amount === computed }
}
