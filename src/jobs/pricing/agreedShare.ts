import { percentagePaymentModel } from '../../records/subPayment/agreedPercent'
import { isParkJob, isShareMissing, pickPaymentModel } from '../../records/subPayment/paymentModel'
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

/** Under which of the terms a job is paid. */
export const getModelSlot = (job: EstimateRecord) =>
  isParkJob(job) ? 'parkPaymentModel' : 'paymentModel'

/** The terms of such jobs may never have been settled; a share can be agreed on afterwards. */
export function acceptsAgreedPercent(job: EstimateRecord) {
  const { subOriginKind, assignmentTerms } = job.subJobOrigin ?? {}
  const model = assignmentTerms?.[getModelSlot(job)]
  return isParkJob(job) || subOriginKind === 'sub_originated' || isShareMissing(model)
}

function withOwnTerms(
  job: EstimateRecord,
  ownTerms: SubJobOrigin['ownTerms'],
  terms: AssignmentTerms,
): EstimateRecord {
  const { subJobOrigin: origin = {} } = job
  const assignmentTerms = { ...origin.assignmentTerms, ...terms }
  return withOrigin(job, { ...origin, assignmentTerms, ownTerms })
}

/** Terms that lack their share alone keep what else was agreed. */
export function withAgreedPercentage(job: EstimateRecord, percentage: number) {
  const { paymentModel, parkPaymentModel } = job.subJobOrigin?.assignmentTerms ?? {}
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  const agreed = isShareMissing(model)
    ? { ...model, percentage }
    : percentagePaymentModel(percentage)
  return withOwnTerms(job, 'model', { [getModelSlot(job)]: agreed })
}

/** Counts where the terms of the principal give nothing, and in place of a share that was entered here. */
export function withAgreedAmount(job: EstimateRecord, typed: number) {
  const amount = roundMoney(typed, getTermsCurrency(job.subJobOrigin))
  return job.subJobOrigin?.ownTerms === 'model'
    ? withOwnTerms(job, 'model', { [getModelSlot(job)]: { type: 'fixed', fixedAmount: amount } })
    : withOwnTerms(job, 'amount', { agreedAmount: amount })
}
