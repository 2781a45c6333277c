import { getForcedCurrency, getMoneyRules } from '../../engine/moneyRules'
import type { CurrencyFormat } from '../../engine/types'
import type { EstimateRecord } from '../types/estimate'

/** The code where it differs from that of the region. */
export const getJobCurrencyOverride = (job: EstimateRecord): string | undefined =>
  getForcedCurrency(job)?.code

export const getJobCurrencyFormat = (job: EstimateRecord): CurrencyFormat =>
  getMoneyRules(job, 'job').currency

export const getJobCurrency = (job: EstimateRecord): string => getJobCurrencyFormat(job).code
