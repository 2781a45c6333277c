import { isParkingPayload } from '../../engine/documentTypes'
import { numberOrZero } from '../../engine/values'
import { pickPaymentModel } from '../../records/subPayment/paymentModel'
import { calculateSubAmount, getAwPerHour, getSharedNet } from '../../records/subPayment/subAmount'
import { buildSubInvoiceLineFigures } from '../../records/subPayment/subInvoiceLineFigures'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { InvoiceRowFigures } from '../../records/types/invoice'
import type { SubJobExtras } from '../../records/types/partnerWork'
import type { SubCalcInput } from '../../records/types/paymentModel'
import type { SubAssignment } from '../../records/types/subAssignment'
import { useMasterLists } from '../../storage/stores/masterLists'
import { computeJobTotals } from '../computeJobTotals'
import { getEffectiveSettings } from '../effectiveSettings'
import { keepTermsOfJob } from '../jobSettings'
import { getBillingContext } from './billingContext'
import { type BillingContext, getStoredPricing } from './priceStoredJob'
import type { PricingContext } from './pricingContext'
import { getSubCalcInput } from './subCalcInput'

/** A job that came from a principal is priced by his rates. */
export type SubPricing = BillingContext & { principals: readonly AuftraggeberRecord[] }

export const getSubPricing = (): SubPricing => ({
  ...getBillingContext(),
  principals: useMasterLists.getState().auftraggeber,
})

/** On what the price of a stored job depends, also where it came from a principal. */
export function getPricingOfJob(
  job: EstimateRecord,
  payload: JobPayload,
  context: SubPricing,
): PricingContext {
  const { userSettings, principals } = context
  const settings = getEffectiveSettings(job, userSettings, principals)
  const pricing = getStoredPricing(job, payload, { ...context, userSettings: settings })
  return { ...pricing, ownSettings: keepTermsOfJob(userSettings, job) }
}

/** Older jobs say only by their document type that they are about parking damage. */
export const getPricedPayload = ({ estimatePayload = {} }: EstimateRecord): JobPayload =>
  isParkingPayload(estimatePayload)
    ? { ...estimatePayload, jobType: 'PARKSCHADEN' }
    : estimatePayload

/** A stored job as it is priced, with the figures to which the terms of a subcontractor are applied. */
export function priceSubJob(job: EstimateRecord, context: SubPricing) {
  const payload = getPricedPayload(job)
  const totals = computeJobTotals(payload, getPricingOfJob(job, payload, context))
  return { totals, input: getSubCalcInput(totals, payload) }
}

export const computeSubCalcInput = (job: EstimateRecord, context: SubPricing): SubCalcInput =>
  priceSubJob(job, context).input

type Terms = Pick<SubAssignment, 'paymentModel' | 'parkPaymentModel' | 'currency'>

/** What a subcontractor is owed for a job under such terms, as his own program works it out too. */
export function computeAssignedAmount(job: EstimateRecord, terms: Terms, context: SubPricing) {
  const model = pickPaymentModel(job, terms.paymentModel, terms.parkPaymentModel)
  return calculateSubAmount(model, computeSubCalcInput(job, context), terms.currency).amount
}

export type ReceivedAmount = {
  subAmount: number
  subFigures: InvoiceRowFigures
  /** Else it is the amount that was agreed. */
  recomputed: boolean
}

/** What a principal owes for a job that he sent. Never fails: what was agreed always counts. */
export function computeSubAmountFromTerms(
  job: EstimateRecord,
  context: SubPricing,
): ReceivedAmount {
  const { agreedAmount, paymentModel, parkPaymentModel } = job.subJobOrigin?.assignmentTerms ?? {}
  const currency = getTermsCurrency(job.subJobOrigin)
  const agreed = { subAmount: numberOrZero(agreedAmount), subFigures: {}, recomputed: false }
  const model = pickPaymentModel(job, paymentModel, parkPaymentModel)
  if (!model) return agreed
  try {
    const input = computeSubCalcInput(job, context)
    const { amount } = calculateSubAmount(model, input, currency)
    const subFigures = buildSubInvoiceLineFigures(model, input, currency)
    return amount > 0 ? { subAmount: amount, subFigures, recomputed: true } : agreed
  } catch (failure) {
    console.warn('[subcontracting] a received job could not be priced', failure)
    return agreed
  }
}

/**
 * What goes along with a file to the other workshop, which counts ten units to the hour whatever the
 * tariff does. Nothing where the job has no figures: then what was agreed counts there.
 */
export function computeSubManifestJobExtras(
  job: EstimateRecord,
  context: SubPricing,
): SubJobExtras {
  try {
    const input = job.estimatePayload ? computeSubCalcInput(job, context) : {}
    return toJobExtras(input, isParkingPayload(job.estimatePayload))
  } catch (failure) {
    console.warn('[subcontracting] a job could not be priced', failure)
    return {}
  }
}

function toJobExtras(input: SubCalcInput, isParking: boolean): SubJobExtras {
  const toTenths = (units: number | undefined) => (numberOrZero(units) * 10) / getAwPerHour(input)
  const totalAW = toTenths(input.totalAW)
  const netAfterDiscount = getSharedNet(input)
  // A flat price has no work units.
  if (!isParking && totalAW <= 0 && netAfterDiscount <= 0) return {}
  return {
    ...(isParking
      ? { parkTotalAW: totalAW, parkSurchargesTotal: numberOrZero(input.surchargesTotal) }
      : { totalAW, demontageAW: toTenths(input.demontageAW) }),
    preparationAW: toTenths(input.preparationAW),
    preparationCost: numberOrZero(input.preparationCost),
    consumablesNet: numberOrZero(input.consumablesNet),
    customerDiscountPercent: numberOrZero(input.customerDiscountPercent),
    netAfterDiscount,
    consumables: numberOrZero(input.consumables),
  }
}
