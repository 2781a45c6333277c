import type { EstimateRecord } from '../../data/records/estimate'
import { percentagePaymentModel } from '../../data/subPayment/agreedPercent'
import { isParkJob } from '../../data/subPayment/paymentModel'
import { roundMoney } from '../../data/subPayment/subAmount'
import { getTermsCurrency } from '../../data/subPayment/termsCurrency'
import { withOrigin } from '../partnerFiles/becomeReceived'
import { computeSubAmountFromTerms, type SubPricing } from './subAmountOfJob'

/** What a principal owes for a job, as his bill names it. */
export function computeBilledAmount(job: EstimateRecord, context: SubPricing) {
  const { subAmount, subFigures } = computeSubAmountFromTerms(job, context)
  return { amount: roundMoney(subAmount, getTermsCurrency(job.subJobOrigin)), subFigures }
}

/** The terms of such jobs may never have been settled; a share can be agreed on afterwards. */
export const acceptsAgreedPercent = (job: EstimateRecord) =>
  isParkJob(job) || job.subJobOrigin?.subOriginKind === 'sub_originated'

/** Under which of the terms a job is paid. */
export const getModelSlot = (job: EstimateRecord) =>
  isParkJob(job) ? 'parkPaymentModel' : 'paymentModel'

export function withAgreedPercentage(job: EstimateRecord, percentage: number): EstimateRecord {
  const { subJobOrigin: origin = {} } = job
  const model = percentagePaymentModel(percentage)
  const assignmentTerms = { ...origin.assignmentTerms, [getModelSlot(job)]: model }
  return withOrigin(job, { ...origin, assignmentTerms })
}
