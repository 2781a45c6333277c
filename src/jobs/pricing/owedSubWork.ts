import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { calculateSubAmount, subAmountOrFallback } from '../../records/subPayment/subAmount'
import { getPayCurrency } from '../../records/subPayment/termsCurrency'
import { getSettledAmount } from '../../records/subWork/subPayments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { computeSubCalcInput, type SubPricing } from './subAmountOfJob'

/**
 * What a subcontractor is owed for a job as it stands by now, and by which terms and figures. What was
 * paid stays, whatever the job would give (`newAmount`). No amount where none was agreed.
 */
export function computeOwedWork(job: EstimateRecord, row: SubAssignment, pricing: SubPricing) {
  const input = computeSubCalcInput(job, pricing)
  const model = pickPaymentModel(job, row.paymentModel, row.parkPaymentModel)
  const currency = getPayCurrency(row, model, getJobCurrency(job))
  const { subOriginKind } = job.subJobOrigin ?? {}
  const computed = calculateSubAmount(model, input, currency, {
    ...(subOriginKind && { subOriginKind }),
  })
  const newAmount = subAmountOrFallback(computed, row.agreedAmount)
  const amount = getSettledAmount(row) ?? newAmount
  return { input, model, amount, newAmount, currency, isAsComputed: amount === computed.amount }
}
