import type { SubAssignment } from '../../data/records/subAssignment'
import { pickPaymentModel } from '../../data/subPayment/paymentModel'
import { calculateSubAmount, resolveFrozenSubAmount } from '../../data/subPayment/subAmount'
import { isSubAssignmentPaid } from '../../data/subWork/subPayments'
import type { AssignmentTermsForm } from '../assigning/assignmentOrder'
import type { JobFigures } from './termsForm'

/** What was paid, or what the job gives by now under its terms or under those that are tried out. */
export function getOwedAmount(
  assignment: SubAssignment,
  { input, isParking, currency }: JobFigures,
  tried: AssignmentTermsForm | undefined,
) {
  const job = { jobType: isParking ? 'PARKSCHADEN' : 'HAGEL' }
  const { paymentModel, parkPaymentModel } = tried ?? assignment
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  if (isSubAssignmentPaid(assignment) && assignment.paidAmount !== undefined) {
    return { model, amount: assignment.paidAmount }
  }
  const { amount } = calculateSubAmount(model, input, assignment.currency ?? currency)
  return { model, amount: tried ? amount : resolveFrozenSubAmount(amount, assignment).amount }
}
