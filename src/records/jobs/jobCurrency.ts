/*
 * Settles which currency a job's amounts are in. A forced currency wins over that of the region,
 * and the code is read from the chosen format, so the two can't disagree.
 */
import { getForcedCurrency } from '../../engine/moneyRules'
import { getRegionCurrency } from '../../engine/regions/regions'
import type { CurrencyFormat } from '../../engine/types'
import type { EstimateRecord } from '../types/estimate'

/** The code where it differs from that of the region. */
export const getJobCurrencyOverride = (job: EstimateRecord): string | undefined =>
  getForcedCurrency(job)?.code

export const getJobCurrencyFormat = (job: EstimateRecord): CurrencyFormat =>
  getForcedCurrency(job) ?? getRegionCurrency(job.region)

export const getJobCurrency = (job: EstimateRecord): string => getJobCurrencyFormat(job).code
