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

const netOf = (gross: number, rate: number) => (rate > 0 ? gross / (1 + rate / 100) : gross)

/** To the coins of its tariff, as the report names it: the gross has the rounding of the VAT in it. */
export function getJobNet(job: EstimateRecord) {
  const net = netOf(numberOrZero(job.totalCHF), resolveJobVatRate(job, 0))
  return getMoneyRules(job, 'job').round(net)
}

/** By the rate as stored, whoever the customer is. */
export function splitJobGross({ totalCHF, estimatePayload: payload }: EstimateRecord) {
  const gross = numberOrZero(totalCHF)
  const stored = payload?.mwstRateUsed ?? payload?.vatRate
  const rate = payload?.mwstPflichtig === false ? 0 : numberOrZero(stored)
  return { gross, rate, net: netOf(gross, rate) }
}

export function positiveOr(value: unknown, fallback: unknown) {
  return positiveRate(value) ?? (isFiniteNumber(fallback) ? fallback : 0)
}
