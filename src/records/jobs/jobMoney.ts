import { getMoneyRules } from '../../engine/moneyRules'
import { isRecordVatLiable } from '../../engine/taxTreatment'
import { isFiniteNumber, numberOrZero, positiveRate, readNumber } from '../../engine/values'
import type { EstimateRecord } from '../types/estimate'

/** Reverse charge or export; the seller is taken as liable to VAT. */
export function isJobVatExempt(job: Pick<EstimateRecord, 'region' | 'customerSnapshot'>) {
  return !isRecordVatLiable(job, { sellerRegion: job.region, sellerIsMwstPflichtig: true })
}

/** Percentage. */
export function resolveJobVatRate(job: EstimateRecord, fallback?: number) {
  if (isJobVatExempt(job)) return 0
  const pinned = readNumber(job.estimatePayload?.mwstRateUsed)
  if (pinned !== undefined && pinned >= 0) return pinned
  return isFiniteNumber(fallback) ? fallback : 0
}

/** To the coins of its tariff, as the report names it: the gross has the rounding of the VAT in it. */
function netOf(job: EstimateRecord, rate: number) {
  const gross = numberOrZero(job.totalCHF)
  return rate > 0 ? getMoneyRules(job, 'job').round(gross / (1 + rate / 100)) : gross
}

export const getJobNet = (job: EstimateRecord) => netOf(job, resolveJobVatRate(job, 0))

/** By the rate as stored, whoever the customer is. */
export function splitJobGross(job: EstimateRecord) {
  const { totalCHF, estimatePayload: payload } = job
  const stored = payload?.mwstRateUsed ?? payload?.vatRate
  const rate = payload?.mwstPflichtig === false ? 0 : numberOrZero(stored)
  return { gross: numberOrZero(totalCHF), rate, net: netOf(job, rate) }
}

export function positiveOr(value: unknown, fallback: unknown) {
  return positiveRate(value) ?? (isFiniteNumber(fallback) ? fallback : 0)
}
