import { getJobCurrency } from '../../data/jobs/jobCurrency'
import type { EstimateRecord } from '../../data/records/estimate'
import type { SubAssignment } from '../../data/records/subAssignment'
import { pickPaymentModel } from '../../data/subPayment/paymentModel'
import { calculateSubAmount, subAmountOrFallback } from '../../data/subPayment/subAmount'
import { getPayCurrency } from '../../data/subPayment/termsCurrency'
import { getPaidAmount } from '../../data/subWork/subPayments'
import { computeSubCalcInput, type SubPricing } from './subAmountOfJob'

/**
 * What a subcontractor is owed for a job as it stands by now, and by which terms and figures. What was
 * paid stays. No amount where none was agreed.
 */
export function computeOwedWork(job: EstimateRecord, row: SubAssignment, pricing: SubPricing) {
  const input = computeSubCalcInput(job, pricing)
  const model = pickPaymentModel(job, row.paymentModel, row.parkPaymentModel)
  const currency = getPayCurrency(row, model, getJobCurrency(job))
  const { subOriginKind } = job.subJobOrigin ?? {}
  const computed = calculateSubAmount(model, input, currency, {
    ...(subOriginKind && { subOriginKind }),
  })
  const amount = getPaidAmount(row) ?? subAmountOrFallback(computed, row.agreedAmount)
  return { input, model, amount, currency, isAsComputed: amount === computed.amount }
}
