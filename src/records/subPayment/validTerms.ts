import type { EstimateRecord } from '../types/estimate'
import type { AssignmentTerms } from '../types/partnerWork'
import { isPaymentModelComplete, pickPaymentModel } from './paymentModel'

type Terms = Pick<AssignmentTerms, 'paymentModel' | 'parkPaymentModel'>

const isValid = (job: EstimateRecord, { paymentModel, parkPaymentModel }: Terms) => {
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  return Boolean(model && isPaymentModelComplete(model))
}

/**
 * The terms of a delegation. Earlier releases took any share: one that can't be meant was asked for at the
 * subcontractor, and what was agreed with him comes with his report.
 */
export function withValidTerms<Row extends Terms>(
  row: Row,
  reported: Terms | undefined,
  job: EstimateRecord,
): Row {
  if (!reported || isValid(job, row) || !isValid(job, reported)) return row
  const { paymentModel, parkPaymentModel } = reported
  return {
    ...row,
    ...(paymentModel && { paymentModel }),
    ...(parkPaymentModel && { parkPaymentModel }),
  }
}
