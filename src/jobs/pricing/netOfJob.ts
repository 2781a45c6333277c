import { isParkingPayload } from '../../engine/documentTypes'
import { round2 } from '../../engine/money'
import { isEurEngineProfile } from '../../engine/regions/regionDefaults'
import { numberOrZero } from '../../engine/values'
import { computeJobAfterDiscount } from '../../records/invoices/jobAfterDiscount'
import { resolveJobVatRate } from '../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'
import { type BillingContext, priceStoredJob } from './priceStoredJob'

/**
 * What an invoice asks for a job before VAT. The rate is a percentage, for jobs that pinned none. A
 * job that this release can't price is billed at its stored total, never at nothing.
 */
export function netOfJob(job: EstimateRecord, vatRate: number, context: BillingContext) {
  const { estimatePayload: payload, totalCHF } = job
  if (payload && isParkingPayload(payload)) {
    // An imported job may lack the rates that a save writes into it.
    const estimatePayload = patchFields(payload, priceStoredJob(job, payload, context).pins)
    return round2(computeJobAfterDiscount({ ...job, estimatePayload }, vatRate))
  }
  if (payload && !isEurEngineProfile(payload.profileId)) {
    const { total, calc } = priceStoredJob(job, payload, context)
    if (total !== undefined && calc) return round2(calc.subtotalAfterDiscountRounded)
  }
  const isLiable = context.userSettings.mwstPflichtig !== false
  const rate = resolveJobVatRate(job, isLiable ? vatRate : 0)
  return round2(numberOrZero(totalCHF) / (1 + rate / 100))
}
