import { isParkingPayload } from '../../engine/documentTypes'
import { getMoneyRules } from '../../engine/moneyRules'
import { calculateParkDamageForRecord } from '../../engine/parking/parkDamage'
import { numberOrZero } from '../../engine/values'
import { resolveJobVatRate } from '../jobs/jobMoney'
import type { EstimateRecord } from '../types/estimate'

/** The net for which an invoice bills a job. The rate is a percentage, for jobs that pinned none. */
export function computeJobAfterDiscount(job: EstimateRecord, defaultVatRate?: number): number {
  const { estimatePayload: payload, region } = job
  if (!payload) return 0
  if (isParkingPayload(payload)) {
    const context = { defaultVatRate, region, vatLiable: true }
    return calculateParkDamageForRecord(payload, context).afterDiscount
  }
  const vatRate = resolveJobVatRate(job, defaultVatRate)
  return getMoneyRules(job, 'invoice').round(numberOrZero(job.totalCHF) / (1 + vatRate / 100))
}
