import { getRoundFnForCurrency } from '../../engine/money'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate, readNumber } from '../../engine/values'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import { isJobVatExempt, resolveJobVatRate } from '../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../records/types/estimate'
import { type BillingContext, priceStoredJob } from '../pricing/priceStoredJob'

/** A repair as the insurer's report prints it: he knows nothing of the customer's discount. */
export function priceForInsurer(job: EstimateRecord, context: BillingContext) {
  const { userSettings } = context
  const { total, pins } = priceStoredJob(
    job,
    { ...job.estimatePayload, discountUsed: 0, parkDiscountPercent: 0 },
    context,
  )
  const currency = getJobCurrency(job)
  const roundFn = getRoundFnForCurrency(currency, userSettings.region)
  const usualRate = positiveRate(userSettings.vatRate) ?? getDefaultVatRate(userSettings.region)
  const storedRate = resolveJobVatRate(job, userSettings.mwstPflichtig === false ? 0 : usualRate)
  const pricedRate = total === undefined ? undefined : readNumber(pins.mwstRateUsed)
  const vatRate = isJobVatExempt(job) ? 0 : (pricedRate ?? storedRate)
  /** A job that this release can't price stays at its stored total. */
  const grossTotal = roundFn(total ?? numberOrZero(job.totalCHF))
  const netTotal = roundFn(grossTotal / (1 + vatRate / 100))
  return {
    grossTotal,
    netTotal,
    vatAmount: roundFn(grossTotal - netTotal),
    vatRate,
    currency,
    roundFn,
  }
}

export type InsurerPrice = ReturnType<typeof priceForInsurer>
