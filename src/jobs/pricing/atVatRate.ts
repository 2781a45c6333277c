import { getMoneyRules } from '../../engine/moneyRules'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate, readNumber } from '../../engine/values'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { type BillingContext, priceStoredJob } from './priceStoredJob'

/** Which new jobs get. */
export const usualVatRate = ({ vatRate, region }: AppSettings) =>
  positiveRate(vatRate) ?? getDefaultVatRate(region)

/** At which VAT rate the job was priced; nothing without VAT. */
export const vatRateOfJob = ({ estimatePayload }: EstimateRecord) =>
  positiveRate(readNumber(estimatePayload?.mwstRateUsed))

/**
 * The same work at another VAT rate, as its report then says. Where the job would cost something else
 * today already, only its VAT changes.
 */
export function atVatRate(
  job: EstimateRecord,
  vatRate: number,
  context: BillingContext,
): EstimateRecord {
  const { estimatePayload: payload, totalCHF } = job
  const ownRate = vatRateOfJob(job)
  if (!payload || !ownRate || ownRate === vatRate) return job
  const estimatePayload = { ...payload, mwstRateUsed: vatRate }
  const moved = { ...job, estimatePayload }
  if (priceStoredJob(job, payload, context).total === totalCHF) {
    const { total } = priceStoredJob(moved, estimatePayload, context)
    return { ...moved, totalCHF: total ?? numberOrZero(totalCHF) }
  }
  const net = numberOrZero(totalCHF) / (1 + ownRate / 100)
  return { ...moved, totalCHF: getMoneyRules(job, 'job').round(net * (1 + vatRate / 100)) }
}
