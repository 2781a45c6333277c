import { isParkingPayload } from '../../engine/documentTypes'
import { round2 } from '../../engine/money'
import { getMoneyRules } from '../../engine/moneyRules'
import { isEurEngineProfile } from '../../engine/regions/regionDefaults'
import { numberOrZero } from '../../engine/values'
import { computeJobAfterDiscount } from '../../records/invoices/jobAfterDiscount'
import { resolveJobVatRate } from '../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { type BillingContext, priceStoredJob } from './priceStoredJob'

type Price = {
  net: number
  /** With VAT, as the report names it. */
  total: number
  /** Percentage; 0 without VAT. */
  vatRate: number
}

/**
 * The rate is for jobs that pinned none. A job that this release can't price is billed at its stored
 * total, never at nothing.
 */
function priceForBill(job: EstimateRecord, vatRate: number, context: BillingContext): Price {
  const { estimatePayload: payload, totalCHF } = job
  if (payload && isParkingPayload(payload)) {
    const { pins, total = 0 } = priceStoredJob(job, payload, context)
    // An imported job may lack the rates that a save writes into it.
    const estimatePayload = patchFields(payload, pins)
    const net = round2(computeJobAfterDiscount({ ...job, estimatePayload }, vatRate))
    return { net, total, vatRate: numberOrZero(pins.mwstRateUsed) }
  }
  if (payload && !isEurEngineProfile(payload.profileId)) {
    const { total, calc, pins } = priceStoredJob(job, payload, context)
    if (total !== undefined && calc) {
      const net = round2(calc.subtotalAfterDiscountRounded)
      return { net, total, vatRate: numberOrZero(pins.mwstRateUsed) }
    }
  }
  const isLiable = context.userSettings.mwstPflichtig !== false
  const rate = resolveJobVatRate(job, isLiable ? vatRate : 0)
  const total = numberOrZero(totalCHF)
  return { net: round2(total / (1 + rate / 100)), total, vatRate: rate }
}

/** What an invoice asks for a job before VAT. The rate is a percentage, for jobs that pinned none. */
export const netOfJob = (job: EstimateRecord, vatRate: number, context: BillingContext) =>
  priceForBill(job, vatRate, context).net

/**
 * The figures of a job on a bill. Worked out anew, its VAT can be a cent beside that of the report, which
 * the customer has read: then the line names what makes the net its total.
 */
export function billedAmounts(job: EstimateRecord, vatRate: number, context: BillingContext) {
  const { net: amount, total, vatRate: ownRate } = priceForBill(job, vatRate, context)
  // Some tariffs know single centimes, which no bill in francs has.
  const { round } = getMoneyRules(job, 'invoice')
  const vatOfReport = round2(round(total) - amount)
  const isUsual = vatOfReport === round((amount * vatRate) / 100)
  return { amount, ...(ownRate === vatRate && !isUsual && { vatOfReport }) }
}
