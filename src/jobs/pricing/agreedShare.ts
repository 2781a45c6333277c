import { percentagePaymentModel } from '../../records/subPayment/agreedPercent'
import { isParkJob } from '../../records/subPayment/paymentModel'
import { roundMoney } from '../../records/subPayment/subAmount'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AssignmentTerms, SubJobOrigin } from '../../records/types/partnerWork'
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

function withOwnTerms(
  job: EstimateRecord,
  ownTerms: SubJobOrigin['ownTerms'],
  terms: AssignmentTerms,
): EstimateRecord {
  const { subJobOrigin: origin = {} } = job
  const assignmentTerms = { ...origin.assignmentTerms, ...terms }
  return withOrigin(job, { ...origin, assignmentTerms, ownTerms })
}

export const withAgreedPercentage = (job: EstimateRecord, percentage: number) =>
  withOwnTerms(job, 'model', { [getModelSlot(job)]: percentagePaymentModel(percentage) })

/** Counts where the terms of the principal give nothing, and in place of a share that was entered here. */
export function withAgreedAmount(job: EstimateRecord, typed: number) {
  const amount = roundMoney(typed, getTermsCurrency(job.subJobOrigin))
  return job.subJobOrigin?.ownTerms === 'model'
    ? withOwnTerms(job, 'model', { [getModelSlot(job)]: { type: 'fixed', fixedAmount: amount } })
    : withOwnTerms(job, 'amount', { agreedAmount: amount })
}
