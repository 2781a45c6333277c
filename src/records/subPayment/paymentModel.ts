import { isFiniteNumber } from '../../engine/values'
import type { EstimateRecord } from '../types/estimate'
import type { PaymentModel } from '../types/paymentModel'
import { SUB_PERCENT_MAX } from './agreedPercent'

export type MaybeModel = PaymentModel | null | undefined

export const DEFAULT_PARK_PERCENTAGE = 90

/** The subcontractor gets all that the job brings, unless something else was agreed. */
export const STANDING_PAYMENT_MODEL: Readonly<PaymentModel> = Object.freeze({
  type: 'percentage',
  percentage: 100,
  percentageBase: 'net_after_discount',
})

type Job = Pick<EstimateRecord, 'jobType' | 'estimatePayload'> | null | undefined

export const isParkJob = (job: Job) =>
  (job?.estimatePayload?.jobType || job?.jobType) === 'PARKSCHADEN'

/** Parking damage may be paid by terms of its own. */
export function pickPaymentModel(
  job: Job,
  mainModel: MaybeModel,
  parkModel: MaybeModel,
): MaybeModel {
  return parkModel && isParkJob(job) ? parkModel : mainModel
}

export const resolveStandingPaymentModel = (
  model: MaybeModel,
  fallback?: MaybeModel,
): PaymentModel => model ?? fallback ?? STANDING_PAYMENT_MODEL

/** The terms for parking damage as their form needs them; there is no rate by work units. */
export function normalizePaymentModel(model?: MaybeModel): PaymentModel {
  return {
    type: model?.type === 'fixed' ? 'fixed' : 'percentage',
    percentage: model?.percentage ?? DEFAULT_PARK_PERCENTAGE,
    fixedAmount: model?.fixedAmount,
    percentageBase: model?.percentageBase ?? 'net_after_discount',
  }
}

/** A share was agreed, and nobody knows which. */
export const isShareMissing = (model: MaybeModel) =>
  model?.type === 'percentage' && !model.percentage

export function isPaymentModelComplete(model: PaymentModel) {
  const { type, percentage = 0, fixedAmount = 0, awRate = 0 } = model
  if (type === 'percentage') return percentage > 0 && percentage <= SUB_PERCENT_MAX
  return (type === 'aw_rate' ? awRate : fixedAmount) > 0
}

type Exclusions = Pick<PaymentModel, 'subGetsConsumables' | 'subGetsVorbereitung'>

export function buildPaymentModelSnapshot(
  { type, percentage, percentageBase, fixedAmount }: PaymentModel,
  currency: string,
  { subGetsConsumables, subGetsVorbereitung }: Exclusions = {},
): PaymentModel {
  return {
    type,
    percentage,
    percentageBase,
    fixedAmount,
    currency,
    ...(subGetsConsumables !== undefined && { subGetsConsumables }),
    ...(subGetsVorbereitung !== undefined && { subGetsVorbereitung }),
  }
}

/** A full share is no share: then the field stays away. */
export function normalizeConsumablesSharePct(value: unknown): number | undefined {
  return isFiniteNumber(value) && value < 100 ? Math.max(0, value) : undefined
}

/** The fields of the form in which the terms of a delegation are entered. */
export type PaymentTermsForm = Omit<PaymentModel, 'type' | 'currency'> & {
  paymentType?: PaymentModel['type']
}

export function buildAssignmentPaymentModel(
  form: PaymentTermsForm,
  currency: string,
): PaymentModel {
  const { paymentType: type, awRate, percentage, percentageBase, fixedAmount } = form
  const { subGetsConsumables, subGetsVorbereitung } = form
  const consumablesSharePct = normalizeConsumablesSharePct(form.consumablesSharePct)
  return {
    type,
    currency,
    ...(type === 'aw_rate' && { awRate }),
    ...(type === 'aw_rate' && subGetsConsumables && { consumablesSharePct }),
    ...(type === 'percentage' && { percentage, percentageBase }),
    ...(type === 'fixed' ? { fixedAmount } : { subGetsConsumables, subGetsVorbereitung }),
  }
}
